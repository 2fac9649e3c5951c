# What is found in the gallery stays found, also after a restart.
start level=test
until screen rm_hall
press grm_hall_gallery
until screen rm_gallery

# The butterfly turns into a blossom and back.
wait 4
expect obj_gallery_collect_item.opacity = 0
expect obj_gallery_replace_item.opacity = 1
until obj_gallery_collect_item.opacity = 1
expect obj_gallery_replace_item.opacity = 0
press spr_gallery_collect_item
expect saved collectibles.item.get_collect_item_1.done
expect sent 28
until not obj_gallery_collect.exists

press spr_gallery_collect2_item_1
expect sent 29
until not spr_gallery_collect2_item_1.exists
expect saved achievements.count.get_collect = 1
expect saved achievements.count.get_collect2 = 1

# So does the portrait's other face.
press spr_gallery_collect_morph_item
expect saved morph.event.get_collect_morph_item_1.done
until not obj_gallery_collect_morph_item.exists

start level=test
until screen rm_gallery
expect not obj_gallery_collect_morph_item.exists
expect not obj_gallery_collect.exists
expect not spr_gallery_collect2_item_1.exists
expect can press spr_gallery_collect2_item_2
