start profiles=parts/winner level=menu parameter=extra
until screen rm_extra
include parts/secret_room.story
