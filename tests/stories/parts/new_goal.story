# A note tells the new goal, and is put away.
until can press obj_int_dialog_task
press obj_int_dialog_task
until free
