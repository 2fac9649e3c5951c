/*
 * Shows the scene in an SDL window, plays its sounds and turns SDL events into pointer, finger,
 * key and text calls for the game. A Window that has opened is kept in the_window and installed as
 * `devices`, until close_window puts NO_DEVICES back. play_frame and watch drive it: show takes
 * the events, paints and waits, then time_to_play says how many ticks to run. Painting and pointer
 * positions share the transform `view`, which place_view brings up to date whenever the window may
 * have changed.
 */
#include "host/window/window.h"

#include <SDL2/SDL.h>
#include <SDL2/SDL_image.h>
#include <SDL2/SDL_opengl.h>

#include <climits>
#include <cstdlib>
#include <filesystem>
#include <map>
#include <memory>
#include <utility>

#include "host/devices.h"
#include "host/files.h"
#include "host/input/fingers.h"
#include "host/input/pointer.h"
#include "host/scene/clock.h"
#include "host/session.h"
#include "host/stand_ins/pointers.h"
#include "host/window/fonts.h"
#include "host/window/painter.h"
#include "host/window/speaker.h"
#include "host/window/surface.h"
#include "platform/developer.h"
#include "platform/device.h"
#include "platform/input.h"
#include "platform/keys.h"
#include "platform/messages.h"

namespace host {

namespace {

constexpr double VIEW_WIDTH = 1024, WIDE_VIEW_WIDTH = 1366, VIEW_HEIGHT = 768, FRAMES_A_SECOND = 60;
// For SIZE_SETTLES after a change of scale show paints at the RESIZING pace, and a window that
// still has to be fitted is left alone as long after its last move.
constexpr double SIZE_SETTLES = 0.25, LONGEST_BLACK = 1, DOUBLE_CLICK = 0.5;  // seconds
// Both bars together, left and right or top and bottom, not each one.
constexpr double THINNEST_BAR = 2;                                            // pixels

// Only the difference of two readings means anything. Fields that start at 0 therefore count as
// long ago or not yet.
double seconds() { return double(SDL_GetPerformanceCounter()) / double(SDL_GetPerformanceFrequency()); }

// Without a card, merely asking the system for one loads an imitation that stays in memory: some 50 MB.
bool may_have_graphics_card() {
#ifdef __linux__
  // With an error code exists() answers false for a path that can't be looked at, where the other
  // form would throw.
  std::error_code ignored;
  for (const char* device : {"/dev/dri", "/dev/nvidiactl", "/dev/dxg"})
    if (std::filesystem::exists(device, ignored)) return true;
  return false;
#else
  return true;
#endif
}

// Where there is none, the system may put a slow imitation in its place: drawing without it is several times faster.
bool has_graphics_card() {
  const auto gl_text = reinterpret_cast<const GLubyte* (*)(GLenum)>(SDL_GL_GetProcAddress("glGetString"));
  // OpenGL may be asked only while a context is current, which the accelerated renderer brings
  // along. A renderer without OpenGL gives no name, and the empty name below counts as a card.
  const GLubyte* name = gl_text && SDL_GL_GetCurrentContext() ? gl_text(GL_RENDERER) : nullptr;
  const std::string card = name ? reinterpret_cast<const char*>(name) : "";
  return card.find("llvmpipe") == card.npos && card.find("softpipe") == card.npos;
}

// Owns the SDL window, its renderer and all that paints through it. The other methods use these
// unchecked, so open must have returned "" first; only the destructor copes with a window that is
// half open.
class Window : public Devices {
 public:
  std::string open(bool hidden);
  ~Window() override;
  // Shows the scene as it is now, until it is time for the next frame. Only with `play` do the pointer and the keys
  // reach the game. False: the player has closed the window.
  bool show(bool play);
  double time_to_play();  // since it was last asked, in whole ticks

  double last_frame_took() const { return frame_took; }

  bool has_sound() override { return speaker->works(); }
  void play_sound(int number, sound::Channel channel, const std::string& path, bool loop, double fade_in) override {
    speaker->play(number, channel, path, loop, fade_in);
  }
  void stop_sound(int number, double fade_out) override { speaker->stop(number, fade_out); }
  void pause_sound(int number, bool on) override { speaker->pause(number, on); }
  void set_volume(sound::Channel channel, double volume) override { speaker->set_volume(channel, volume); }

  void show_cursor(const std::string& picture, input::SystemCursor) override;
  double frame_rate() override { return rate; }
  bool set_full_screen(bool) override;
  bool set_wide_screen(bool) override;
  void set_gamma(double g) override { gamma = g; }
  void release_graphics(const std::string&) override { painter->forget_pictures(); }
  void purge_resources() override { painter->forget_unused_pictures(); }
  bool open_page(const std::string& address) override { return SDL_OpenURL(address.c_str()) == 0; }
  bool save_picture(const std::string& file) override;

 private:
  // Paints without showing. The rectangles it returns are for present, which needs them where
  // there is no card.
  std::vector<SDL_Rect> draw(Pace, bool hand = false);
  void present(const std::vector<SDL_Rect>& parts);
  bool minimized() const { return SDL_GetWindowFlags(window) & (SDL_WINDOW_MINIMIZED | SDL_WINDOW_HIDDEN); }
  void fit_to_view();
  void place_view();  // as large as the window allows, in its middle
  void take(const SDL_Event&);
  void take(const SDL_TouchFingerEvent&);
  void press(const SDL_MouseButtonEvent&);
  void pause(bool);
  std::optional<SDL_Point> mouse_at_rest() const;
  scene::Point in_scene(int x, int y);
  SDL_Cursor* cursor(const std::string& picture, input::SystemCursor);

  SDL_Window* window = nullptr;
  SDL_Renderer* renderer = nullptr;
  std::unique_ptr<Painter> painter;
  std::unique_ptr<Canvas> canvas;
  std::unique_ptr<Speaker> speaker;
  // Owned, and freed in the destructor. A null is kept too: it means that this pointer is hidden.
  std::map<std::string, SDL_Cursor*> cursors;
  // From the scene to the renderer's pixels; its inverse takes the pointer and the fingers back.
  Transform view;
  SDL_Rect visible = {};
  double resized = 0, last_seen = 0, frame_took = 0;
  double pressed = 0, moved = 0;             // the mouse's button, and the view, perhaps by that press
  std::optional<SDL_Point> mouse;            // on the display, as the view moved
  int height_as_window = 0;                  // while it fills the screen
  int height_wanted = 0, height_fitted = 0;  // by the player; and what the screen had room for
  // `due` is when the next frame should start, `last` when the previous one ended, and `played`
  // the moment up to which time has been handed to the game.
  double view_width = VIEW_WIDTH, gamma = 1, rate = FRAMES_A_SECOND, due = 0, last = 0, played = 0;
  // `fitted` is false while the window fills the screen and has yet to get the view's shape.
  bool unseen = false, fitted = true, paused = false, closed_by_player = false;
};

std::unique_ptr<Window> the_window;

// Gives "" or the trouble in a line. Whatever was made before a failure stays in the fields for
// the destructor. The hints come first because SDL reads the drivers' names when the subsystem
// starts.
std::string Window::open(bool hidden) {
  unseen = hidden;
  SDL_SetHint(SDL_HINT_RENDER_SCALE_QUALITY, "1");
  SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");  // a finger is heard as a finger, and only so
  SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0");
  if (hidden) {
    SDL_SetHint(SDL_HINT_VIDEODRIVER, "dummy");
    SDL_SetHint(SDL_HINT_AUDIODRIVER, "dummy");
  } else if (!std::getenv("DISPLAY") && !std::getenv("WAYLAND_DISPLAY") && !std::getenv("SDL_VIDEODRIVER")) {
    return "there is no display";
  }
  if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) return SDL_GetError();
  // Where no display answers, it would play on unseen.
  if (!hidden && !std::getenv("SDL_VIDEODRIVER") && std::string(SDL_GetCurrentVideoDriver()) == "offscreen")
    return "the display doesn't answer";
  if (const std::string missing = open_fonts(); !missing.empty()) return missing;
  IMG_Init(IMG_INIT_PNG | IMG_INIT_JPG | IMG_INIT_WEBP);  // before several painters would do it at once
  SDL_DisplayMode screen{};
  SDL_GetDesktopDisplayMode(0, &screen);
  const double room = 0.8 * screen.h / VIEW_HEIGHT;  // the desktop has bars of its own
  // A window takes four fifths of the screen's height: 1080 rows give a scale of 1.125 and 1152 x
  // 864. At 900 rows that would be 0.94, so it stays at 1024 x 768, which still fits; at 768 rows
  // it shrinks to 819 x 614.
  const double scale = hidden || (room < 1 && screen.h >= 820) ? 1 : room;
  window = SDL_CreateWindow("Marrowgate", SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, int(VIEW_WIDTH * scale),
                            int(VIEW_HEIGHT * scale), SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI);
  if (!window) return SDL_GetError();
  SDL_Surface* icon = surface_of(paint(Art{.look = "disc:ink", .icon = "🏮", .area = {0, 0, 64, 64}}, 2, 2));
  if (icon) SDL_SetWindowIcon(window, icon);
  SDL_FreeSurface(icon);
  if (!hidden && may_have_graphics_card())
    renderer = SDL_CreateRenderer(window, -1, SDL_RENDERER_ACCELERATED | SDL_RENDERER_PRESENTVSYNC);
  // The card can be asked for its name only once a renderer exists. If it is an imitation, that
  // renderer goes and the software one below takes its place.
  if (renderer && !has_graphics_card()) {
    SDL_DestroyRenderer(renderer);
    renderer = nullptr;
  }
  if (!renderer) {
    SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");  // straight to the display
    renderer = SDL_CreateRenderer(window, -1, SDL_RENDERER_SOFTWARE);
  }
  if (!renderer) return SDL_GetError();
  SDL_SetWindowMinimumSize(window, 640, 480);  // only now: the renderer may have made the window anew
  painter = std::make_unique<Painter>(renderer);
  // The window's surface is fetched by a call and not stored, since SDL makes the old one invalid
  // when the window changes its size.
  canvas = std::make_unique<Canvas>(renderer, [this] { return SDL_GetWindowSurface(window); });
  speaker = std::make_unique<Speaker>();
  SDL_StartTextInput();
  // Read back from SDL, as the system may have granted another size than the one asked for.
  SDL_GetWindowSize(window, nullptr, &height_wanted);
  height_fitted = height_wanted;
  place_view();
  return "";
}

// What paints goes before the renderer, and the renderer before its window. The speaker goes after
// this body with the other members, and close_window calls SDL_Quit only after that.
Window::~Window() {
  canvas.reset();
  painter.reset();
  for (const auto& [name, shape] : cursors) SDL_FreeCursor(shape);
  if (renderer) SDL_DestroyRenderer(renderer);
  if (window) SDL_DestroyWindow(window);
  close_fonts();
}

void Window::place_view() {
  int width = 0, height = 0;
  SDL_GetRendererOutputSize(renderer, &width, &height);
  const double across = width / view_width, down = height / VIEW_HEIGHT;
  double scale = std::min(across, down);
  // An output of 1025 x 768 would leave a bar one pixel wide. The larger scale, 1025 / 1024, fills
  // it and cuts off less than a pixel of the height instead.
  if (width - view_width * scale < THINNEST_BAR && height - VIEW_HEIGHT * scale < THINNEST_BAR)
    scale = std::max(across, down);  // what is cut off is as thin
  // The first placing is no change of size, and neither is a move at the same scale.
  if (visible.h > 0 && scale != view.a) resized = seconds();
  const SDL_Rect before = visible;
  visible = {int(std::lround((width - view_width * scale) / 2)), int(std::lround((height - VIEW_HEIGHT * scale) / 2)),
             int(std::lround(view_width * scale)), int(std::lround(VIEW_HEIGHT * scale))};
  // The scene's own 1024 units stay in the middle: in the wide view their left edge lies (1366 -
  // 1024) / 2 = 171 units inside the visible part.
  view = {scale, 0, 0, scale, visible.x + (view_width - VIEW_WIDTH) / 2 * scale, double(visible.y)};
  // Without a change `moved` and `mouse` keep their values, so this can be called as often as one
  // likes.
  if (SDL_RectEquals(&visible, &before)) return;
  moved = seconds();
  if (std::string(SDL_GetCurrentVideoDriver()) != "x11") return;
  mouse.emplace();
  SDL_GetGlobalMouseState(&mouse->x, &mouse->y);
}

// Under X11 the events go on telling where the mouse was in the window before that moved, until the hand moves too.
std::optional<SDL_Point> Window::mouse_at_rest() const {
  SDL_Point now{}, corner{};
  if (!mouse) return {};
  SDL_GetGlobalMouseState(&now.x, &now.y);
  // The hand has moved since, so the events are right again, and in_scene forgets the remembered
  // place.
  if (now.x != mouse->x || now.y != mouse->y) return {};
  SDL_GetWindowPosition(window, &corner.x, &corner.y);
  return SDL_Point{now.x - corner.x, now.y - corner.y};
}

// Takes window coordinates. The view is placed first because the window may have changed since the
// last frame, and that placing may also set `mouse`, which is asked next.
scene::Point Window::in_scene(int x, int y) {
  place_view();
  if (const auto rests = mouse_at_rest())
    x = rests->x, y = rests->y;
  else
    mouse.reset();
  int width = 0, height = 0, pixels = 0, rows = 0;  // a fine screen has more pixels than the pointer counts
  SDL_GetWindowSize(window, &width, &height);
  SDL_GetRendererOutputSize(renderer, &pixels, &rows);
  // In a window 1024 wide with 2048 pixels, x = 512 is pixel 1024, and at scale 2 that is 512 in
  // the scene again. The lower bound of 1 keeps a window without size from dividing by zero.
  return view.inverse()({double(x) * pixels / std::max(1, width), double(y) * rows / std::max(1, height)});
}

// The number of a key as the game knows it.
int key_code(SDL_Keycode key) {
  if (key >= SDLK_F1 && key <= SDLK_F12) return keys::F(1) + key - SDLK_F1;
  // SDL numbers the letter keys by their small letters, the game by the capitals: c becomes 'C'.
  if (key >= SDLK_a && key <= SDLK_z) return 'A' + key - SDLK_a;
  switch (key) {
    case SDLK_LEFT: return keys::LEFT;
    case SDLK_UP: return keys::UP;
    case SDLK_RIGHT: return keys::RIGHT;
    case SDLK_DOWN: return keys::DOWN;
    case SDLK_DELETE: return keys::DELETE;
    case SDLK_KP_ENTER: return keys::ENTER;
    case SDLK_PAUSE: return keys::PAUSE;
    case SDLK_KP_PLUS: return keys::KEYPAD_PLUS;
    case SDLK_KP_MINUS: return keys::KEYPAD_MINUS;
    case SDLK_PLUS:
    case SDLK_EQUALS: return keys::EQUALS;
    case SDLK_MINUS: return keys::MINUS;
    case SDLK_BACKQUOTE: return keys::BACKQUOTE;
  }
  // Other ASCII keys, such as digits, space and escape, keep their number. The rest give 0, which
  // take passes over.
  return key > 0 && key < 128 ? key : 0;
}

void Window::take(const SDL_TouchFingerEvent& touch) {
  const SDL_TouchDeviceType device = SDL_GetTouchDeviceType(touch.touchId);
  if (device == SDL_TOUCH_DEVICE_INDIRECT_ABSOLUTE || device == SDL_TOUCH_DEVICE_INDIRECT_RELATIVE)
    return;  // a pad, which moves the mouse
  int pixels = 0, rows = 0;
  SDL_GetRendererOutputSize(renderer, &pixels, &rows);
  const auto tell = touch.type == SDL_FINGERDOWN ? finger_down : touch.type == SDL_FINGERUP ? finger_up : finger_move;
  // SDL gives a finger's place as a fraction of the window, so the output's size alone turns it
  // into pixels.
  tell(touch.fingerId, view.inverse()({double(touch.x) * pixels, double(touch.y) * rows}));
}

void Window::press(const SDL_MouseButtonEvent& button) {
  // This comes before the test below, since placing the view may set `moved`.
  const scene::Point p = in_scene(button.x, button.y);
  // Say a click at 10.0 s makes the view move at 10.1. One at 10.3 is dropped, as the view moved
  // after the first and half a second isn't over; one at 10.6 would count. A dropped press is
  // remembered as well, so the next is measured from it. The release still reaches pointer_up.
  const double now = seconds(), before = std::exchange(pressed, now);
  // The second click of two was meant for what the first one has moved away.
  if (moved < before || now > before + DOUBLE_CLICK) pointer_down(p);
}

// While the sign stands the game's time doesn't pass.
void Window::pause(bool on) {
  // Focus events may repeat, but the message goes out only when the state changes. time_to_play
  // reads the same flag and gives no ticks while it is set.
  if (std::exchange(paused, on) == on) return;
  speaker->hold(on);
  call([on] { messages::send(on ? messages::PAUSE_SHOW : messages::PAUSE_HIDE); });
}

void Window::take(const SDL_Event& event) {
  switch (event.type) {
    case SDL_FINGERDOWN:
    case SDL_FINGERMOTION:
    case SDL_FINGERUP: return take(event.tfinger);
    case SDL_MOUSEMOTION: return pointer_move(in_scene(event.motion.x, event.motion.y));
    case SDL_MOUSEBUTTONDOWN:
      if (event.button.button == SDL_BUTTON_LEFT) press(event.button);
      return;
    case SDL_MOUSEBUTTONUP:
      if (event.button.button == SDL_BUTTON_LEFT) pointer_up(in_scene(event.button.x, event.button.y));
      return;
    case SDL_KEYDOWN:
      if (const int code = key_code(event.key.keysym.sym)) key_down(code, event.key.keysym.mod & KMOD_ALT);
      return;
    case SDL_TEXTINPUT: return type_text(event.text.text);
    case SDL_WINDOWEVENT:  // the player turns to something else, and back
      if (event.window.event == SDL_WINDOWEVENT_FOCUS_LOST) pause(true);
      if (event.window.event == SDL_WINDOWEVENT_FOCUS_GAINED) pause(false);
  }
}

// The events are emptied from the queue even without `play`, so that closing the window is noticed
// during a story too. Once it is closed, each later call returns false.
bool Window::show(bool play) {
  const double begun = seconds();
  place_view();
  SDL_Event event;
  while (SDL_PollEvent(&event)) {
    if (event.type == SDL_QUIT) closed_by_player = true;
    if (event.type == SDL_WINDOWEVENT) canvas->spoil();
    if (play) take(event);
  }
  if (closed_by_player) return false;
  // Nothing is painted, but the caller goes on. The nap of 0.1 s is shorter than the quarter
  // second that time_to_play hands out at once, so an unpaused game loses nothing by it.
  if (minimized()) {
    SDL_Delay(100);
    return true;
  }
  // Once more, as the events just taken may have changed the window.
  place_view();
  // The view has moved under a resting mouse, for which no motion event comes, so the game is told
  // the new place here.
  if (play && moved >= begun)
    if (const auto rests = mouse_at_rest()) pointer_move(in_scene(rests->x, rests->y));
  if (!fitted && seconds() > moved + SIZE_SETTLES) fit_to_view();
  present(draw(seconds() < resized + SIZE_SETTLES ? Pace::RESIZING : Pace::PLAY, !play));
  frame_took = seconds() - begun;

  // A screen that keeps its own pace has waited already.
  due = std::max(due + 1 / FRAMES_A_SECOND, seconds() - 1 / FRAMES_A_SECOND);
  if (const double early = due - seconds(); early > 0.002) SDL_Delay(Uint32(early * 1000));
  const double now = seconds();
  // Each frame moves the shown rate a twentieth of the way to its own: after one of 0.1 s, which
  // is 10 a second, 60 falls to 57.5. The bound of 1e-3 keeps the division finite.
  if (last > 0) rate += 0.05 * (std::min(FRAMES_A_SECOND, 1 / std::max(1e-3, now - last)) - rate);
  last = now;
  return true;
}

// `tick` is the real time that one game tick lasts, so a time scale of 2 halves it. The result is
// game time, a multiple of TICK.
double Window::time_to_play() {
  const double tick = TICK / developer::time_scale();
  const double longest = 0.25 + tick;  // after a stop the game doesn't catch up
  const double now = seconds();
  // The black between two screens lasts until the next one is painted, unless that takes too long.
  if (paused) played = now;
  // `last_seen` falls behind only while the painter works behind black. For less than
  // LONGEST_BLACK the game then stands still; after that its time passes again.
  if (minimized() || !painter->paints_behind_black()) last_seen = now;
  played = last_seen < now && now < last_seen + LONGEST_BLACK ? now : std::max(played, now - longest);
  // The part of a tick left over stays in `played` for the next call: were a tick 0.02 s, then
  // 0.05 s would give two ticks and keep 0.01 s.
  const double ticks = std::floor((now - played) / tick);
  played += ticks * tick;
  return ticks * TICK;
}

std::vector<SDL_Rect> Window::draw(Pace pace, bool hand) {
  return canvas->draw(painter->frame(view, visible, pace, hand), gamma);
}

// With a card the whole frame is swapped in. Without one the renderer's pending work is flushed
// first, then only the changed rectangles go to the display, and none if nothing changed.
void Window::present(const std::vector<SDL_Rect>& parts) {
  if (!draws_without_card(renderer)) return SDL_RenderPresent(renderer);
  SDL_RenderFlush(renderer);
  if (!parts.empty()) SDL_UpdateWindowSurfaceRects(window, parts.data(), int(parts.size()));
}

// A window has the view's shape, and the height that the player gave it.
void Window::fit_to_view() {
  fitted = !(SDL_GetWindowFlags(window) & (SDL_WINDOW_FULLSCREEN | SDL_WINDOW_MAXIMIZED));
  if (!fitted) return;  // until it is a window again
  int height = std::exchange(height_as_window, 0);
  if (height == 0) SDL_GetWindowSize(window, nullptr, &height);
  // On a screen 1440 wide a window 900 high gets only 1440 x 810 in the wide view. Back in the
  // narrow view its 810 equals height_fitted, so it returns to 900 and not to 810.
  if (height == height_fitted) height = height_wanted;  // he has left it as it was
  height_wanted = height;
  const int display = std::max(0, SDL_GetWindowDisplayIndex(window));
  SDL_DisplayMode screen{};
  SDL_GetDesktopDisplayMode(display, &screen);
  const int widest = unseen ? INT_MAX : screen.w;
  const int width = std::min(widest, int(std::lround(height * view_width / VIEW_HEIGHT)));
  height_fitted = int(std::lround(width * VIEW_HEIGHT / view_width));
  SDL_SetWindowSize(window, width, height_fitted);
  const int middle = int(SDL_WINDOWPOS_CENTERED_DISPLAY(display));
  SDL_SetWindowPosition(window, middle, middle);
}

// Entering full screen only notes that a fit is owed; leaving it uses the height stored here. A
// maximized window's present height is not the player's choice, so height_wanted is stored
// instead.
bool Window::set_full_screen(bool on) {
  if (on == bool(SDL_GetWindowFlags(window) & SDL_WINDOW_FULLSCREEN)) return true;
  if (on && SDL_GetWindowFlags(window) & SDL_WINDOW_MAXIMIZED)
    height_as_window = height_wanted;
  else if (on)
    SDL_GetWindowSize(window, nullptr, &height_as_window);
  SDL_Point at{};
  SDL_GetGlobalMouseState(&at.x, &at.y);
  if (SDL_SetWindowFullscreen(window, on ? SDL_WINDOW_FULLSCREEN_DESKTOP : 0) != 0) return false;
  if (SDL_GetMouseFocus() == window) SDL_WarpMouseGlobal(at.x, at.y);  // that has moved it, perhaps out of the window
  fit_to_view();
  return true;
}

bool Window::set_wide_screen(bool on) {
  const double wanted = on ? WIDE_VIEW_WIDTH : VIEW_WIDTH;
  // Only a real change reshapes the window, so setting the same width again doesn't undo a size
  // that the player has dragged.
  if (std::exchange(view_width, wanted) != wanted) fit_to_view();
  return true;
}

void Window::show_cursor(const std::string& picture, input::SystemCursor system_cursor) {
  SDL_Cursor* shape = cursor(picture, system_cursor);
  SDL_ShowCursor(shape ? SDL_ENABLE : SDL_DISABLE);
  if (shape) SDL_SetCursor(shape);
}

SDL_Cursor* shape_of(const PointerArt& art) {
  SDL_Surface* surface = surface_of(art.image);
  SDL_Cursor* shape = SDL_CreateColorCursor(surface, art.x, art.y);
  SDL_FreeSurface(surface);
  return shape;
}

// Looks for a picture file, then for drawn art, then for the system's own shape, and keeps the
// result under a key such as "hand|2". Null comes from NONE with no picture found, and show_cursor
// then hides the pointer.
SDL_Cursor* Window::cursor(const std::string& picture, input::SystemCursor system_cursor) {
  using input::SystemCursor;
  const auto [entry, fresh] = cursors.try_emplace(picture + '|' + std::to_string(int(system_cursor)));
  SDL_Cursor*& shape = entry->second;
  if (!fresh) return shape;
  if (const auto file = asset(picture + ".png"); !picture.empty() && std::filesystem::exists(file)) {
    SDL_Surface* surface = load_picture(file);
    shape = surface ? SDL_CreateColorCursor(surface, 0, 0) : nullptr;
    SDL_FreeSurface(surface);
  }
  if (const auto art = pointer_art(picture); art && !shape) shape = shape_of(*art);
  if (shape || system_cursor == SystemCursor::NONE) return shape;
  const bool up = system_cursor == SystemCursor::UP, question = system_cursor == SystemCursor::QUESTION;
  if (!up && !question)
    return shape = SDL_CreateSystemCursor(system_cursor == SystemCursor::HAND        ? SDL_SYSTEM_CURSOR_HAND
                                          : system_cursor == SystemCursor::FOUR_WAYS ? SDL_SYSTEM_CURSOR_SIZEALL
                                                                                     : SDL_SYSTEM_CURSOR_ARROW);
  // The result isn't checked, so pointer_art must know both names.
  return shape = shape_of(*pointer_art(up ? "up" : "question"));  // these two not every system has
}

bool Window::save_picture(const std::string& file) {
  place_view();
  canvas->spoil();
  draw(Pace::STILL);
  canvas->spoil();  // it is not presented
  int width = 0, height = 0;
  SDL_GetRendererOutputSize(renderer, &width, &height);
  SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormat(0, width, height, 24, SDL_PIXELFORMAT_RGB24);
  // Each step runs only if the one before it worked, and the surface is freed either way, as SDL
  // accepts a null there.
  const bool saved =
      surface && SDL_RenderReadPixels(renderer, nullptr, SDL_PIXELFORMAT_RGB24, surface->pixels, surface->pitch) == 0 &&
      IMG_SavePNG(surface, file.c_str()) == 0;
  SDL_FreeSurface(surface);
  return saved;
}

}  // namespace

namespace {

std::string open(bool hidden) {
  auto window = std::make_unique<Window>();
  // A window that fails to open is destroyed here, and the_window and `devices` stay as they were.
  if (const std::string trouble = window->open(hidden); !trouble.empty())
    return "The game can't open its window: " + trouble;
  the_window = std::move(window);
  devices = the_window.get();
  // At the program's end this goes before all that is static, which the painters may be using.
  thread_local const std::shared_ptr<void> at_the_end(nullptr, [](void*) { close_window(); });
  return "";
}

}  // namespace

bool is_display_wide() {
  SDL_DisplayMode screen{};
  SDL_GetDesktopDisplayMode(0, &screen);
  // The one percent lets 16:9 through, which is a hair narrower than 1366 x 768: 1920 x 1080
  // compares 1474560 with 1460527 and is wide. 1680 x 1050 is not.
  return screen.w * VIEW_HEIGHT > 0.99 * screen.h * WIDE_VIEW_WIDTH;
}

std::string open_window() { return open(false); }
std::string open_hidden_window() { return open(true); }

// `devices` is turned away first so that it never points to a destroyed window, and SDL stops last
// because the window's parts belong to it. A second call does nothing.
void close_window() {
  if (!the_window) return;
  devices = &NO_DEVICES;
  the_window.reset();
  SDL_Quit();
}

std::string take_picture(const std::string& file) {
  if (!the_window) {
    // Opening installs the window as `devices`, so the earlier ones are put back. The hidden
    // window stays open for the next picture, and its width and gamma are set anew below each
    // time.
    Devices* const others = devices;
    if (const std::string trouble = open_hidden_window(); !trouble.empty()) return trouble;
    devices = others;
  }
  the_window->set_wide_screen(device::wide_screen());
  the_window->set_gamma(device::gamma());
  return the_window->save_picture(file) ? "" : "no picture can be written to " + file;
}

// Ends when play_frame gives no value; a frame of 0 seconds is still a value.
void play_in_window() {
  while (play_frame()) continue;
}

std::optional<double> play_frame() {
  if (!the_window->show(true) || closed()) return {};
  const double begun = seconds();
  // Stopping at half a tick keeps a rounding remainder from running one tick too many. A tick may
  // end the game, hence the question before each.
  for (double left = the_window->time_to_play(); left > TICK / 2 && !closed(); left -= TICK) tick();
  return the_window->last_frame_took() + seconds() - begun;
}

// The parameter hides the function seconds() in here. Time that is due beyond what was asked for
// is dropped, not kept for the next call.
double watch(double seconds) {
  if (!the_window->show(false)) return skip(seconds);
  const double passing = std::min(seconds, the_window->time_to_play());
  for (double left = passing; left > TICK / 2 && !closed(); left -= TICK) tick();
  return passing;
}

}  // namespace host
