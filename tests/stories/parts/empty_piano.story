# With the last thing out of the piano the ghosts are due; its close-up is still open.
until screen rm_concerthall
until free
press gzz_concerthall_grandpiano
until open zz_grandpiano
press spr_grandpiano_switch
press spr_grandpiano_screwdriver
wait 1
