# With the pool's close-up open.
until free
press gzz_strangeroom_waterfall
until open zz_waterfall
include to_collectibles.story
wait 3
expect not playing assets/audio/level2/env/aud_zz_waterfall_env
