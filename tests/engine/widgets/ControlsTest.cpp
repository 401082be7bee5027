// Check boxes, sliders, inputs and lists: what they take, and whom they tell.
#include "engine/draw/Display.h"
#include "engine/widgets/CheckBox.h"
#include "engine/widgets/Slider.h"
#include "engine/widgets/TextInput.h"
#include "engine/widgets/Translation.h"
#include "tests/engine/widgets/Screen.h"

namespace widgets {

using Calls = std::vector<std::string>;

// Handlers write into calls, and heard() hands the list over and empties it, so each check covers
// only what came since the last one.
struct Controls : Screen {
  Calls heard() { return std::exchange(calls, {}); }
  Calls calls;

  // The handler takes the name from CheckBox::current(), which is set only while a change is being
  // told. Without a group the box stands alone.
  CheckBox* checkBox(const std::string& name, Vec3 place, Node* group) {
    auto* const made = box(name, place, {50, 50})->add<CheckBox>();
    made->radioRoot = group;
    made->changed += {Owner::always(), [this](bool on) {
                        calls.push_back(CheckBox::current()->node().name + (on ? " on" : " off"));
                      }};
    return made;
  }
};

// The box starts off, so the first and third calls change nothing and are silent; the click then
// turns it off. Once disabled it ignores clicks.
TEST_F(Controls, CheckBoxTellsOnlyChanges) {
  CheckBox* const sound = checkBox("Sound", {}, nullptr);
  sound->checked(false);
  sound->checked(true);
  sound->checked(true);
  click({});
  EXPECT_EQ(heard(), (Calls{"Sound on", "Sound off"}));
  EXPECT_EQ(CheckBox::current(), nullptr);

  sound->enabled(false);
  click({});
  EXPECT_FALSE(sound->checked());
}

// All the boxes share one scene, but Other has no group and stays on. The first click tells "First
// off" before "Second on"; the second click hits the box that is already checked and does nothing.
// Code, unlike a click, may leave the group with none checked.
TEST_F(Controls, OneOfARadioGroupIsChecked) {
  CheckBox* const first = checkBox("First", {-100, 0}, root);
  CheckBox* const second = checkBox("Second", {}, root);
  CheckBox* const other = checkBox("Other", {100, 0}, nullptr);
  other->checked(true);
  first->checked(true);
  heard();
  click({});
  click({});
  EXPECT_EQ(heard(), (Calls{"First off", "Second on"}));
  EXPECT_TRUE(second->checked() && other->checked());
  second->checked(false);
  EXPECT_EQ(heard(), (Calls{"Second off"}));
}

// The node is inactive while the box is added and checked, so waking comes last and must show that
// state instead of resetting it.
TEST_F(Controls, CheckBoxKeepsWhatWasSetBeforeItWoke) {
  Node* const hidden = add("Hidden");
  hidden->active(false);
  auto* const box = hidden->add<CheckBox>();
  auto* const mark = Node::create("Mark", hidden)->add<Blank>();
  box->mark = mark;
  box->checked(true);
  hidden->active(true);
  FrameLoop::frame(0.1);
  EXPECT_TRUE(box->checked() && mark->shown);
}

TEST_F(Controls, SliderHoldsAndFollows) {
  auto* const slider = box("Volume", {}, {200, 40})->add<Slider>();
  Node* const bar = add("Bar", {-100, 0});
  bar->localScale({200, 20, 1});
  slider->foreground = bar->add<Image>();
  slider->foreground->pivot = Pivot::Left;
  std::vector<float> values;
  slider->changed += {Owner::always(), [&](float value) { values.push_back(value); }};
  // Values are held between 0 and 1. 7 becomes 1, which the slider has already, so nobody hears
  // it; -1 becomes 0, the second 0.25 is no change, and what is not a number becomes 0.
  for (const float written : {7.0f, -1.0f, 0.25f, 0.25f, std::nanf("")}) slider->value(written);
  EXPECT_EQ(values, (std::vector<float>{0, 0.25f, 0}));

  // The slider reaches from -100 to 100, so 50 is 150 of 200, or 0.75.
  point({50, 0}, true);
  EXPECT_NEAR(slider->value(), 0.75f, 1e-4f);
  slider->steps = 2;
  // 80 of 200 is 0.4, which goes to the nearest half. The place is above the box, which ends at
  // 20, but a held slider still follows.
  point({-20, 30}, true);
  EXPECT_EQ(slider->value(), 0.5f);
  point({900, 0}, true);
  EXPECT_EQ(slider->foreground->fill(), 1);
}

// Submitted texts are written down with a "!" so that they differ from changes. This handler for
// changes is added first and hears the text before those that tests add.
struct Typing : Controls {
  Typing() {
    input = box("Name", {}, {200, 40})->add<TextInput>();
    input->label = add("Text")->add<Label>();
    input->defaultText = "your name";
    input->changed += {Owner::always(), [this](const std::string& now) { calls.push_back(now); }};
    input->submitted +=
        {Owner::always(), [this](const std::string& now) { calls.push_back(now + "!"); }};
  }
  TextInput* input;
};

TEST_F(Typing, TakesLettersWhileSelected) {
  type("lost");
  click({});
  // The limit counts letters, not bytes: "aö" has 3 bytes but leaves room for one more letter, so
  // the emoji fits and the b does not.
  input->maxLength = 3;
  type("aö");
  type("\U0001F600b");
  EXPECT_EQ(input->text(), "aö\U0001F600");
  type("\b\b");
  type("\n");
  // Both backspaces came in one piece and are told as one change.
  EXPECT_EQ(heard(), (Calls{"aö", "aö\U0001F600", "a", "a!"}));
  EXPECT_TRUE(input->selected());

  click({300, 0});
  type("lost");
  input->get<BoxCollider>()->enabled(false);
  // Without its collider the input cannot be selected by code either.
  input->selected(true);
  type("lost");
  EXPECT_EQ(heard(), Calls());
}

TEST_F(Typing, GoesOnWhereTheKeysLead) {
  const std::string home(1, TypedHome), end(1, TypedEnd), left(1, TypedLeft), right(1, TypedRight),
      del(1, TypedDelete);
  input->maxLength = 5;
  input->selected(true);
  // The place goes to the front for "a", past the b for "c", which makes "abcdd", and the delete
  // takes the d behind it.
  type("bdd" + home + "a" + right + "c" + del);
  EXPECT_EQ(input->text(), "abcd");
  // The b goes, "e" is added at the end, and the keys that have nothing to move over or delete do
  // nothing. Of "1234" only the 1 fits into five letters.
  type(left + "\b" + end + "e" + right + del + home + left + "\b" + "1234");
  EXPECT_EQ(input->text(), "1acde") << "no longer than it may be";
  input->changed += {Owner::always(),
                     [this](const std::string& now) { input->text(text::replace(now, "!", "")); }};
  // Leaves "1ae" with the place behind the a. The "!" goes in there and the handler takes it out,
  // so the x has to land there too.
  type(end + left + "\b\b" + "!");
  type("x");
  EXPECT_EQ(input->text(), "1axe") << "a letter that is taken out does not move the place";
}

TEST_F(Typing, TextByCodeIsSilentAlsoInHandlers) {
  input->changed += {Owner::always(), [this](const std::string& now) {
                       input->text(text::replace(now, "bad", "***"));
                     }};
  input->text("bad");
  input->selected(true);
  // What comes before the line break is told and replaced first, so the submitted text has the
  // stars already; "next" is a change of its own.
  type(" bad\nnext");
  EXPECT_EQ(heard(), (Calls{"bad bad", "*** ***!", "*** ***next"}));
}

TEST_F(Typing, ShowsStarsOrTheDefault) {
  FrameLoop::frame(0.1);
  EXPECT_EQ(input->label->text(), "your name");
  input->selected(true);
  EXPECT_EQ(input->label->text(), "");
  input->password = true;
  type("öäü");
  EXPECT_EQ(input->label->text(), "***");
  // Hiding the input ends the typing too, or the keys would go to something nobody sees.
  input->node().active(false);
  EXPECT_FALSE(input->selected() || Input::typing());
}

TEST_F(Typing, TellsWhereTheNextLetterComes) {
  Display::open(1136, 640, false);
  input->label->letterSize(20);
  const auto place = [&] {
    FrameLoop::frame(0.5);  // the mark blinks
    FrameLoop::frame(0.5);
    return Input::typingPlace();
  };
  input->selected(true);
  const Rect first = place();
  // The place is in pixels, where the middle of the 1136 by 640 screen is 568, 320.
  EXPECT_TRUE(first.contains({568, 320}));
  input->label->pivot = Pivot::Left;
  type("ab");
  const Rect behind = place();
  EXPECT_GT(behind.x, first.x + 10);
  input->label->node().localPosition({0, 100, 0});
  EXPECT_EQ(place(), (Rect{behind.x, behind.y + 100, behind.width, behind.height}));
}

TEST_F(Typing, LongLinesStayInTheirField) {
  FrameLoop::frame(0.1);
  input->label->node().parent(&input->node());
  input->label->pivot = Pivot::Left;
  input->label->letterSize(20);
  input->label->node().localPosition({-80, 0, 0});
  input->text("from the beginning to the end");
  const std::string begins = input->label->text();
  EXPECT_TRUE(begins.starts_with("from") && !begins.ends_with("end")) << begins;
  // The text starts 20 inside a field that is 200 wide; 160 leaves the same 20 on the right.
  EXPECT_LE(input->label->printedSize().x, 160);
  input->selected(true);
  // While selected the end is shown, since that is where letters are added.
  const std::string ends = input->label->text();
  EXPECT_TRUE(!ends.starts_with("from") && ends.ends_with("end")) << ends;
}

TEST_F(Controls, PopupListOffersItsItems) {
  auto* const list = box("Troop", {}, {200, 40})->add<PopupList>();
  list->label = add("Text")->add<Label>();
  list->items = {"Archer", "Knight", "Wizard"};
  Translation::source({Owner::always(), [](const std::string& item) { return "The " + item; }});
  list->changed += {Owner::always(), [this](const std::string& item) { calls.push_back(item); }};
  // There are three items, so 7 selects nothing, and the index stays at -1.
  list->index(7);
  EXPECT_EQ(list->index(), -1);
  list->selection("Archer");
  EXPECT_EQ(heard(), Calls());

  click({});
  FrameLoop::run(0.5);
  click({0, -80});  // the second row
  // Handlers get the item as it is in the list; only the label shows its translation.
  EXPECT_EQ(heard(), (Calls{"Knight"}));
  EXPECT_EQ(list->label->text(), "The Knight");
  click({});
  FrameLoop::run(0.5);
  click({400, 0});  // beside it
  // The click beside the list has closed it, so there is no row here any more.
  click({0, -80});
  EXPECT_EQ(heard(), Calls());
}

}  // namespace widgets
