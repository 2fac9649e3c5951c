#pragma once  // The review: the level stands still, marks with notes are put on it, and a picture of it all is saved.

namespace cheater {

void InitReviewMode();
bool IsReviewing();
void ReviewKey(int key);  // begins or ends it, or changes the size of the mark that is dragged; any other does nothing

}  // namespace cheater
