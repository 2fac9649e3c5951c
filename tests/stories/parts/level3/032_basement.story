# The lake gives up the second amulet, and the crypt opens.
press gzz_basement_lake
until open zz_lake
until free
drag inv_workingfishingrod obj_lake_use_workingfishingrod
until done use_workingfishingrod
until free
press spr_lake_amuleteast
until free
press spr_lake_warriorfigurine
until free
until not open zz_lake
until free
press gzz_basement_cryptentrance
until open zz_cryptentrance
until free
drag inv_amuletnorth obj_cryptentrance_use_amuletnorth
until done use_amuletnorth
until free
press obj_cryptentrance_use_amuleteast
until free
drag inv_amuleteast obj_cryptentrance_use_amuleteast
until done use_amuleteast
until free
until not open zz_cryptentrance
until free
press gzz_basement_crypt
until open zz_crypt
until free
press spr_crypt_lasso
until free
press obj_crypt_use_napkin3
until free
drag inv_napkin3 obj_crypt_use_napkin3
until done use_napkin3
until free
press obj_crypt_use_warriorfigurine
until free
drag inv_warriorfigurine obj_crypt_use_warriorfigurine
until done use_warriorfigurine
until free
until not open zz_crypt
until free

# The mummy's treasures
press gho_basement_mummy
until screen ho_mummy
until free
include ../search_mummy.story
until screen rm_basement
until free

# Water and food for the roots
press gzz_basement_roots
until open zz_roots
until free
drag inv_waterjug obj_roots_use_waterjug
until done use_waterjug
until free
press obj_roots_use_plantgrowthstimulator
within 0.3 playing assets/audio/level3/sfx/aud_qz_use_plantgrowthstimulator
until free
drag inv_plantgrowthstimulator obj_roots_use_plantgrowthstimulator
until done use_plantgrowthstimulator
until done see_basement_tree_grown
until free
press grm_basement_lobby3
until screen rm_lobby3
until free
expect not anm_basement_desheng.exists
