// The clouds that cover a change of the game mode.
#include "engine/store/Resources.h"
#include "game/scenes/QELCamera.h"
#include "tests/ui/Stage.h"
#include "ui/dialogs/CloudFadeUI.h"

namespace {

TEST_F(Stage, CloudsCloseBeforeTheModeChangesAndPartAfterwards) {
  Node& button = kit::node(screen, "button", {});
  kit::makeButton(button, "Attack", {160, 50});
  auto* const clouds = Node::instantiate(Resources::load<CloudFadeUI>("CloudFade"), &screen);
  Driver::wait(0.1f);
  EXPECT_TRUE(Driver::sees("Attack"));
  picture("clouds_none");

  // Each call adds its argument, so this text tells when the callback came and also how often.
  std::string told;
  clouds->FadeInWithArgs({Owner::always(), [&](const Value& args) { told += args.text(); }}, 7);
  Driver::wait(0.4f);
  picture("clouds_closing");
  // The clouds already hide the button, but whoever wants to change the mode is not told until
  // they have closed.
  EXPECT_EQ(told, "");
  EXPECT_FALSE(Driver::sees("Attack"));
  Driver::wait(1);
  picture("clouds_closed");
  EXPECT_EQ(told, "7");
  clouds->FadeOut();
  Driver::wait(0.5f);
  EXPECT_TRUE(Driver::sees("Attack")) << "the player need not wait for the last cloud";
  EXPECT_TRUE(clouds->get<Panel>()->enabled());
  Driver::wait(1.1f);
  // Some 1.6 after the start of the parting the panel is switched off.
  EXPECT_FALSE(clouds->get<Panel>()->enabled());
  // Still a single 7: the parting does not call back again.
  EXPECT_EQ(told, "7");
}

}  // namespace
