# The lantern lights the arch, and a pull at it opens the wall.
press gzz_catacombs_gallery
until open zz_gallery
expect not can press spr_gallery_poker
press obj_gallery_use_lantern
until free
until can press inv_lantern
drag inv_lantern obj_gallery_use_lantern
until done use_lantern
until free
press spr_gallery_hairpin2
until free
expect not can press obj_gallery_clk_lantern
press spr_gallery_poker
until free
press obj_gallery_clk_lantern
until not open zz_gallery
until free
expect not gzz_catacombs_gallery.exists
press grm_catacombs_strangeroom
until screen rm_strangeroom
until free
