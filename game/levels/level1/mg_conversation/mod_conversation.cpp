// The receptionist has four questions before he parts with a key.
#include "levels/level1/mg_conversation/conversation.h"

using namespace content;

namespace {

conversation::State state;

constexpr int QUESTIONS = 4;
constexpr double SHAKES_HEAD = 0.6;

std::string asked(int question) { return "anm_conversation_mg_" + std::to_string(question); }
std::string answered(int question) {
  return question < QUESTIONS ? asked(question) + "_win" : "anm_conversation_mg_win";
}
std::string speech(int question) { return "vid_conversation_que_voc_" + std::to_string(question); }

void play_sound(const std::string& name) {
  common_impl::PlayAudio("sfx", "level1/sfx/aud_" + name + "_mg_conversation");
}

// The answers can be read, and given, once he has spoken.
void ask() {
  const int q = state.question;
  if (q > QUESTIONS) return;
  common_impl::PlayAudio("voc", "level1/voc/aud_que_mg_conversation_voc_" + std::to_string(q));
  play_sound("new_que");
  for (const auto& x : {speech(q), asked(q)}) scene::set(x, {.opacity = 1});
  scene::play(speech(q));
  const auto spoken = [q] {
    scene::set(asked(q), {.opacity = 0});
    scene::set(answered(q), {.opacity = 1, .frame = 0});
  };
  scene::play(asked(q), begin_show(CONVERSATION, spoken));
}

constexpr Steps GREETING = {{sound, "level1/sfx/aud_start_mg_conversation"}, {clip, "anm_conversation_activated"}};

void begin() {
  if (cmn::IsEventDone("opn_conversation")) return ask();
  perform(GREETING, [] {
    cmn::SetEventDone("opn_conversation");
    cmn::CallEventHandler("opn_conversation");
    ask();
  });
}

void draw() {
  for (int q = 1; q <= QUESTIONS; ++q)
    for (const auto& x : {speech(q), asked(q), answered(q)}) scene::set(x, {.opacity = 0, .frame = 0});
}

// A new form, and the same question once more.
void start_over() {
  scene::set(asked(1), {.frame = 0});
  for (int q = 1; q <= QUESTIONS; ++q) {
    if (q > 1) motion::Fade(asked(q), 0, SHAKES_HEAD);
    motion::Fade(answered(q), 0, SHAKES_HEAD);
  }
  motion::Fade(asked(1), 1, SHAKES_HEAD, begin_show(CONVERSATION, ask));
}

void go_on() {
  const auto next_question = [] {
    state.answer();
    moved(CONVERSATION);
    ask();
  };
  scene::play(answered(state.question), begin_show(CONVERSATION, next_question));
}

// It turns red, and shakes its head.
void shake(const std::string& button) {
  const double x = scene::get(button)->x;
  scene::animate(button, scene::Channel::TINT, {{0, 0, 1, 0.15, 0.15}, {0.8, 0, 1, 0.15, 0.15}, {1.2, 0, 1, 1, 1}});
  scene::animate(button, scene::Channel::X,
                 {{0, 3, x}, {0.1, 3, x - 14}, {0.25, 3, x + 14}, {0.4, 3, x - 8}, {0.5, 3, x}});
}

void answer(int number) {
  const bool right = state.right(number);
  play_sound(right ? "right" : "wrong");
  if (!right) shake("obj_conversation_answer_" + std::to_string(number));
  scene::set("anm_conversation_answer_" + std::to_string(number),
             {.tint = right ? scene::Colour{} : scene::Colour{1, 0.1, 0.1}});
  scene::play("anm_conversation_answer_" + std::to_string(number), begin_show(CONVERSATION, right ? go_on : start_over),
              right ? "right" : "wrong");
}

void bind() {
  for (int a = 1; a <= 3; ++a)
    on_press(CONVERSATION, "obj_conversation_answer_" + std::to_string(a), [a] { answer(a); });
}

// clang-format off
constexpr MiniGame RECEPTION = {
  .level = "level1", .location = "lobby",
  .view = {"conversation", {
    {"opn_conversation", {{gone, "anm_conversation_activated"}}},
    {"win_conversation",
      {{gone, "obj_conversation_move obj_conversation_objects"},
       {in, "rm_lobby", {{open, "gzz_lobby_roomdoor gzz_lobby_rachelsdoor"},
                          {gone, "obj_lobby_bbt_roomdoor obj_lobby_bbt_rachelsdoor"}}}}},
    {"dlg_conversation_receptionist", {{needs, "win_conversation"}, {open, "get_roomkey"}}, {{take, "get_roomkey"}},
      {.speakers = "receptionist",
       .gesture = {{hide, "vid_conversation_que_voc_1 vid_conversation_que_voc_2 vid_conversation_que_voc_3 "
                          "vid_conversation_que_voc_4 anm_conversation_receptionist_arm_static "
                          "spr_conversation_roomkey"},
                   {clip, "vid_conversation_reseptionist_1_voc anm_conversation_receptionist_arm_up"},
                   {hide, "anm_conversation_receptionist_arm_up"},
                   {show, "anm_conversation_receptionist_arm_roomkey"}}}},
    {"get_roomkey", {{in, "rm_lobby", {{gone, "gmg_lobby_conversation"}}}}, {{goal, "lvl1_task_4"}, {go, "rm_lobby"}}}},
    &CONVERSATION}};
// clang-format on

}  // namespace

// The win counts once he has spoken, or nobody would see what has been earned.
constexpr Puzzle CONVERSATION = {.name = "conversation",
                                 .rules = rules<state>,
                                 .draw = draw,
                                 .bind = bind,
                                 .begin = begin,
                                 .earned_with = "dlg_conversation_receptionist"};

Module mg_conversation() { return module_of(RECEPTION); }
