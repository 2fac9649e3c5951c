/*
 * Computes sounds from sine waves and noise, as functions of the time in seconds. tone_of takes
 * the last part of a path and picks, from the table of its channel, the first rule with a word
 * that occurs in it; the rule gives the function and the length. Small functions shape single
 * notes and noises, and the effects, places and music combine them. The function in the returned
 * Tone adds looping and fades around the result.
 */
#include "host/stand_ins/tones.h"

#include <algorithm>
#include <cmath>
#include <span>
#include <string_view>

#include "host/sound.h"
#include "host/window/image.h"

namespace host {

namespace {

// ---- What sounds are made of

double wave(double frequency, double t) { return std::sin(2 * M_PI * frequency * t); }
// Silent before 0, so a later note is simply written as t minus its delay. It rises within 1/400
// of a second, as a sudden start would crack, and then falls to about 37 percent in the given
// seconds.
double struck(double t, double seconds) { return t < 0 ? 0 : std::exp(-t / seconds) * std::min(1.0, t * 400); }
// The upper two waves are no whole multiples of the lowest, which makes it sound like metal, and a
// shorter struck of their own lets them die away first.
double bell_note(double frequency, double t) {
  return struck(t, 0.5) * (wave(frequency, t) + 0.4 * wave(2.76 * frequency, t) * struck(t, 0.12) +
                           0.2 * wave(5.4 * frequency, t) * struck(t, 0.05));
}
// Counted from 440 Hz: 12 gives 880 and -12 gives 220.
double semitones(int up) { return 440 * std::pow(2, up / 12.0); }

double soft_note(double frequency, double t) {
  return struck(t, 0.22) * (wave(frequency, t) + 0.25 * wave(2 * frequency, t));
}
double rush(double pitch, double t) { return noise(t * pitch, 0.5) - 0.5; }  // noise, up to about that pitch
// Zero at both ends and 1 halfway: over 3 seconds it is 0.5 at 0.75, and silent from 3 on.
double arch(double t, double seconds) { return std::pow(std::sin(clamp01(t / seconds) * M_PI), 2.0); }
double chord(std::initializer_list<int> notes, double t) {
  double sum = 0;
  for (const int note : notes) sum += wave(semitones(note), t) + 0.5 * wave(semitones(note) * 2.005, t);
  // Dividing by the count keeps a chord of four notes about as loud as one of three.
  return sum / double(notes.size());
}
// How long ago something last happened that does so in some of the periods, at a moment of its own.
double since_last(double t, double period, double likely) {
  // The moment lies in the first half of the period, before 0.85 if that is 1.7, so the sound has
  // the other half to fade in. Until then the result is negative, and -1 stands for a period
  // without one; struck turns both into silence.
  const int turn = int(t / period);
  return chance(turn, 1) < likely ? t - (turn + 0.5 * chance(turn, 2)) * period : -1;
}

// ---- Effects. The number is that at the end of the name, or else one that stands for the name.

double click(double t, int) { return 0.25 * struck(t, 0.012) * (wave(1900, t) + 0.6 * wave(640, t)); }
double knock(double t, int) {
  // The frequency is multiplied by t again inside wave, so the pitch falls by 600 Hz a second and
  // not by 300: it starts at 170 and has come down to 140 after 0.05 seconds.
  return 0.4 * (struck(t, 0.05) * wave(170 - 300 * t, t) + struck(t, 0.014) * wave(820, t) * 0.5);
}
double chime(double t, int) {
  return 0.13 * (bell_note(semitones(12), t) + bell_note(semitones(19), t - 0.07) + bell_note(semitones(24), t - 0.14));
}
double triumph(double t, int) {
  return 0.1 * (bell_note(semitones(3), t) + bell_note(semitones(7), t - 0.14) + bell_note(semitones(10), t - 0.28) +
                bell_note(semitones(15), t - 0.42) + bell_note(semitones(19), t - 0.42));
}
double refusal(double t, int) {
  return 0.18 * (struck(t, 0.09) * wave(196, t) + struck(t - 0.11, 0.13) * wave(147, t));
}
double rustle(double t, int) {
  return 0.3 * std::pow(std::sin(std::min(1.0, t * 4) * M_PI), 2.0) * (noise(t * 9000, 0.5) - 0.5);
}
double latch(double t, int) {
  return 0.2 * (struck(t, 0.03) * wave(2300, t) + struck(t - 0.09, 0.06) * (wave(1150, t) + wave(310, t)));
}
double magic(double t, int) {
  double sum = 0;
  // The product comes before the remainder, so the notes are 15, 20, 25, 30, 18 and 23: four steps
  // up, then a fall back, each 0.06 seconds after the last.
  for (int i = 0; i < 6; ++i) sum += bell_note(semitones(15 + 5 * i % 17), t - 0.06 * i);
  return 0.06 * sum;
}

double rattle(double t, int) {  // something is tried, and holds
  return 0.4 * (knock(t, 0) + 0.7 * knock(t - 0.13, 0)) + 0.07 * soft_note(semitones(-7), t - 0.26);
}
double success(double t, int number) {
  constexpr int KEYS[] = {3, 5, 7, 8, 10};
  const int key = KEYS[number % 5];
  return 0.3 * latch(t, 0) + 0.12 * (soft_note(semitones(key), t - 0.1) + bell_note(semitones(key + 7), t - 0.24));
}
double notice(double t, int) { return 0.4 * rustle(t, 0) + 0.08 * soft_note(semitones(5), t - 0.15); }
double swell(double t, int) { return 0.17 * arch(t, 3) * (chord({-19, -12, -3, 2}, t) + 0.4 * rush(700, t)); }
double dread(double t, int) { return 0.2 * arch(t, 3) * (chord({-29, -23, -17, -16}, t) + 0.8 * rush(260, t)); }
double opening(double t, int) { return 0.13 * arch(t, 0.9) * (chord({-2, 5, 10}, t) + rush(1800, t)); }
double slide(double t, int) { return 0.25 * arch(t, 0.3) * rush(900, t) + 0.5 * click(t - 0.28, 0); }
double hiss(double t, int) { return 0.13 * rush(11000, t) * (0.8 + 0.2 * wave(0.7, t)); }
double rumble(double t, int) { return 0.7 * (rush(90, t) + 0.3 * rush(310, t)) * noise(t * 0.8, 3.5); }
// Four steps take 1.92 seconds, so a loop of the 1.9 in the table comes round almost in time.
double steps(double t, int) { return 0.45 * knock(repeat(t, 0.48), 0); }
double ticks(double t, int) { return 0.5 * click(repeat(t, 0.5), 0); }
double ring(double t, int) { return 0.16 * bell_note(semitones(19), t); }
double note(double t, int number) {
  constexpr int SCALE[] = {0, 2, 4, 5, 7, 9, 11};
  // Number 1 gives step 0 and -9 semitones, about 262 Hz; 8 gives step 7 and the same note an
  // octave higher; 15 begins again at the lowest.
  const int step = (number + 13) % 14;  // 1 is the lowest of two octaves
  return 0.25 * soft_note(semitones(SCALE[step % 7] + 12 * (step / 7) - 9), t);
}

// ---- What is heard of a place

double hum(double t, int) {
  return 0.07 * rush(170, t) + 0.012 * wave(55, t) + 0.007 * wave(110, t) * noise(t / 3, 1.5) +
         0.03 * click(repeat(t, 1), 0);
}
double wind(double t, int) {
  const double gust = noise(t / 2.5, 2.5);
  // The high part grows with the square of the gust, so it is heard mainly in strong ones: at 0.5
  // it has a weight of 0.0125 against 0.11 for the low part, at 1 it has 0.05 against 0.17.
  return (0.05 + 0.12 * gust) * rush(420, t) + 0.05 * gust * gust * rush(1500, t);
}
double drips(double t, int) {
  // The pitch is drawn by the same period of 1.7 as the drop; with another one it could jump while
  // a drop still sounds.
  const double drop = since_last(t, 1.7, 0.6), pitch = 900 + 700 * chance(int(t / 1.7), 3);
  return 0.1 * rush(120, t) + 0.035 * (struck(drop, 0.04) + 0.3 * struck(drop - 0.22, 0.07)) * wave(pitch, drop);
}
double water(double t, int) { return 0.1 * rush(900, t) + 0.07 * rush(4200, t) * (0.6 + 0.4 * noise(t * 6, 4.5)); }
double fire(double t, int) {
  return 0.1 * rush(230, t) + 0.2 * struck(since_last(t, 0.13, 0.35), 0.005) * rush(7000, t);
}
double drone(double t, int) {
  return 0.035 * chord({-24, -17, -10}, t) * (0.5 + noise(t / 3, 5.5)) + 0.04 * rush(500, t);
}

// Music: slow, soft chords, now and then a bell; each path has its own.
double music(double t, int seed) {
  constexpr int CHORDS[][3] = {{-24, -17, -9},  {-28, -21, -12}, {-31, -24, -16},
                               {-26, -19, -10}, {-29, -20, -12}, {-22, -17, -14}};
  constexpr double BAR = 6;
  double sum = 0;
  // The bar before is still fading, so two are summed. At 13 seconds these are bar 2, which is 1
  // second old and rising, and bar 1, which is 7 seconds old and falls until 12.
  for (int bar = std::max(0, int(t / BAR) - 1); bar <= int(t / BAR); ++bar) {
    const double since = t - bar * BAR, swell = smooth(0, 2.5, since) * smooth(2 * BAR, BAR, since);
    for (const int note : CHORDS[int(chance(bar, 0, seed) * 6)])
      sum += swell * (wave(semitones(note), t) + 0.3 * wave(semitones(note + 12) * 1.003, t)) * 0.035;
    // A bar has four places for a bell, 1.5 seconds apart. The chord is drawn by the same chance
    // as above, so the bells play its own notes, two octaves up, the fourth place taking the first
    // note again.
    for (int beat = 0; beat < 4; ++beat)
      if (chance(bar, beat + 1, seed) < 0.4)
        sum +=
            0.022 * bell_note(semitones(CHORDS[int(chance(bar, 0, seed) * 6)][beat % 3] + 24), since - beat * BAR / 4);
  }
  return sum;
}

// ---- Which one a name asks for

struct Rule {
  const char* kind;
  double (*tone)(double t, int number);
  double seconds;
  // Any of these in the name. A _ is the start or the end of a word, so "_win_" is not found in a window.
  std::string_view words;
};

// The first that fits holds, and the last always does. So what happens comes before the thing that it happens to.
// clang-format off
constexpr Rule EFFECTS[] = {
  {"rattle",  rattle,  1.2, "_qz_"},
  {"success", success, 2,   "_use_ _using_ _right_ _glueing_ _next_"},
  {"triumph", triumph, 2.5, "_win_ achiev"},
  {"dread",   dread,   3,   "angry scary scare _fail_ eclipse _light_out _dead_"},
  {"swell",   swell,   3,   "_see_ intro outro flashback _young_ghost"},
  {"refusal", refusal, 0.8, "_wrong_ _failure_"},
  {"notice",  notice,  1.2, "task _que_"},
  {"opening", opening, 0.9, "_opn_ _start_"},
  {"magic",   magic,   2,   "hint morph magic amulet teleport _change_ _skip_ nextpicture _light_"},
  {"chime",   chime,   2,   "_get_ _take_ _pickup_ _ho_sfx collect _part_"},
  {"note",    note,    1.2, "_note_"},
  {"hiss",    hiss,    1.5, "steam smoke spreading"},
  {"rumble",  rumble,  3,   "thunder"},
  {"steps",   steps,   1.9, "footsteps _loop_walk_ _james_walk_"},
  {"ring",    ring,    2,   "_bell_ _ring_"},
  {"ticks",   ticks,   1,   "timer"},
  {"rustle",  rustle,  0.3, "paper page map_ letter photo diary book picture pillow plants _write_"},
  {"latch",   latch,   0.6, "open _lock_ unlock latch _on_"},
  {"slide",   slide,   0.4, "_mov _rotat _plate_ graving"},
  {"click",   click,   0.1, "_clk_ click menu _enter_"},
  {"knock",   knock,   0.3, ""}};
constexpr Rule PLACES[] = {
  {"water", water, 90, "water"},
  {"fire",  fire,  90, "fire"},
  {"drips", drips, 90, "cellar basement catacomb crypt stones"},
  {"wind",  wind,  90, "grounds roof forest labyrinth neighborhood vicinity road hopscotch moonlight mainmenu"},
  {"drone", drone, 90, "worlds strange chapel voices _ho_ trap"},
  {"hum",   hum,   90, ""}};
constexpr Rule PIECES[] = {
  {"dread", dread, 3,  "scary"},
  {"swell", swell, 3,  "mystery"},
  {"music", music, MUSIC_SECONDS, ""}};
// clang-format on

bool fits(std::string_view words, const std::string& name) {
  // The words are parted by single spaces and may match anywhere in the name. An empty list skips
  // the loop and fits whatever is asked.
  for (size_t from = 0, to; from < words.size(); from = to + 1) {
    to = std::min(words.find(' ', from), words.size());
    if (name.find(words.substr(from, to - from)) != name.npos) return true;
  }
  return words.empty();
}

int number_of(const std::string& name) {
  // A name of digits alone works too, since npos + 1 is 0.
  const size_t digits = name.find_last_not_of("0123456789") + 1;
  // Four digits at most are read, so that stoi can't overflow: "note_07" gives 7, and "1234567"
  // gives 1234.
  if (digits < name.size()) return std::stoi(name.substr(digits, 4));
  int sum = 0;
  // The same name gives the same number in each run, and the remainder keeps the sum small: "ab"
  // gives 97 * 31 + 98 = 3105.
  for (const unsigned char letter : name) sum = (sum * 31 + letter) % 9973;
  return sum;
}

std::span<const Rule> rules_of(sound::Channel channel) {
  if (channel == sound::Channel::AMBIENCE) return PLACES;
  if (channel == sound::Channel::MUSIC) return PIECES;
  return EFFECTS;
}

}  // namespace

Tone tone_of(const std::string& path, sound::Channel channel, bool loop) {
  if (channel == sound::Channel::VOICE) return {};
  const std::string name = path.substr(path.rfind('/') + 1), words = "_" + name + "_";
  // The result is used without a check, so each table must end with a rule without words. As an
  // effect, "sfx/door_open_2" becomes "_door_open_2_" and gets as far as latch, which has "open".
  // A path without a slash is taken whole.
  const Rule& rule = *std::ranges::find_if(rules_of(channel), [&](const Rule& r) { return fits(r.words, words); });
  // What is struck begins again in a loop; what lasts just goes on.
  const bool lasts = channel != sound::Channel::EFFECTS || rule.tone == hiss || rule.tone == rumble;
  // The rule is held by reference, which lasts because the tables are constants that live as long
  // as the program. The number is worked out once, here, and not for each moment of the sound.
  return {rule.kind, rule.seconds, [&rule, loop, lasts, number = number_of(name)](double t) {
            if (loop && lasts) return rule.tone(t, number) * smooth(0, 0.05, t);
            // The fade at the end takes the last 15 percent, for a chime of 2 seconds from 1.7 on,
            // so each round of a loop begins from silence. The branch above leaves it out, as a
            // lasting sound runs on past its seconds.
            if (loop) t = repeat(t, rule.seconds);
            return rule.tone(t, number) * (lasts ? smooth(0, 0.05, t) : 1) *
                   smooth(rule.seconds, rule.seconds * 0.85, t);
          }};
}

}  // namespace host
