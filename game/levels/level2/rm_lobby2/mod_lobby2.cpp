// The lobby, grown cold and wild. The card to room 12 lies in the desk, behind a heart of glass.
#include <numbers>

#include "content/location.h"
#include "content/puzzle.h"
#include "levels/level2/rm_lobby2/shards.h"
using namespace content;

namespace {

// All are in seconds. FLASH is the time a light takes to rise and again to fall, FLASH_STEP the
// delay from one shard to the next. The eighth starts at .7 and is dark at .7 + .4 = 1.1, which is
// the wait after flash in win_receptiondesk, so change them together.
constexpr double TURN = .3, FLASH = .2, FLASH_STEP = .1;

// It is a template argument of rules<state>, so it must keep static storage. Between the two
// presses of an exchange it also remembers the chosen shard.
shards::State state;

std::string group(int shard) { return "obj_receptiondesk_part_" + std::to_string(shard); }
std::string glass(int shard) { return "spr_receptiondesk_part_" + std::to_string(shard); }
std::string light(int shard) { return glass(shard) + "_focus"; }

// It reads everything from state and changes nothing there, so it may be called at any time to
// bring the picture into line.
void arrange(double seconds) {
  for (const int shard : state.ring) {
    // Slots are 45 degrees apart and their middles lie half a step off the top: slot 0 gives -22.5
    // degrees, slot 1 gives -67.5, slot 7 gives -337.5. Pi is multiplied in before the division by
    // COUNT, so no integer division cuts the result.
    const double angle = -(2 * state.slot_of(shard) + 1) * std::numbers::pi / shards::COUNT;
    motion::To(group(shard), scene::Channel::ANGLE, angle, seconds);
    // After an exchange chosen is 0, which is no shard's number, so this puts out every light.
    scene::set(light(shard), {.opacity = double(shard == state.chosen)});
  }
}

void draw() { arrange(0); }
// HEART needs the address of bind, and bind needs HEART, so one of them has to be declared ahead.
void bind();
constexpr Puzzle HEART = {"receptiondesk", rules<state>, draw, bind, "obj_receptiondesk_not_crop"};

// Two touches make one exchange. From the starting ring 4 3 2 1 7 8 5 6, pressing 4 only lights
// it; pressing 1 then swaps slots 0 and 3 and gives 1 3 2 4 7 8 5 6.
void press(int shard) {
  // Zero comes back both when a first shard is chosen and when the chosen one is touched again; in
  // neither case has the ring changed, so there is nothing to save or turn.
  if (!state.press(shard)) {
    // One light is enough here: the shard has either just become the chosen one or just stopped
    // being it, and no other was lit.
    scene::set(light(shard), {.opacity = double(shard == state.chosen)});
    return common_impl::PlayAudio("sfx", "level2/sfx/aud_clk_shardofheart");
  }
  common_impl::PlayAudio("sfx", "level2/sfx/aud_clk_move_shardofheart");
  // The ring already holds its new order, so the save doesn't depend on the turn that follows
  // being seen to its end.
  save(HEART);
  arrange(TURN);
  // begin_move is called at once, and what it returns is run after TURN. Exchanges that leave the
  // heart unsolved skip this altogether.
  if (state.solved()) motion::Wait(TURN, begin_move(HEART));  // the desk isn't closed while its last two shards turn
}

void bind() {
  // The shard is captured by value because the loop variable is gone by the time a press comes.
  for (const int shard : shards::WHOLE) on_press(HEART, glass(shard), [shard] { press(shard); });
}

// The win steps run this once the whole heart is shown beneath the shards. It uses the same lights
// that mark a chosen shard.
void flash() {
  for (const int shard : shards::WHOLE) {
    const double t = FLASH_STEP * (shard - 1);
    // The first two keys hold the light at 0 until its turn comes. Shard 3 has t = .2, so it is
    // brightest at .4 and dark at .6, while shard 4, begun at .3, is still fading.
    scene::animate(light(shard), scene::Channel::OPACITY,
                   {{0, 0, 0}, {t, 0, 0}, {t + FLASH, 0, 1}, {t + 2 * FLASH, 0, 0}});
  }
}

// clang-format off
constexpr Location LOBBY = {
  .level = "level2",
  .view = {"lobby2", {{"opn_lobby2"}}},
  .places = {
    {"receptiondesk", {
      {"get_straightrazor", {{gone, "spr_lobby2_zz_receptiondesk_straightrazor"}}},
      {"get_symbol14",
        {{flight, "assets/levels/level2/rm_lobby2/zz_receptiondesk/inv/inv_symbol14"},
         {gone, "spr_lobby2_zz_receptiondesk_symbol14"}}},
      {"use_key22",
        {{feedback, "anm_receptiondesk_qz"},
         {clip, "anm_receptiondesk_app"},
         {gone, "spr_lobby2_zz_receptiondesk_lid"}}},
      {"win_receptiondesk",
        {{needs, "use_key22"},
         {gone, "anm_receptiondesk_app"}, {show, "anm_receptiondesk_open"},  // the whole heart, below its shards:
         {run, flash}, {sound, "level2/sfx/aud_win_shardofheart"}, {wait, 1.1},  // it is painted while they flash
         {fade, "obj_receptiondesk_not_crop"}, {wait},
         {show, "spr_receptiondesk_plasticcard"}, {clip, "anm_receptiondesk_open"},
         {gone, "obj_receptiondesk_not_crop spr_lobby2_zz_receptiondesk_heart"},
         {open, "get_plasticcard"}, {show, "spr_lobby2_zz_receptiondesk_plasticcard"}}},
      {"get_plasticcard", {{gone, "spr_lobby2_zz_receptiondesk_plasticcard"}}}},
      &HEART},
    {"window", {
      {"get_screwdriver2", {{gone, "spr_window_screwdriver2_shadow"}, {gone, "spr_lobby2_zz_window_screwdriver2"}}},
      {"use_tieback",
        {{feedback, "anm_window_tieback_qz"}, {resting, "anm_window_curtain_1"},
         {clip, "anm_window_tieback_use"},
         {gone, "anm_window_tieback_use anm_lobby2_zz_window_curtain_clouse"},
         {show, "anm_window_curtain_2 anm_lobby2_zz_window_curtain_open"},
         {open, "get_key22 get_oil"}, {show, "spr_lobby2_zz_window_key22"}}},
      {"get_key22",
        {{flight, "assets/levels/level2/rm_lobby2/zz_window/inv/inv_key22"}, {gone, "spr_lobby2_zz_window_key22"}}},
      {"get_oil", {{gone, "spr_lobby2_zz_window_oil"}}},
      {"get_collect2_item_7", {{gone, "spr_lobby2_zz_window_piece"}}}}},
    {"flower", {
      {"get_tieback", {{gone, "anm_flower_t_2 spr_lobby2_zz_flower_tieback_1"}, {open, "use_pot use_shovel"}}},
      {"use_shovel",
        {{needs, "get_tieback"}, {feedback_stays, "anm_flower_qz_spade_pot"},
         {clip, "anm_flower_use_spade"}, {show, "spr_lobby2_zz_flower_spade"}}},
      {"use_pot",
        {{needs, "get_tieback"}, {feedback_stays, "anm_flower_qz_spade_pot"},
         {clip, "anm_flower_use_pot"}, {show, "spr_lobby2_zz_flower_pot"}}},
      {"use_shovel use_pot",
        {{gone, "anm_flower_use_spade anm_flower_use_pot anm_flower_qz_spade_pot anm_flower_fon_2"},
         {sound, "level2/sfx/aud_move_plants_lobby2"}, {clip, "anm_flower_use_spade_pot"},
         {gone, "anm_lobby2_zz_flower_fon_1 spr_lobby2_zz_flower_spade"}, {show, "anm_lobby2_zz_flower_fon_2"},
         {open, "get_brick get_key12"}}},
      {"get_brick", {{gone, "spr_lobby2_zz_flower_brick"}}},
      {"get_key12",
        {{flight, "assets/levels/level2/rm_lobby2/zz_flower/inv/inv_key12"}, {gone, "spr_lobby2_zz_flower_key12"}}}}},
    {"strangeroomdoor", {
      {"get_amuletbeetle",
        {{gone, "spr_strangeroomdoor_amuletbeetle_over spr_lobby2_zz_strangerroom_amuletbeetle"}, {open, "use_oil"}}},
      {"use_oil",
        {{needs, "get_amuletbeetle"}, {feedback, "anm_strangeroomdoor_qz_wire"},
         {clip, "anm_strangeroomdoor_us_wire"},
         {gone, "anm_strangeroomdoor_us_wire spr_lobby2_zz_strangerroom_rust"},
         {show, "spr_strangeroomdoor_latch anm_strangeroomdoor_qz_card"}, {open, "use_plasticcard"},
         {gone, "obj_strangeroomdoor_slot"}}},
      {"use_plasticcard",
        {{needs, "use_oil"}, {feedback, "anm_strangeroomdoor_qz_card"},
         {when, "get_amuletbeetle", {{refuse, "obj_strangeroomdoor_slot", {
           {sound, "level2/sfx/aud_use_plasticcard_closed"},
           {clip, "anm_strangeroomdoor_us_card_closed"}, {hide, "anm_strangeroomdoor_us_card_closed"},
           {remark, "bbt_strangeroomdoor_use_oil"}}}}},
         {clip, "anm_strangeroomdoor_us_door"},
         {gone, "spr_lobby2_zz_strangerroom_door_1"}, {show, "spr_lobby2_zz_strangerroom_room"},
         {open, "grm_lobby2_jamesroom2"}}}}}},
  .expedition = "obj_lobby2_bbt_rachelsdoor"};
// clang-format on

}  // namespace

// The places feed one another. Taking the tieback opens the pot and shovel at the flower, and
// using both opens the brick and key12. At the window use_tieback opens key22 and the oil, and
// win_receptiondesk needs use_key22. At the strange room's door get_amuletbeetle opens use_oil,
// which opens use_plasticcard. Until the oil is used, but after the amulet is taken, the card is
// refused on obj_strangeroomdoor_slot with its own clip and remark; use_oil removes that slot, and
// the card then opens grm_lobby2_jamesroom2.
Module rm_lobby2() { return module_of(LOBBY); }
