# Desheng receives James, gives him a tile and a crystal, and leads him to the lobby.
until screen rm_strangeroom3
until free
expect has inv_scraper
expect not can press spr_strangeroom3_crystal
press obj_strangeroom3_clk_desheng
until can press obj_int_dialog_character_skip
press obj_int_dialog_character_skip
until screen rm_lobby3
expect has inv_tilelegend
expect has inv_crystal
