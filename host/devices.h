#pragma once  // What a screen, a loudspeaker and a desktop do for the game, told by the platform.
//
// The platform keeps every setting and counts the time of every sound itself, so that the game runs the same with and
// without a window. Without one these answers hold as they stand here.
#include <string>

#include "platform/input.h"
#include "platform/scene.h"
#include "platform/sound.h"

namespace host {

struct Devices {
  virtual ~Devices() = default;

  virtual bool has_sound() { return true; }
  virtual void play_sound(int /*number*/, sound::Channel, const std::string& /*path*/, bool /*loop*/,
                          double /*fade_in*/) {}
  virtual void stop_sound(int /*number*/, double /*fade_out*/) {}
  virtual void pause_sound(int /*number*/, bool) {}
  virtual void set_volume(sound::Channel, double) {}

  virtual void show_cursor(const std::string& /*picture*/, input::SystemCursor) {}  // the latter where there is none

  virtual double frame_rate() { return 60; }
  virtual bool set_full_screen(bool) { return true; }  // false: it can't
  virtual bool set_wide_screen(bool) { return true; }
  virtual void set_gamma(double) {}
  virtual void release_graphics(const std::string& /*object*/) {}
  virtual void purge_resources() {}
  virtual bool save_picture(const std::string& /*file*/) { return false; }  // of what is on view, as PNG

  virtual bool open_page(const std::string& /*address*/) { return true; }
};

inline Devices NO_DEVICES;
inline Devices* devices = &NO_DEVICES;  // a window puts itself here while it is open

}  // namespace host
