/*
 * Reads a book of chapters from a file and turns its pages. Show reads the book once, brings up
 * the window and goes to a page through turn_to, as do the buttons and a press on the contents.
 * turn_to stores the page number, lets the old page fade out and has fill put the new one in its
 * place. fill takes the number from the state, and also writes it to the game data.
 */
#include "shared/interface/int_strategy_guide.h"

#include <algorithm>
#include <optional>

#include "platform/texts.h"
#include "shared/interface/widget.h"
#include "shared/overlay.h"
#include "shared/per_level.h"
#include "shared/save.h"
#include "shared/this_game.h"

namespace int_strategy_guide {

namespace {

constexpr char FOLDER[] = "assets/interface/resources/strategy_guide";

struct Guide {
  std::string title = {};  // of the contents
  std::vector<Entry> contents = {};
  std::vector<Page> pages = {};  // of all chapters
};

struct State {
  std::optional<Guide> guide;  // read when it is first opened
  int page = CONTENTS;
  std::string kind;  // of the page on view; "" when there is none yet
};
PerLevel<State> state;

Value read_file() {
  // Tries the file for the language in use, then the English one, then the one without an ending.
  // The first that can be read is taken whole.
  for (const auto& ending : {"_" + port::IosLang(), std::string("_en"), std::string()})
    if (const auto file = texts::read_guide(FOLDER + ("/guide" + ending))) return *file;
  return {};
}

Guide read_guide() {
  const Value file = read_file();
  Guide guide = {.title = file["toc"]["header"].text()};
  for (const Value& entry : file["toc"]["chapters"].list()) guide.contents.push_back({entry.text()});
  for (const Value& chapter : file["chapters"].list()) {
    const std::string header = chapter["header"].text();
    const auto entry =
        std::find_if(guide.contents.begin(), guide.contents.end(), [&](const Entry& e) { return e.text == header; });
    // A chapter is tied to its entry by the same header text; an entry without a chapter stays at
    // EMPTY. Pages count from 1 through all chapters, so after a first chapter of 4 pages the
    // second starts at 5.
    if (entry != guide.contents.end()) entry->page = int(guide.pages.size()) + 1;
    for (const Value& page : chapter["pages"].list()) {
      std::vector<std::string> pictures;
      for (const Value& image : page["images"].list()) {
        const std::string file_name = image["src"].text();
        // Cuts off the file's ending. A name without a dot stays whole, as rfind then gives npos.
        pictures.push_back(FOLDER + ("/screens/" + file_name.substr(0, file_name.rfind('.'))));
      }
      guide.pages.push_back({header, page["text"].text(), pictures});
    }
  }
  return guide;
}

// Needs the guide to have been read, which Show does before it turns to a page.
int last_page() { return int(state->guide->pages.size()); }

void fill() {
  const int page = state->page;
  state->kind = page == CONTENTS ? "toc" : page == EMPTY ? "empty" : "page";
  game_data.strategy_guide_page = page;
  const std::string title = page == CONTENTS ? state->guide->title
                            : page == EMPTY  ? ""
                                             : state->guide->pages[page - 1].header;
  // The contents count as the first place.
  const std::string count = page == CONTENTS ? "" : std::to_string(page + 1) + "/" + std::to_string(last_page() + 1);
  // With 10 pages in the book, page 3 is shown as 4/11.
  int_strategy_guide_impl::SetTitle(title, count);
  if (page == CONTENTS)
    int_strategy_guide_impl::FillContents(state->guide->contents);
  else if (page != EMPTY)
    int_strategy_guide_impl::FillPage(state->guide->pages[page - 1]);
  int_strategy_guide_impl::PageShowAnim(state->kind);
}

// A page behind the last one changes nothing on view. Of several in a row the last one comes up.
void turn_to(int page) {
  state->page = page;
  // The number is kept even so, and the buttons go on from it: next leads to the contents, back to
  // the last page.
  if (page > last_page()) return;
  if (state->kind.empty())
    fill();
  else
    int_strategy_guide_impl::PageHideAnim(state->kind, fill);
}

void turn_on() {
  // The contents are -1, so they are raised to 0 first: the step then lands on page 1 and not on
  // EMPTY.
  turn_to(state->page == EMPTY || state->page >= last_page() ? CONTENTS : std::max(state->page, 0) + 1);
}
void turn_back() { turn_to(state->page == CONTENTS ? last_page() : state->page <= 1 ? CONTENTS : state->page - 1); }

}  // namespace

void Init() {
  int_strategy_guide_impl::Init(turn_to);
  interface::BindButton("btn_int_strategy_guide_button_close", Hide);
  interface::BindButton("btn_int_strategy_guide_button_toc", [] { turn_to(CONTENTS); });
  interface::BindButton("btn_int_strategy_guide_button_next", turn_on);
  interface::BindButton("btn_int_strategy_guide_button_prev", turn_back);
}

void Show(int page) {
  overlay::Come(overlay::GUIDE, {Hide});
  // Makes turn_to fill the page at once, as there is no old one to fade out.
  state->kind = "";
  if (!state->guide) state->guide = read_guide();
  int_strategy_guide_impl::ShowAnim();
  turn_to(std::clamp(page, CONTENTS, last_page() + 1));
}

void Hide() { int_strategy_guide_impl::HideAnim(overlay::Leave(overlay::GUIDE)); }

}  // namespace int_strategy_guide
