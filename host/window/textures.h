#pragma once  // Pictures on their way to the screen. Each is painted once and kept while there is room; while it rests,
              // in just the pixels that it needs. Until it is ready, another size of it is shown, what was there
              // before, or a coarse sketch.
#include <list>
#include <string>
#include <unordered_map>
#include <unordered_set>
#include <vector>

#include "host/window/canvas.h"
#include "host/window/studio.h"

namespace host {

// Something that a frame shows.
struct Sight {
  size_t whose;      // the same from frame to frame, which tells whether it rests; 0: it never does
  size_t screen;     // on which it lies
  std::string key;   // the same for what looks the same
  scene::Rect area;  // what the picture covers ...
  Transform place;   // ... and how that reaches the window's pixels
  SDL_Rect clip;
  scene::Colour tint;
  double opacity;
  bool light;                                              // added to what lies below
  std::function<Image(double across, double down)> paint;  // in so many pixels a unit, on another thread
  Whole whole = {};
};

enum class Pace {
  PLAY,      // a frame waits only a moment for its pictures
  RESIZING,  // those that there are will do, stretched
  STILL      // it waits until all are perfect
};

class Textures {
 public:
  explicit Textures(SDL_Renderer* r) : renderer(r) {}

  // `natural`: the pixels for a unit of the scene; as large are moving things made.
  std::vector<Stroke> strokes(const std::vector<Sight>&, double natural, Pace);
  void prepare(const std::vector<Sight>&);        // that a later frame may show
  bool complete() const { return lacking == 0; }  // the last frame had each picture, and none as a sketch
  void clear();
  void clear_unused();  // all but those of the last frame

 private:
  struct Form {
    int width, height;
    double angle = 0;
    bool mirrored = false;
    bool operator==(const Form&) const = default;
    bool upright() const { return angle == 0 && !mirrored; }
  };
  struct Version {
    Form form;
    bool sketch = false;
    std::shared_ptr<Studio::Order> order = {};  // until it is painted
    std::shared_ptr<Texture> texture = {};      // from then on
    long used = 0;                              // the frame
  };
  using Versions = std::list<Version>;
  struct Rest {
    Form form;
    long since = 0, seen = -2;
  };
  struct Need {
    const Sight* sight;
    Form form;
    Version *wanted, *sketch;
  };
  struct Shown {
    size_t whose, screen, look;
    bool painted;  // or there is nothing but a sketch, if that
    Stroke stroke;
  };

  static Form form_of(const Sight&);
  static Version* nearest(Versions&, const Form&);
  bool rests(const Sight&, const Form&);
  Version& version(const Sight&, const Form&, Studio::Haste);
  Need need(const Sight&, const Form&, Pace);
  bool fetch(Version&);
  const Version* best_for(const Need&);
  const Shown* before(size_t whose) const;
  std::vector<Shown> with_what_they_replace(const std::vector<Shown>& wanted) const;
  void make_room();

  SDL_Renderer* renderer;
  std::unordered_map<std::string, Versions> pictures;
  std::unordered_map<size_t, Rest> resting;
  std::vector<Shown> shown;  // by the last frame
  double natural = 1;
  long frame = 0;
  int lacking = 0;
  Studio studio;
};

}  // namespace host
