# The spyglass gets its eyepiece, and a gem for a lens.
press inv_spoiledspyglassext
until open deploy_inv_spoiledspyglassext
until free
drag inv_eyepieceext obj_deploy_inv_spoiledspyglassext_use_eyepieceext
until done use_eyepieceext
until free
drag inv_gemext obj_deploy_inv_spoiledspyglassext_use_gemext
until done use_gemext
until free
press spr_deploy_inv_spoiledspyglassext_spyglassext
until has inv_spyglassext
until not open deploy_inv_spoiledspyglassext
until free
expect not has inv_spoiledspyglassext
