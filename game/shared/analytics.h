#pragma once  // What device::analytics tells of the player. The codes are known outside the game, so they stay.

namespace analytics {

enum Event : int {
  INTRO_OPENED = 2,
  INTRO_ENDED = 3,
  PROFILE_OFFERED = 4,
  PROFILE_ADDED = 5,
  STORY_PLAYED = 6,
  GAME_MODE_CHOSEN = 7,
  TELLING_BEGUN = 11,
  TELLING_ENDED = 12,
  LOCATION_OPENED = 13,
  SEARCH_WON = 14,
  PUZZLE_WON = 15,
  ITEM_TAKEN = 16,
  GUIDE_OPENED = 17,
  GOAL_READ = 18,
  HINT_GIVEN = 19,
  SCREEN_CHANGED = 20,
  STORY_FINISHED = 22,
  BONUS_BEGUN = 24,
  BONUS_FINISHED = 25,
  ACHIEVEMENT_EARNED = 26,
  REPLAY_BEGUN = 27,
  RARE_ITEM_FOUND = 28,
  PIECE_FOUND = 29,
  PICTURES_LEFT = 30,
  SECRET_ROOM_REPORT = 31,
  ALL_FINISHED = 32
};

}  // namespace analytics
