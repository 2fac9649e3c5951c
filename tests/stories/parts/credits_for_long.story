# On a phone, whose back key works in the middle of a move.
key 27
until can press dialog_options_button_credits
press dialog_options_button_credits
until screen rm_credits
wait 20
