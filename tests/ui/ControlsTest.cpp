// What players press, check, switch and pull about.
#include "engine/store/Resources.h"
#include "tests/ui/Stage.h"
#include "ui/controls/UIButtonEx.h"
#include "ui/controls/UICheckboxEx.h"
#include "ui/controls/UISwitchEx.h"
#include "ui/texts_and_pictures/UITextureHelper.h"
#include "ui/windows/ZVUIControl.h"
#include "unmade/ui/lists/ZVMovable.h"

namespace {

struct Controls : Stage {
  // Makes a control from the part that bears the name of its type, so T needs a part of that name
  // with a label "Caption" in it. The node is named like its caption, which the callbacks below
  // make use of.
  template <class T>
  T* control(const std::string& caption, Vec2 at) {
    T* const made = Node::instantiate(
        Resources::load<T>("parts/" + std::string(typeOf<T>().shortName())), &screen);
    made->node().name = caption;
    made->node().localPosition(at);
    // T is a template parameter, so the word "template" is needed for the compiler to read
    // find<Label> as a call.
    made->node().template find<Label>("Caption")->text(caption);
    return made;
  }
  std::string told;
};

TEST_F(Controls, OneOfAGroupIsChecked) {
  std::vector<UICheckboxEx*> tabs;
  for (const char* const name : {"Troops", "Spells", "Heroes"}) {
    // The size is read before the new tab is added, which puts the three at -160, 0 and 160.
    tabs.push_back(control<UICheckboxEx>(name, {160.0f * float(tabs.size()) - 160, 0}));
    tabs.back()->radioButtonRoot = &screen;
    // Notes the first letter of the tab and its new state, such as "H+" when Heroes gets checked.
    tabs.back()->onStateChanged = {Owner::always(), [this](UICheckboxEx* box) {
                                     told += box->node().name[0];
                                     told += box->IsChecked() ? "+" : "-";
                                   }};
  }
  // Done in a loop of its own, once all three stand below the root they share.
  for (UICheckboxEx* const tab : tabs) tab->ResetRadios();
  tabs[1]->IsChecked(true);
  Driver::wait(0.1f);
  EXPECT_TRUE(tabs[1]->IsChecked()) << "chosen before the first frame";
  // Drops whatever the choice made in code has told, so that only the clicks count.
  told.clear();
  Driver::click("Heroes");
  Driver::click("Heroes");
  // The newly checked tab tells first, then the one that gives way. The second click on Heroes
  // adds nothing, as one of the group has to stay checked.
  EXPECT_EQ(told, "H+S-");
  EXPECT_FALSE(tabs[1]->checkSprite->node().active());
  picture("tabs");
}

TEST_F(Controls, PastesBehindWhatIsThere) {
  Node* const field = Node::instantiate(Resources::load<Node>("parts/TextField"), &screen);
  auto* const input = field->getOrAdd<TextInput>();
  Driver::wait(0.1f);
  input->selected(true);
  Driver::wait(0.1f);
  input->type("Julia");
  // The Home key comes before the pasting, and yet the pasted letters are expected behind the
  // name.
  input->type(std::string(1, char(TypedHome)));
  // One hand lifts both keys at once, or either of them first.
  for (const double pause : {0.02, 0.0}) {
    for (const std::array lifted : {std::array{Key::V, Key::Control}, {Key::Control, Key::V}}) {
      Input::clipboard("n");
      Input::feedKey(Key::Control, true);
      Input::feedKey(Key::V, true);
      for (const Key key : lifted) {
        if (pause > 0) FrameLoop::frame(pause);
        Input::feedKey(key, false);
      }
      FrameLoop::frame(0.02);
    }
  }
  EXPECT_EQ(input->text(), "Juliannnn");
}

TEST_F(Controls, ASwitchGoesRound) {
  auto* const toggle = control<UISwitchEx>("Music", {});
  toggle->onStateChanged = {
      Owner::always(), [this](UISwitchEx* one) { told += std::to_string(one->SelectedIndex()); }};
  // Setting the state in code tells nobody. The two clicks then lead from 1 to 0 and back to 1,
  // which gives "01".
  toggle->setSelected(1);
  picture("switch");
  Driver::click("Music");
  Driver::click("Music");
  EXPECT_EQ(told, "01");
}

TEST_F(Controls, ButtonsLightUpAndGoGrey) {
  Node& node = kit::node(screen, "Train", {});
  kit::makeButton(node, "Train", {160, 50});
  auto* const button = node.add<UIButtonEx>();
  button->m_Target = node.firstBelow<Image>();
  Input::feedPointer({640, 360}, true);
  Driver::wait(0.1f);
  EXPECT_EQ(button->m_Target->brightness, 0.5f);
  picture("button_pressed");
  // Lets go far from the button, where it gets no click; its light has to go out all the same.
  Input::feedPointer({10, 10}, false);
  Driver::wait(0.1f);
  EXPECT_EQ(button->m_Target->brightness, 0);
  button->Disable();
  picture("button_grey");
  EXPECT_FALSE(button->IsEnable());
}

TEST_F(Controls, WhatIsDroppedGoesHome) {
  using QuvUI::ZVDropContainer, QuvUI::ZVMovable;
  const auto piece = [&](const std::string& name, Vec2 at) -> Node& {
    Node& node = kit::node(screen, name, at);
    node.add<BoxCollider>()->size = {90, 90};
    kit::picture(node, "Plate", "Slot", {}, {90, 90}, kit::action);
    return node;
  };
  // The box is a place to drop things on, but the piece has its home elsewhere and goes back
  // there.
  piece("box", {200, 0}).add<ZVDropContainer>();
  auto* const movable = piece("piece", {-200, 0}).add<ZVMovable>();
  movable->useScale = true;
  movable->scaleTo = {1.5f, 1.5f, 1};
  movable->duration = 0.1f;
  Node& home = kit::node(screen, "home", {-200, 0});
  Node& air = kit::node(screen, "air", {});
  movable->SetParent(&home, true);
  movable->SetDragParent(&air);

  // One unit is 1.125 pixels, so the piece at -200 lies 225 pixels left of the middle, at 415. The
  // box at 200 has its middle at 865, which puts the release at 860 on it.
  Input::feedPointer({415, 360}, true);
  Driver::wait(0.1f);
  Input::feedPointer({800, 400}, true);
  // Longer than the 0.1 the growing takes, so the full size can be compared exactly.
  Driver::wait(0.3f);
  EXPECT_EQ(movable->node().parent(), &air);
  EXPECT_EQ(movable->node().localScale().x, 1.5f);
  picture("movable");
  Log::printing(false);  // it tells of each drop
  Input::feedPointer({860, 360}, false);
  Driver::wait(0.3f);
  Log::printing(true);
  EXPECT_EQ(movable->node().parent(), &home);
  EXPECT_EQ(movable->node().localScale().x, 1);
}

TEST_F(Controls, StatesShowTheChildOfTheirName) {
  auto* const helper = Node::create("Panel", &screen)->add<QuvUI::ZVUIControlHelper>();
  for (const std::string state : {"idle", "busy"}) {
    helper->states.push_back(state);
    Node::create(state, &helper->node());
  }
  // There is no third state. Asking for it changes nothing, so "busy" stays shown and "idle"
  // hidden.
  for (const int state : {0, 1, 2}) helper->SetState(state);
  EXPECT_FALSE(helper->node().child(0)->active());
  EXPECT_TRUE(helper->node().child(1)->active());
}

// The display is 16 : 9 and 640 units high; the picture is 2 : 1.
TEST_F(Controls, LargePicturesFitTheDisplay) {
  using Mode = UITextureHelper::ImgMode;
  // 640 units of height make a width of 1137.8. Fullscreen adds 2 units each way; FixedSize and
  // PerfectX take the full width and half of it as height; PerfectY takes the full height and
  // twice that as width, beyond the display's edges.
  for (const auto& [mode, size] : {std::pair(Mode::Fullscreen, Vec2{1139.8f, 642}),
                                   {Mode::FixedSize, {1137.8f, 568.9f}},
                                   {Mode::PerfectX, {1137.8f, 568.9f}},
                                   {Mode::PerfectY, {1280, 640}}}) {
    Node* const node = Node::create("Backdrop", &screen);
    // Kept inactive until picture and mode are set, so the helper finds both when it starts.
    node->active(false);
    auto* const image = node->add<TextureImage>();
    image->texture = Resources::load<Texture>("boot/Dusk");
    auto* const helper = node->add<UITextureHelper>();
    helper->mode = mode;
    node->active(true);
    Driver::wait(0.1f);
    EXPECT_NEAR(image->size().x, size.x, 0.1f) << enumText(mode);
    EXPECT_NEAR(image->size().y, size.y, 0.1f) << enumText(mode);
    picture("backdrop_" + enumText(mode));
    // Removed at once, so the next backdrop is pictured alone.
    node->destroyNow();
  }
}

}  // namespace
