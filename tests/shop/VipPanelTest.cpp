// The pages of the VIP levels: what they list, and how the player turns them.
#include <gtest/gtest.h>

#include "engine/camera/Camera.h"
#include "engine/object/Node.h"
#include "engine/store/Files.h"
#include "engine/store/Resources.h"
#include "engine/time/FrameLoop.h"
#include "engine/widgets/Driver.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "engine/widgets/UiCamera.h"
#include "engine/widgets/UiRoot.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "l10n/LangConfManager.h"
#include "shop/vip/VipPanel.h"

// Turns the pages of the VIP panel without a game or backend: the test itself sets up the
// language, the player manager, a UI root and a camera, and loads the panel from its prefab. It
// then clicks through pages and a pack, and reads from the labels and arrows what the player would
// see, with a second of frames after each click for the movement to end.
TEST(VipPages, AreTurnedOneByOne) {
  Files::application("assets");
  Conf::LangConfManager::Instance()->LoadBuiltInAssets();
  Conf::LangConfManager::SetLanguage(LANGUAGE_ENGLISH, false);
  Node::create("Players")->add<PlayerManager>();
  Node* const root = Node::create("UI");
  root->add<UiRoot>();
  Node* const eye = Node::create("Camera", root);
  eye->localPosition({0, 0, -320});
  eye->add<Camera>();
  eye->add<UiCamera>();
  VipPanel& panel = *Node::instantiate(Resources::load<VipPanel>("VipPanel"), root);
  panel.Open(true);
  FrameLoop::run(1);
  // Markup is taken out first, since a color code inside the words would hide them from the
  // search.
  const auto shows = [&](const std::string& words) {
    return std::ranges::any_of(panel.node().allBelow<Label>(), [&](const Label* label) {
      return Label::withoutMarkup(label->text()).find(words) != std::string::npos;
    });
  };
  // Gives "<", ">", "<>" or nothing, by the arrows that can be used. The first page has only ">",
  // as there is none before it.
  const auto arrows = [&] {
    return std::string(panel.leftArrow->active() ? "<" : "") +
           (panel.rightArrow->active() ? ">" : "");
  };
  EXPECT_EQ(arrows(), ">");
  EXPECT_TRUE(shows("1. More walls  (5)"));
  // Where the first page stands before it is scrolled by 50. The second page must come to this
  // very place, so the scrolling may not carry over.
  const Vec3 place = panel.pageRoot->child(0)->position();
  panel.movePanel->get<ScrollPanel>()->move({0, 50, 0});
  Driver::click("rightArrow");
  // No arrow is shown while the pages move, so a second click cannot turn two at once.
  EXPECT_EQ(arrows(), "");
  FrameLoop::run(1);
  EXPECT_LT((panel.pageRoot->child(1)->position() - place).length(), 0.01f);  // at its top again
  EXPECT_EQ(arrows(), "<>");
  EXPECT_TRUE(shows("Privileges of VIP 2"));
  EXPECT_FALSE(shows("Privileges of VIP 1"));
  Driver::click("2-PackBtn");
  FrameLoop::run(1);
  // The arrows also stay away as long as a pack lies open over the page.
  EXPECT_EQ(arrows(), "");
  EXPECT_TRUE(shows("Gems : 40"));
  Driver::click("vipPackIntroPanel/Close");
  FrameLoop::run(1);
  Driver::click("leftArrow");
  FrameLoop::run(1);
  EXPECT_TRUE(shows("Privileges of VIP 1"));
}
