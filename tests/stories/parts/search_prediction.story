# Hepin's twelve words, found without haste, and the watch that comes of them.
until can press spr_prediction_shot1_1
press spr_prediction_shot1_1
until can press spr_prediction_shot1_2
press spr_prediction_shot1_2
wait 3
until can press spr_prediction_shot1_3
press spr_prediction_shot1_3
until can press spr_prediction_shot1_4
press spr_prediction_shot1_4
wait 3
until can press spr_prediction_shot2_1
press spr_prediction_shot2_1
until can press spr_prediction_shot2_2
press spr_prediction_shot2_2
wait 3
until can press spr_prediction_shot2_3
press spr_prediction_shot2_3
until can press spr_prediction_shot2_4
press spr_prediction_shot2_4
wait 3
until can press spr_prediction_shot3_1
press spr_prediction_shot3_1
until can press spr_prediction_shot3_2
press spr_prediction_shot3_2
wait 3
until can press spr_prediction_shot3_3
press spr_prediction_shot3_3
until can press spr_prediction_shot3_4
press spr_prediction_shot3_4
wait 3
until can press spr_prediction_watch
press spr_prediction_watch
