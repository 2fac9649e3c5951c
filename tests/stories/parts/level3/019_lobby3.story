# Glass and crystal open the stairs under the carpet.
press gzz_lobby3_carpet
until open zz_carpet
until free
press spr_carpet_amuletnorth
until has inv_amuletnorth
until free
drag inv_coloredglass obj_carpet_use_coloredglass
until done use_coloredglass
until free
drag inv_crystal obj_carpet_use_crystal
until done use_crystal
until free
until not open zz_carpet
until free
press grm_lobby3_basement
until screen rm_basement
until free
