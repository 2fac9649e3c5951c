#pragma once  // The strategy guide: a book that tells how the story goes on. It opens where the player has left it.
#include <string>
#include <vector>

#include "platform/scene.h"

namespace int_strategy_guide {

inline constexpr int CONTENTS = -1, EMPTY = 0;  // pages beside those that count from 1 on

struct Entry {  // of the contents
  std::string text;
  int page = EMPTY;
};
struct Page {
  std::string header, text;  // of its chapter; its items stand between "&nl&"
  std::vector<std::string> pictures;
};

void Init();
void Show(int page);
void Hide();

}  // namespace int_strategy_guide

namespace int_strategy_guide_impl {

void Init(void (*turn)(int page));  // what a press on the contents does
void ShowAnim();
void HideAnim(scene::Handler end);
void SetTitle(const std::string& title, const std::string& count);
void FillContents(const std::vector<int_strategy_guide::Entry>&);
void FillPage(const int_strategy_guide::Page&);
// The kinds of pages: toc, page, empty
void PageShowAnim(const std::string& kind);
void PageHideAnim(const std::string& kind, scene::Handler end);

}  // namespace int_strategy_guide_impl
