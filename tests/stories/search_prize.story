# A save that has a search won, but lacks its prize, gets it: there is nothing left to search.
start level=level3 parameter=12 developer=yes jump_level=level3 jump_element=get_solvent3 jump_room=rm_rachelsroom3
until screen rm_rachelsroom3
until free
expect done get_solvent3
expect has inv_solvent3
expect has inv_rattle
