start level=tavern parameter=12 developer=yes jump_level=tavern jump_element=opn_taproom jump_room=rm_taproom
until free
press grm_taproom_shaft
until screen rm_shaft
until free
press obj_shaft_clk_bell
until done clk_bell
