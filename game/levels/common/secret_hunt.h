// The rules of the secret room. Each thing that is sought stands there as something else, its twin, and shows itself
// only for moments. Six stages ask for one kind each, in all four rooms.
#pragma once
#include <string>

#include "shared/this_game.h"

namespace common_impl {

void SecretroomhAddObj(const std::string& room, const std::string& task, int count);  // binds their presses
void DefaultMorphItemSecret();                                                        // all look like their twins

void MorphingSecretLoad();  // the first stage that isn't done is the present one, and what has been found is gone
void StartLastStage();      // leaves one to find, unless that has been done
void StartMorhpTask();      // announces the stage, or goes on with it in the room on view
void ChangeStage();         // after its last find
void ResumeSecretClock();   // unless something keeps the player from hunting
void SecretHintUsed();      // there is a medal for doing without

void SetDoneSecretMorph(const std::string& room, const std::string& task, int number);
std::string SecretObject(const std::string& room, const std::string& task, int number);  // its twin ends in _morph

// Leaves one of the last stage's things to find. The others are set aside, each by a call of the given operation.
void LeaveOneToFind(void (*set_aside)(const std::string& room, const std::string& task, int number));

void EndSecretRun(bool zeros);  // with the box that tells its time and the best one

}  // namespace common_impl
