#pragma once  // The story's records, and the small rules that have no file of their own.
#include <array>
#include <functional>
#include <string>
#include <vector>

#include "platform/scene.h"
#include "shared/modules.h"
#include "shared/this_game.h"

namespace common_impl {

// ---- Steps of the story, in the progress that is played

ElementRecord& Record(const std::string& element);  // made where there is none
void SetEventDone(const std::string& element);
bool IsEventDone(const std::string& element);
// For the developers' panels: an element that they complete takes effect through its subscribers.
constexpr bool IsSubscribersIncluded() { return true; }
void SetEventStart(const std::string& element);
bool IsEventStart(const std::string& element);

// ---- Helps that the game mode gives or withholds

std::string Sparkle(bool CustomMode::*help);  // its picture, "" where the mode does without

// ---- What the player does

void GetItem();                                                        // the sound of a pick-up
bool ApplyObj(const std::string& dragged, const std::string& target);  // dropped there, and nothing lies over it
int Another(int last, int count);  // a random one from 1 on, never the same twice in a row

// ---- Names

std::vector<std::string> Parser(const std::string& name);  // what stands between its underscores

// ---- Screens

// Sets the picture of all gfx_ objects below the parents; what they are is found out once for each key.
void TurnChildGfx(const std::vector<std::string>& parents, const std::string& key, const std::string& picture);
void ShowHud(bool);  // all that lies around the view, and the item strip
void ExitRmWithoutInterface();
void AnimateAmbientLight(const std::string& object);  // it flickers without end

// ---- No chapter uses these

void ItemFly(const std::string& object, std::function<void()> end = {});  // pops in at its place
std::string Expose(const std::vector<std::string>& parts);                // of a name, which Parser has taken apart

// These write the save table, and tell a module `interface` that draws portraits or a skull, where there is one.
void SetPortrait(const std::array<bool, 3>& available);  // whom the player can be; the third wears gloves
void SetCurrentPortrait(int number);                     // from 1 on
void SkullShow();
void SkullHide();

}  // namespace common_impl
