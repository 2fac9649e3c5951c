// Hepin's prediction: three pictures, in each the four words of a phrase. In the fourth he holds out a watch.
#include <array>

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
  .opened = {{shut, "obj_prediction_gates"}, {tutorial, "tutorial_page_14"}},       // nobody leaves half a prediction
  .won = {{show, "anm_hotelgrounds_jessica_stand_light spr_hotelgrounds_zz_bench_light_bag"}},
  .panel = "obj_int_taskpanel_ho_prediction"};
// clang-format on

struct State {
  std::array<bool, WORDS> lit = {};  // words of the phrase that were found in this run
};
State state;

int stage() { return std::min(int(common_impl::Record("win_prediction").found.size()) / WORDS, 3) + 1; }

std::string word(int stage, int n) { return "spr_prediction_shot" + std::to_string(stage) + "_" + std::to_string(n); }
std::string phrase(int stage) { return "txt_prediction_phrase_" + std::to_string(stage); }
std::string voice(int stage) { return "level1/voc/aud_prediction_phrase_" + std::to_string(stage) + "_voc"; }
std::string picture(int stage) { return "obj_prediction_vision" + std::to_string(stage); }
void last_picture_goes() { motion::Fade(picture(stage() - 1), 0, .6); }
void next_picture_comes() { motion::Fade(picture(stage()), 1, .6); }

constexpr Steps START = {{sound, "level1/sfx/aud_start_ho_prediction"}, {clip, "anm_prediction_start_ho"}};
// clang-format off
constexpr Steps CHANGE = {
  {sound, "level1/sfx/aud_change_hoprediction"},
  {run, last_picture_goes}, {clip, "anm_prediction_escape2"},
  {run, next_picture_comes}, {clip, "anm_prediction_escape1"}};
constexpr Steps WATCH = {
  {sound, "level1/sfx/aud_ho_prediction_win"},
  {fade, "obj_prediction_all spr_prediction_for_back"}, {wait},
  {hide, "anm_prediction_hepin_1_arm_static"}, {remark, "bbt_prediction_after_get_watch"},
  {open, "anm_prediction_hepin_1 obj_prediction_hepin_1_arm spr_prediction_watch"},
  {clip, "anm_prediction_hepin_1_up"}};
// clang-format on

void colour_words(int stage) {
  std::vector<Value> colours;
  for (const bool found : state.lit) colours.push_back(found ? FOUND : WANTED);
  scene::set(phrase(stage), {.parameters = colours});
}

void show_stage() {
  const int now = stage();
  for (int s = 1; s <= 4; ++s) {
    motion::Fade(phrase(s), s == now, s == now ? 1 : .4);
    for (int n = 1; n <= WORDS; ++n) scene::set(word(s, n), {.input = s == now});
    scene::set(picture(s), {.opacity = double(s == std::max(now - 1, 1))});
  }
  common_impl::StopAllVoc();
  common_impl::PlayAudio("voc", voice(now));
  common_impl::PlayAudio("sfx", "level1/sfx/aud_nextpicture_ho_prediction");
  if (now == 2 || now == 3) play(CHANGE);
  if (now < 4) return;
  cmn::Lock(true);
  play(WATCH, [] { cmn::Lock(false); });
}

void find_word(int s, int n) {
  cmn::Lock(true);
  cmn::HoTaskFind(word(s, n), "shot" + std::to_string(s));
  state.lit[size_t(n) - 1] = true;
  const bool complete = stage() > s;
  if (complete) {
    state = {};
    common_impl::StopAudio("voc", voice(s), .2);
  }
  colour_words(s);
  motion::Wait(.3, [complete] {
    cmn::Lock(false);
    if (complete) show_stage();
  });
}

void begin() {  // that it has begun is kept once the clip has ended
  cmn::InitHo("prediction");
  play(START, [] { cmn::SetEventDone("opn_prediction"); });
}

void enter() {
  for (const char* layer : {"obj_prediction_scene", "spr_prediction_for_back"}) motion::Fade(layer, 1, .6);
  if (cmn::IsEventDone("opn_prediction")) settle(START);
  show_stage();
}

}  // namespace

Module ho_prediction() {
  Module m = module_of(PREDICTION);
  m["Init"].then([] {
    state = {};
    for (int s = 1; s <= 4; ++s) colour_words(s);
  });
  m["Begin"] = begin;
  m["PreOpen"].then(enter);
  for (int s = 1; s <= 3; ++s)
    for (int n = 1; n <= WORDS; ++n)
      m["find_shot" + std::to_string(s) + "_" + std::to_string(n)] = [=] { find_word(s, n); };
  return m;
}
