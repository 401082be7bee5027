// The scene in which developers try dialogs and lists on their own.
#include <gtest/gtest.h>

#include "config/items/EquipmentConf.h"
#include "devtools/testers/UIExpansionBagsTester.h"
#include "devtools/testers/UIItemUsedTester.h"
#include "heroes/bag/UIItemRef.h"
#include "inventory/items/Equipment.h"
#include "tests/boot/PlayedGame.h"

// Opens two tester dialogs on their own in the ForgeEditor scene and checks what they show and
// report. The bag tester gets a price and a callback that takes the diamonds; the item tester gets
// an icon whose item it describes.
struct Testers : PlayedGame {};

TEST_F(Testers, AskWhatTheyAreToldTo) {
  Files::application("assets");
  Display::resize(1280, 720);
  TemplateFile::offerScenes();
  Scene::load("ForgeEditor");
  FrameLoop::run(0.1);

  std::vector<int> paid;
  const auto ask = [&] {
    UIExpansionBagsTester::Instance()->open(
        50, {Owner::always(), [&](int diamonds) { paid.push_back(diamonds); }});
    EXPECT_TRUE(tells("Need 50 Diamonds!", 1));
  };
  ask();
  picture("tester bag");
  Driver::click("Yes");
  // This second question is refused, so paid must still hold the single 50 from the first.
  ask();
  Driver::click("No");
  EXPECT_EQ(paid, std::vector<int>{50});
  EXPECT_FALSE(says("Diamonds"));

  auto* const icon = Scene::first<UIItemRef>();
  icon->itRef = std::make_shared<Inv::Equipment>();
  icon->itRef->ItCf(std::make_shared<Conf::EquipmentConf>());
  UIItemUsedTester::Instance()->openPopDialog(icon);
  EXPECT_TRUE(says("Wear"));
  EXPECT_FALSE(says("Take off"));
  picture("tester item");
  // Opening with a null icon must leave no item popup on the screen.
  UIItemUsedTester::Instance()->openPopDialog(nullptr);
  EXPECT_FALSE(says("Wear"));
}
