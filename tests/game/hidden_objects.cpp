// Which objects a hint in a hidden-object scene points at.
#include <set>

#include "host/story/hand.h"
#include "platform/messages.h"
#include "shared/interface/int_inventory.h"
#include "shared/interface/int_itempanel.h"
#include "shared/interface/int_taskpanel.h"
#include "shared/interface/mod_interface.h"
#include "tests/platform/scene_fixture.h"

namespace {

// Checks the task list, the item panel and the hints of hidden-object scenes on a small scene of
// four objects, without a chapter. SetUp builds the interface over that scene and listens for the
// hint message, collecting the objects it names in pointed_at. Tests then show a list of tasks,
// act on it and look at positions, depths and objects after waiting for the movements to end.
struct HiddenObjects : Scene {
  std::set<std::string> pointed_at;  // by any of many hints
  int subscription = 0;

  void SetUp() override {
    Scene::SetUp();
    interface::Init();
    interface::WidgetsAdd(&interface::WidgetRow::story);
    // "a" and "b" can be reached. "out" and "hidden" exist but take no input, and the name "gone"
    // used below belongs to no object, so both ways of being out of reach can be tried.
    read("<a parent='level'/><b parent='level'/><out parent='level' off='input'/><hidden parent='level' off='input'/>");
    subscription = messages::subscribe("Command_Effect_ShowHoHint", [this](const Value& v) {
      std::string group;
      // One hint may point at several objects. Their names are joined with a space after each, so
      // a hint at a and b is kept as "a b " and is not confused with two single hints.
      for (const Value& hint : v["hint"].list()) group += hint["obj_name"].text() + " ";
      pointed_at.insert(group);
    });
  }
  void TearDown() override {
    messages::unsubscribe(subscription);
    interface::Destroy();
  }
};

TEST_F(HiddenObjects, MayBringAListOfTheirOwn) {
  read("<obj_test_taskpanel size='100 40' kind='picture'/>");
  interface::TaskPanelShow({{"one"}}, "ho_test");
  wait(1);
  // Hiding the text list lets the scene's own object take presses, and showing it takes that away
  // again. The second round proves that the change can be undone.
  for (const bool own : {true, false}) {
    (own ? int_taskpanel_impl::HideTextPanel : int_taskpanel_impl::ShowTextPanel)("test");
    EXPECT_EQ(host::reach("obj_test_taskpanel").at.has_value(), own);
    EXPECT_EQ(scene::get("obj_int_taskpanel")->visible, !own);
  }
}

TEST_F(HiddenObjects, TheirListSlidesAndTakesFindsAsItsSkinDoes) {
  // Each row is one skin: with or without a header, and the list moved alone or with it. A find
  // asked to be instant is so only without a header; with one, the object stays for a while and is
  // gone three seconds later.
  const struct {
    bool has_header, with_it;
    double shown, hidden;
    bool find_is_instant;  // when it is asked to be
  } CASES[] = {{false, false, 720, 838, true}, {true, false, 714, 888, false}, {true, true, 661, 839, false}};
  for (const auto& c : CASES) {
    SCOPED_TRACE(c.shown);
    // Builds the interface anew, since a header added in one case would still be there in the
    // next, and brings back "a", which the find removed.
    TearDown();
    SetUp();
    if (c.has_header) interface::WidgetAdd("int_taskheader", 8);
    int_taskpanel::Show({{"one", 2}}, c.with_it);
    wait(2);
    EXPECT_EQ(scene::get(int_taskpanel::PANEL)->y, c.shown);
    EXPECT_LT(scene::scene_position("txt_int_taskpanel_task_12").y, 768);
    int_taskpanel::CompleteTask("", "one", "a", true, true);
    EXPECT_EQ(scene::exists("a"), !c.find_is_instant);
    wait(3);
    EXPECT_FALSE(scene::exists("a"));
    int_taskpanel::Hide(c.with_it);
    wait(2);
    EXPECT_EQ(scene::get(int_taskpanel::PANEL)->y, c.hidden);
  }
}

// A marked task looks the same, whether the list begins with it or it is marked later.
TEST_F(HiddenObjects, TasksAreMarkedAndUnmarkedOnTheirLines) {
  const auto look = [] { return host::find("txt_int_taskpanel_task_2")->style.parameters; };
  const auto list = [](bool marked) { interface::TaskPanelShow({{"one"}, {"two", 1, marked}}, "ho_test"); };
  list(true);
  const auto marked = look();
  list(false);
  const auto open = look();
  // Without this difference the comparisons below would prove nothing.
  EXPECT_NE(marked, open);
  // Marks the other task, which must leave the second line as it was.
  interface::TaskPanelTaskMark("test", "one");
  EXPECT_EQ(look(), open);
  interface::TaskPanelTaskMark("test", "two");
  EXPECT_EQ(look(), marked);
  interface::TaskPanelTaskUnmark("test", "two");
  EXPECT_EQ(look(), open);
}

TEST_F(HiddenObjects, UnderTheHeaderEitherPanelComesToTheFrontByOneStep) {
  interface::WidgetAdd("int_taskheader", 8);
  interface::TaskPanelShow({{"one"}}, "ho_test");
  const auto depths = [] { return std::pair(scene::get("int_inventory")->depth, scene::get("int_taskpanel")->depth); };
  // From 10 and 9 with the inventory in front, switching the task panel turns the pair round to 9
  // and 10. The two messages then move one panel each by one step, to 8 and 11.
  for (int i = 0; i < 2; ++i) int_inventory::Switch();
  EXPECT_EQ(depths(), std::pair(10., 9.));
  for (int i = 0; i < 2; ++i) int_taskpanel::Switch();
  EXPECT_EQ(depths(), std::pair(9., 10.));
  messages::send("Command_TaskPanel_IncreaseZ");
  messages::send("Command_Inventory_DecreaseZ");
  EXPECT_EQ(depths(), std::pair(8., 11.));
}

// The scene would be left locked, without its prize.
TEST_F(HiddenObjects, AFindWhoseObjectIsGoneEndsAllTheSame) {
  const int won = messages::subscribe("Event_DialogHo_Show", [this](const Value&) { log += "won "; });
  for (const bool header : {false, true}) {
    if (header) interface::WidgetAdd("int_taskheader", 8);
    int_taskpanel::Show({{"one"}}, header);
    // The object name is empty, so there is nothing to move to the list; the win must still be
    // announced, and once only.
    int_taskpanel::CompleteTask("", "one", "", false, false);
    wait(3);
    // Takes the log and empties it, so that the second round does not see the first one's entry.
    EXPECT_EQ(std::exchange(log, ""), "won ") << header;
  }
  messages::unsubscribe(won);
}

TEST_F(HiddenObjects, TheItemPanelPagesAtEveryPressAndLeavesAloneWhatIsNotInIt) {
  std::vector<std::string> items;
  for (int i = 0; i < 10; ++i) {
    items.push_back("itm_test_" + std::to_string(i));
    read("<" + items.back() + " parent='level' size='60 60'/>");
  }
  int_itempanel::Show(items);
  wait(1);
  // The presses come 0.1 seconds apart and each must count, or the last of the ten items would not
  // come into reach.
  for (int i = 0; i < 3; ++i) {
    host::call(scene::handler("obj_int_itempanel_btn_right", &scene::Change::press));
    wait(0.1);
  }
  wait(1);
  EXPECT_TRUE(host::reach(items.back()).at);
  // "a" is in the scene but not in the panel, so the request must not delete it.
  interface::ItemPanelItemRemove("a");
  EXPECT_TRUE(scene::exists("a"));
}

TEST_F(HiddenObjects, AreHintedAtWhenTheyCanBeFound) {
  using Tasks = std::vector<interface::HoTask>;
  // A task brings groups of objects in order of preference. The first group with something in
  // reach is shown, less what is out of reach: {"out", "gone"} then {"a"} gives "a ", and {"out",
  // "b"} gives "b ".
  struct Case {
    const char* why;
    Tasks tasks;
    std::set<std::string> seen;
  };
  for (const Case& c :
       {Case{"each task has its chance", {{"one", 1, false, {{"a"}}}, {"two", 1, false, {{"b"}}}}, {"a ", "b "}},
        Case{"what is found is left alone", {{"one", 0, false, {{"a"}}}, {"two", 1, false, {{"b"}}}}, {"b "}},
        Case{"what uncovers it comes first", {{"one", 1, true, {{"a", "b"}, {"hidden"}}}}, {"a b "}},
        Case{"then the thing itself", {{"one", 1, false, {{"out", "gone"}, {"a"}}}}, {"a "}},
        Case{"only what is in reach", {{"one", 1, false, {{"out", "b"}}}}, {"b "}},
        Case{"nothing is", {{"one", 1, false, {{"out"}, {"gone"}}}}, {}}}) {
    pointed_at.clear();
    interface::TaskPanelShow(c.tasks, "ho_test");
    // Which task is hinted at is left to chance, so many hints are asked for. With even odds, 50
    // of them miss one of two tasks about once in 2^49 runs.
    for (int i = 0; i < 50; ++i) interface::TaskPanelHoHintShow();
    interface::TaskPanelHide();
    interface::TaskPanelHoHintShow();  // a hidden list gives no hints
    EXPECT_EQ(pointed_at, c.seen) << c.why;
  }
}

}  // namespace
