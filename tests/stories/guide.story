# The guide opens at its contents, is leafed through both ways, and remembers the page.
start level=test
until screen rm_hall
press obj_int_button_guide
until can press obj_int_strategy_guide_toc_chapter_2
expect not can press gzz_hall_cupboard
expect txt_int_strategy_guide_title.raw = "Strategy Guide"
press btn_int_strategy_guide_button_prev
until not can press obj_int_strategy_guide_toc_chapter_2
until can press obj_int_strategy_guide_page_image_1
press btn_int_strategy_guide_button_next
until can press obj_int_strategy_guide_toc_chapter_2
press obj_int_strategy_guide_toc_chapter_2
until spr_int_strategy_guide_page_image_1.picture = assets/interface/resources/strategy_guide/screens/rm_hotelgrounds
press btn_int_strategy_guide_button_next
press btn_int_strategy_guide_button_next
until spr_int_strategy_guide_page_image_1.picture = assets/interface/resources/strategy_guide/screens/rm_hotelgrounds/zz_hotelentrance

# A picture grows, and goes back to its place.
until can press obj_int_strategy_guide_page_image_2
press obj_int_strategy_guide_page_image_2
until open wnd_int_strategy_guide_image
expect spr_int_strategy_guide_image.picture = assets/interface/resources/strategy_guide/screens/rm_hotelgrounds/zz_bench
expect not can press btn_int_strategy_guide_button_next
press wnd_int_strategy_guide_image
until can press obj_int_strategy_guide_page_image_2

# A press beside it puts it away, too.
press obj_int_strategy_guide_page_image_2
until open wnd_int_strategy_guide_image
press 20 400
until can press btn_int_strategy_guide_button_close
press btn_int_strategy_guide_button_close
until can press gzz_hall_cupboard
press obj_int_button_guide
until spr_int_strategy_guide_page_image_1.picture = assets/interface/resources/strategy_guide/screens/rm_hotelgrounds/zz_hotelentrance
until can press btn_int_strategy_guide_button_toc
press btn_int_strategy_guide_button_toc
until can press obj_int_strategy_guide_toc_chapter_2
expect not can press obj_int_strategy_guide_page_image_2
press btn_int_strategy_guide_button_prev
until not can press obj_int_strategy_guide_toc_chapter_2
until can press obj_int_strategy_guide_page_image_1
press btn_int_strategy_guide_button_close
until can press grm_hall_parlour
press grm_hall_parlour
until screen rm_parlour

# Another guide, with fewer pages than the one that is remembered.
start level=test platform=android assets=tests/stories/parts/guide:assets:tests/assets
until screen rm_parlour
press obj_int_button_guide
until can press btn_int_strategy_guide_button_next
expect txt_int_strategy_guide_count.raw = ""
press btn_int_strategy_guide_button_next
until can press obj_int_strategy_guide_toc_chapter_1
press obj_int_strategy_guide_toc_chapter_1
until can press obj_int_strategy_guide_page_image_6
expect txt_int_strategy_guide_count.raw = 2/3
press btn_int_strategy_guide_button_next
until can press obj_int_strategy_guide_page_image_5
expect obj_int_strategy_guide_page_image_5.x = 172
expect obj_int_strategy_guide_page_image_6.visible = no
press btn_int_strategy_guide_button_next
until can press obj_int_strategy_guide_toc_chapter_3
press obj_int_strategy_guide_toc_chapter_3
until txt_int_strategy_guide_count.raw = 1/3
key 27
until can press grm_parlour_hall

# The main menu opens it too, at the page that was read in play.
start profiles=parts/winner assets=assets:tests/assets parameter=game level=menu
until screen rm_menu
until can press menu_but_guide
press menu_but_guide
until can press btn_int_strategy_guide_button_next
expect not can press menu_but_play
press btn_int_strategy_guide_button_next
until can press obj_int_strategy_guide_page_image_1
press obj_int_strategy_guide_page_image_1
until open wnd_int_strategy_guide_image
key 27
until can press btn_int_strategy_guide_button_next
key 27
until can press menu_but_guide
press menu_but_guide
until can press obj_int_strategy_guide_page_image_1
press btn_int_strategy_guide_button_close
until can press menu_but_play
