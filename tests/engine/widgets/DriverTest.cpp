// A player's actions, told by what can be read on the screen.
#include "engine/widgets/Driver.h"

#include <gtest/gtest.h>

#include "engine/camera/Collider.h"
#include "engine/object/Scene.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/UiCamera.h"
#include "engine/widgets/UiRoot.h"

// Each test gets a UI root with its own camera, and done collects in order what the buttons have
// heard.
class DriverTest : public testing::Test {
 protected:
  void SetUp() override {
    root = Node::create("UI");
    root->add<UiRoot>();
    auto* eye = Node::create("Camera", root);
    eye->localPosition({0, 0, -320});
    eye->add<Camera>();
    eye->add<UiCamera>();
  }

  // The collider on the node takes the pointer, while the caption is on a child; so a button can
  // be found by its name or by what is written on it.
  Node* button(const std::string& name, const std::string& caption, Vec3 place, Vec2 size) {
    Node* made = Node::create(name, root);
    made->localPosition(place);
    made->add<BoxCollider>()->size = {size.x, size.y, 1};
    auto* label = Node::create("label", made)->add<Label>();
    label->letterSize(20);
    label->text(caption);
    ClickListener& listener = ClickListener::of(*made);
    listener.click = {this, [this](Node* node) { done += node->name + " clicked "; }};
    listener.drop = {this, [this](Node* node, Node* dropped) {
                       done += node->name + " gets " + dropped->name + " ";
                     }};
    return made;
  }

  // Really clicks when nothing is in the way, and then returns an empty string; done grows by that
  // click.
  static std::string failure(const std::string& what) {
    try {
      Driver::click(what);
    } catch (const std::exception& error) {
      return error.what();
    }
    return "";
  }

  Ref<Node> root;
  std::string done;
};

TEST_F(DriverTest, ActsOnWhatItReads) {
  button("btnA", "[FF0000]Attack", {0, 0}, {100, 40});
  button("btnB", "Build", {200, 0}, {100, 40});
  // The colour code in the caption is not part of what is read. The same button answers to its
  // caption, its name and its path.
  Driver::click("Attack");
  Driver::click("btnB");
  Driver::click("UI/btnB");
  Driver::drag("Attack", "Build");
  EXPECT_EQ(done, "btnA clicked btnB clicked btnB clicked btnB gets btnA ");
  EXPECT_EQ(Driver::screen(), "  Attack (UI/btnA)\n  Build (UI/btnB)\n");
}

TEST_F(DriverTest, TellsWhyAThingCannotBeClicked) {
  Node* attack = button("btnA", "Attack", {0, 0}, {100, 40});
  button("far", "Far", {2000, 0}, {100, 40});
  EXPECT_TRUE(failure("Train").starts_with("\"Train\" cannot be clicked: there is no such thing"));
  EXPECT_TRUE(failure("Far").starts_with("\"Far\" cannot be clicked: it is outside the screen"));

  // Half covered it can still be clicked, where it looks out.
  Node* cover = button("cover", "", {-30, 0, -1}, {100, 100});
  // The cover is nearer to the camera and reaches from -80 to 20, the button from -50 to 50, so
  // the strip from 20 to 50 is free.
  EXPECT_EQ(failure("Attack"), "");
  // Centred, it hides the whole button.
  cover->localPosition({0, 0, -1});
  EXPECT_TRUE(
      failure("Attack").starts_with("\"Attack\" cannot be clicked: it is covered by UI/cover"));
  attack->active(false);
  EXPECT_FALSE(Driver::sees("Attack"));
  // Only the click on the half covered button went through; the refused ones reached nobody.
  EXPECT_EQ(done, "btnA clicked ");
}
