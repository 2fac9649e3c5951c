# One stroke on the way home: held until the line is whole or wiped out. After the win it does nothing.
try hold obj_homeext_click
until not tmr_homeext_line.playing
try release
