#include "developer/panel/review.h"

#include <cmath>
#include <numbers>
#include <utility>

#include "platform/developer.h"
#include "platform/input.h"
#include "platform/keys.h"
#include "shared/interface/hud.h"
#include "shared/interface/widget.h"
#include "shared/motion.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace cheater {

using scene::Channel, scene::Point;
using std::string;

namespace {

constexpr char FIELD[] = "obj_cheater_review_field", BANNER[] = "txt_cheater_review_field";
constexpr double HALF_HEIGHT = 32, HALF_NOTE = 150, HALF_LINK = 9;  // of the patterns; a mark is as wide as high
constexpr double NOTE_AWAY = 186, MARGIN = 6, SIZE_STEP = 0.1;

struct State {
  bool reviewmode_enabled = false, review_text_editing = false;
  int review_mark_count = 0, review_mark_dragged = 0;  // 0: none
};
PerLevel<State> state;

// What an annotation consists of. Each part has a pattern in the panel's scene.
struct Part {
  const char *kind, *name;
  string operator()(int n) const { return kind + ("_cheater_review_field_" + string(name)) + "_" + std::to_string(n); }
  void make(int n, const scene::Change& change) const {
    scene::copy_object(kind + ("_cheater_default_review_field_" + string(name)), (*this)(n), FIELD);
    scene::set((*this)(n), change);
  }
};
constexpr Part MARK = {"spr", "mark"}, NUMBER = {"txt", "mark"}, LINK = {"grd", "link"}, BACK = {"spr", "back"},
               ENTRY = {"ted", "text"}, TEXT = {"txt", "text"}, TIMER = {"tmr", "text"};

// A band between those edges of mark and note that face each other.
void ReviewLinkUpdatePos(int n) {
  const auto mark = scene::get(MARK(n)), back = scene::get(BACK(n));
  if (!mark || !back) return;
  Point from = {mark->x, mark->y}, to = {back->x, back->y};
  if (const double across = to.x - from.x, down = to.y - from.y; std::abs(across) >= std::abs(down)) {
    from.x += std::copysign(HALF_HEIGHT, across) * mark->scale_x;
    to.x -= std::copysign(HALF_NOTE, across);
  } else {
    from.y += std::copysign(HALF_HEIGHT, down) * mark->scale_y;
    to.y -= std::copysign(HALF_HEIGHT, down) * back->scale_y;
  }
  const double side = std::atan2(to.y - from.y, to.x - from.x) - std::numbers::pi / 2;
  const auto beside = [=](Point p, double by) { return Point{p.x + by * std::cos(side), p.y + by * std::sin(side)}; };
  scene::set_vertices(LINK(n), {{0, beside(from, HALF_LINK)},
                                {1, beside(to, HALF_LINK)},
                                {2, beside(from, -HALF_LINK)},
                                {3, beside(to, -HALF_LINK)}});
}

// The first of them is what the pointer holds.
void make_draggable(int n, const std::vector<string>& parts, int resized) {
  const auto hold = [=](bool on) {
    input::set_cursor(on ? CURSOR_NULL : CURSOR_DEFAULT);
    state->review_mark_dragged = on ? resized : 0;
  };
  const auto drag = [=] {
    for (const auto& part : parts) scene::set(part, {.x = input::pointer().x, .y = input::pointer().y});
    ReviewLinkUpdatePos(n);
  };
  scene::set(parts[0], {.input = true,
                        .draggable = true,
                        .drag_start = [=] { hold(true); },
                        .drag = drag,
                        .drop = [=] { hold(false); }});
}

// The text that will take the entry's place is there already, unseen, and tells how high it is.
void fit_back(int n) {
  scene::set(TEXT(n), {.raw = scene::get(ENTRY(n))->text});
  scene::set(BACK(n), {.scale_y = (scene::drawn_size(TEXT(n)).height / 2 + MARGIN) / HALF_HEIGHT});
}

void ReviewBackUpdate() {
  fit_back(state->review_mark_count);
  motion::After(TIMER(state->review_mark_count), 0.01, ReviewBackUpdate);
}

void ReviewTextEditingDone() {
  if (!std::exchange(state->review_text_editing, false)) return;
  const int n = state->review_mark_count;
  fit_back(n);
  scene::remove(TIMER(n));
  scene::remove(ENTRY(n));
  if (scene::lettering(TEXT(n)).raw.empty()) {
    for (const Part& part : {MARK, NUMBER, BACK, TEXT, LINK}) scene::remove(part(n));
    return;
  }
  const scene::Colour now = scene::get(MARK(n))->tint;
  scene::animate(MARK(n), Channel::TINT, {{0, 3, now.r, now.g, now.b}, {0.3, 3, 1, 0, 0}});
  scene::set(TEXT(n), {.visible = true});
  make_draggable(n, {MARK(n), NUMBER(n)}, n);
  make_draggable(n, {BACK(n), TEXT(n)}, 0);
}

void ReviewMark() {
  if (std::exchange(state->review_text_editing, true)) return;
  const int n = ++state->review_mark_count;
  const auto [x, y] = input::pointer();
  MARK.make(n, {.x = x, .y = y});
  NUMBER.make(n, {.x = x, .y = y, .raw = std::to_string(n)});
  scene::animate(MARK(n), Channel::TINT, {{0, 3, 1, 0, 0}, {0.3, 3, 1, 1, 1}, {0.6, 3, 1, 0, 0}}, {.loop = true});
  const double note = x > 512 ? x - NOTE_AWAY : x + NOTE_AWAY;
  BACK.make(n, {.x = note, .y = y});
  ENTRY.make(n, {.x = note, .y = y, .submit = ReviewTextEditingDone});
  TEXT.make(n, {.x = note, .y = y, .visible = false});
  LINK.make(n, {});
  ReviewLinkUpdatePos(n);
  scene::create(scene::Kind::TIMER, TIMER(n), {}, FIELD);
  ReviewBackUpdate();
}

void resize_mark(double by) {
  const string dragged = MARK(state->review_mark_dragged);
  if (const auto mark = scene::get(dragged))
    scene::set(dragged, {.scale_x = mark->scale_x + by, .scale_y = mark->scale_x + by});
}

void ReviewMode() {
  if (std::exchange(state->reviewmode_enabled, true)) {
    ReviewTextEditingDone();
    return developer::request_screenshot();
  }
  hud::HoldLevel(hud::REVIEW, true);
  scene::copy_object("obj_cheater_default_review_field", FIELD, "root");
  scene::set(FIELD, {.press = ReviewMark});
  scene::attach(BANNER, FIELD);
  scene::animate(BANNER, Channel::OPACITY, {{0, 3, 0.5}, {1.5, 3, 1}, {3, 3, 0.5}}, {.loop = true});
}

void ReleaseReview() {
  *state = {.review_mark_count = state->review_mark_count};
  scene::stop(BANNER, Channel::OPACITY);
  scene::detach(BANNER);
  scene::remove(FIELD);
  input::set_cursor(CURSOR_DEFAULT);  // a mark may have been in the hand
  hud::HoldLevel(hud::REVIEW, false);
}

}  // namespace

void InitReviewMode() {
  interface::Listen(messages::SCREENSHOT_SAVED, [](const Value&) { ReleaseReview(); });
}

bool IsReviewing() { return state->reviewmode_enabled; }

void ReviewKey(int key) {
  if (key == keys::PAUSE || key == keys::F(12)) ReviewMode();
  if (key == keys::KEYPAD_PLUS || key == keys::EQUALS) resize_mark(SIZE_STEP);
  if (key == keys::KEYPAD_MINUS || key == keys::MINUS) resize_mark(-SIZE_STEP);
}

}  // namespace cheater
