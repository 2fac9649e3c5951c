// Hepin's prediction: three pictures, in each the four words of a phrase. In the fourth he holds out a watch.
#include <algorithm>

#include "content/hidden.h"
using namespace content;

namespace {

constexpr int WORDS = 4;
constexpr char FOUND[] = R"(r="1" g="1" b="1")", WANTED[] = R"(r="0.7804" g="0.60392" b="0.42352")";

// clang-format off
constexpr HoScene PREDICTION = {
  .level = "level1", .location = "hotelgrounds", .name = "prediction",
  .reward = "watch",
  .tasks = {{"shot1", WORDS, "shot1_"}, {"shot2", WORDS, "shot2_"}, {"shot3", WORDS, "shot3_"}, {"watch"}},
  .stages = {{"shot2"}, {"shot3"}, {"watch"}},
  .opened = {{tutorial, "tutorial_page_14"}},
  .won = {{show, "anm_hotelgrounds_jessica_stand_light spr_hotelgrounds_zz_bench_light_bag"}},
  .panel = "obj_int_taskpanel_ho_prediction", .no_exit = true, .pause = .3};
// clang-format on

int stage() { return stages_reached(PREDICTION) + 1; }

std::string phrase(int stage) { return "txt_prediction_phrase_" + std::to_string(stage); }
std::string word(int stage, int n) { return "spr_prediction_shot" + std::to_string(stage) + "_" + std::to_string(n); }
std::string voice(int stage) { return "level1/voc/aud_prediction_phrase_" + std::to_string(stage) + "_voc"; }
std::string picture(int stage) { return "obj_prediction_vision" + std::to_string(stage); }

constexpr Steps START = {{sound, "level1/sfx/aud_start_ho_prediction"}, {clip, "anm_prediction_start_ho"}};
// clang-format off
constexpr Steps PICTURE_GOES = {{sound, "level1/sfx/aud_change_hoprediction"}, {clip, "anm_prediction_escape2"}};
constexpr Steps PICTURE_COMES = {
  {clip, "anm_prediction_escape1"}, {hide, "anm_prediction_escape1 anm_prediction_escape2"}};
constexpr Steps WATCH = {
  {sound, "level1/sfx/aud_ho_prediction_win"},
  {fade, "obj_prediction_all spr_prediction_for_back"}, {wait},
  {hide, "anm_prediction_hepin_1_arm_static"}, {remark, "bbt_prediction_after_get_watch"},
  {open, "anm_prediction_hepin_1 obj_prediction_hepin_1_arm spr_prediction_watch"},
  {clip, "anm_prediction_hepin_1_up"}};
// clang-format on

void colour_words() {
  const auto& entries = common_impl::Record("win_prediction").found;
  const auto is_found = [&](const std::string& word) {
    return std::any_of(entries.begin(), entries.end(), [&](const FoundEntry& entry) { return entry.object == word; });
  };
  for (int s = 1; s <= 4; ++s) {
    std::vector<Value> colours;
    for (int n = 1; n <= WORDS; ++n)  // a phrase that goes has its first colour again
      colours.push_back(s == stage() && is_found(word(s, n)) ? FOUND : WANTED);
    scene::set(phrase(s), {.parameters = colours});
  }
}

// The next words can be found meanwhile, even all of them.
void change_picture(int to) {
  motion::Fade(picture(to - 1), 0, .6);
  play(PICTURE_GOES, [to] {
    motion::Fade(picture(to), 1, .6);
    play(PICTURE_COMES);
  });
}

void show_stage() {
  const int now = stage();
  colour_words();
  for (int s = 1; s <= 4; ++s) {
    motion::Fade(phrase(s), s == now, s == now ? 1 : .4);
    scene::set(picture(s), {.opacity = double(s == std::max(now - 1, 1))});
  }
  common_impl::StopAllVoc();
  common_impl::PlayAudio("voc", voice(now));
  common_impl::PlayAudio("sfx", "level1/sfx/aud_nextpicture_ho_prediction");
  if (now == 2 || now == 3) change_picture(now);
  if (now == 4) perform(WATCH);
}

void light_word(int s) {
  if (stage() > s) common_impl::StopAudio("voc", voice(s), .2);
  colour_words();
}

void begin() {  // that it has begun is kept once the clip has ended
  play(START, [] { cmn::SetEventDone("opn_prediction"); });
}

void enter() {
  motion::Fade("obj_prediction_scene", 1, .6);
  if (stage() < 4) motion::Fade("spr_prediction_for_back", 1, .6);
  if (cmn::IsEventDone("opn_prediction")) settle(START);
}

}  // namespace

Module ho_prediction() {
  Module m = module_of(PREDICTION);
  m["Begin"] = begin;
  m["Stage"] = show_stage;
  m["PreOpen"].then(enter);
  m["Check"].then([] {
    for (const Steps* steps : {&START, &PICTURE_GOES, &PICTURE_COMES, &WATCH}) check(*steps, "ho_prediction");
  });
  for (int s = 1; s <= 3; ++s)
    for (int n = 1; n <= WORDS; ++n)
      m["find_shot" + std::to_string(s) + "_" + std::to_string(n)].then([=] { light_word(s); });
  return m;
}
