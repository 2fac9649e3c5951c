#pragma once  // Stand-in art: what an object looks like while no picture file lies under its path.
//
// An object's `icon` is one emoji or several, or a few letters; its `look` says what it lies on and how it behaves.
// Both fill the object's `size`. A picture file (png, jpg, webp) at the path `picture` takes the place of both. For
// pictures that the game itself changes, assets/pictures.xml gives icon and look by their path, in which a * stands for
// anything.
//
//   ---- Backdrops, for what fills a screen; on a node without a size they fill the widest view
//   room:COLOUR            a room with wallpaper and panelling; "oak" has boarded walls
//   attic  stage  chapel   under a sloping roof; with a curtained stage; with coloured windows
//   cellar  vault          of stone, under a flat and under a round ceiling
//   street  garden  forest  roof  night  otherworld      outside; the last is a place between the worlds
//   hotel                  the whole of it by night, with lights in its windows
//     + tiles  stone       a floor of marble tiles or of stone instead of boards
//     + cold  dim          moonlight instead of a lamp; hardly any light. Outside, too
//     + dark               with its lamp out
//     + heap:SEED          full of hidden objects, others for each number: the icon's emoji, or any
//   close:COLOUR           a wall from near by, for a close-up: oak boards, stone blocks, a moss lawn, iron, ink
//   movie                  a film on which the icons slowly come nearer
//   ---- For the interface and for puzzles; a colour may follow: "button:purple"
//   panel  button  slot  caption  plaque  paper  map  book  cloth  glass
//   frame                  a picture frame; what lies inside shows through
//   bar  filling           the groove of a slider or of a progress bar, and what fills it
//   disc  tile  ring  rod  tick  left  right  up  down   a knob or token, a stone of a game, ..., arrows
//   glow  halo  star       light over a whole thing, around a flame, and a sparkle: added to what lies below
//   dust                   a heap of it
//   black  shade  plain    all black, half dark, one colour
//   chisel  pliers  hexkey  ripper  stick  spring  pipe  lever  spinner  toggle  hairpin  clay  tube  table
//                          things that no emoji shows
//   ---- For an icon, also after any of the above
//   stands  hangs  flat    with a shadow on the floor, on the wall, or with none; by itself it looks where it is
//   sways  floats  bounces  shakes  spins  pulses  flickers  talks   moves; an animation only while it plays
//   fills                  an animation of which is seen, from below, as much as has passed of its clip
//   leaves                 an animation that goes off to the left and fades away
//   nears                  a film that slowly comes towards the viewer
//   before  during  after  seen only until the animation that it is, or that it hangs in, plays; while; after that
//   touched                seen only while the pointer is on what it hangs in
//   nothing                can't be seen
//
// Colours: plum wine red rose oak sand gold moss green teal blue slate ink purple bone stone iron black.
//
// Without icon and look, a close-up (zz_) is a wall, a sparkle (gfx_) a sparkle, a grid (grd_) a panel, whatever ends
// in _focus a soft glow, a button (btn_) a button. A gate (gzz_, grm_, gho_, gmg_) glows under the pointer. Anything
// else is not drawn.
#include <optional>
#include <string>

#include "host/window/image.h"

namespace host {

enum class Setting { FRONT, ROOM, SCENE };  // where an object is: in the interface, a location, a close-up or game

enum class Shadow { NONE, THROWN, STANDING };
enum Stage { BEFORE = 1, DURING = 2, AFTER = 4 };  // of a clip

struct Art {
  std::string look = {}, icon = {}, drawing = {}, file = {};  // a picture's file has none of the others
  scene::Rect area = {};                                      // what it fills, in the object's own terms
  Shadow shadow = Shadow::NONE;
  int dark = 0;                // how far from the light it stands, 0 to 4
  bool light = false;          // is added to what lies below
  bool shines = false;         // a candle, a lamp, a star
  bool under_pointer = false;  // is only seen while it, or what it hangs in, is touched
  std::string motion = {};
  int stages = 0;                   // of the clip, in which it is seen; 0: always
  std::array<double, 4> cuts = {};  // of a grid's picture file: its inner columns and rows
  double margin() const;            // around the area, for the shadow
  std::string key() const;          // the same for what looks the same
};

// Nothing: there is nothing to see.
std::optional<Art> art_of(const Object&, Setting, const Transform& to_scene);
bool known_look(const std::string&);  // whether each of its words is in the table
// With its margin, in so many pixels for each unit.
Image paint(const Art&, double across, double down);

}  // namespace host
