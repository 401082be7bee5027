// Buys something in each kind of shop, as a player does.
#include <gtest/gtest.h>

#include "engine/object/Scene.h"
#include "engine/web/WebRequest.h"
#include "game/objects/QELObjectID.h"
#include "inventory/items/ItemDataManager.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PetSoul.h"
#include "shop/rewards/QELNovelManager.h"
#include "shop/vip/VipData.h"
#include "shop/window/UILotteryMachine.h"
#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"

namespace {

// A player with 5000 gems. The pet shop offers all that it has.
struct Shops : testing::Test {
  // The data is changed before the backend gets its folder, and the game comes last because it
  // needs the backend.
  Shops() {
    data.change("new_player.json", R"("gem": 500)", R"("gem": 5000)");
    data.change("changing_shops.json", R"("offers": 8)", R"("offers": 99)");
    backend.emplace(0, "--game " + data.folder);
    game.emplace(*backend, Files::data() + "/player");
    game->name("Livia");
  }

  // The half second lets a click send its request, finishAll lets the requests end, and the last
  // two seconds leave time for the answer to show.
  static void click(std::initializer_list<const char*> buttons) {
    for (const char* const button : buttons) {
      Driver::click(button);
      Driver::wait(0.5f);
      WebRequest::finishAll(30);
      Driver::wait(2);
    }
  }
  int gems() const { return game->player().GetGem(); }

  // The order matters: members go in reverse, so the game ends before its backend, and the backend
  // before its data. The optionals let the constructor change the data first.
  const SampleData data;
  std::optional<RunningBackend> backend;
  std::optional<RunningGame> game;
};

}  // namespace

// The shards cost 40 gems, 5000 - 4960. The second round costs 50, so at the same price Refresh
// takes 10.
TEST_F(Shops, ThatForPetsHasOneOfEachUntilItChanges) {
  click({"Pets", "Pet shop", "5 Wolf Shards", "btnPay"});
  EXPECT_EQ(gems(), 4960);
  EXPECT_EQ(QelPet::PetManager::Instance()->GetSoulByCode("7014001")->stack, 17);
  click({"5 Wolf Shards"});
  // Goods that are sold out can still be clicked, but they open nothing to pay.
  EXPECT_FALSE(Driver::sees("btnPay"));
  click({"Refresh", "5 Wolf Shards", "btnPay"});
  EXPECT_EQ(gems(), 4910);
}

// Three times 10 souls cost 300 gems, 100 each, and the hero comes with them without a further
// click.
TEST_F(Shops, SellSoulsThatCallTheirHero) {
  click({"Shop", "Hero souls"});
  for (int i = 0; i < 3; ++i) click({"10 Centurion Souls", "btnPay"});
  EXPECT_EQ(gems(), 4700);
  EXPECT_TRUE(Driver::sees("Welcome!"));
  EXPECT_TRUE(game->player().heroDict.contains(HID_Centurion));
}

// One clover pays for one turn. The second mail is the prize, as a new player already has one; the
// second Turn finds no clover and points to the shop.
TEST_F(Shops, SellCloversThatWinAPrize) {
  click({"Shop", "Heroes and items", "Bronze Clover", "m_BtnClose/Close", "Lottery", "Turn"});
  const auto& mails = PlayerManager::instance()->mails;
  EXPECT_TRUE(FrameLoop::runUntil([&] { return mails.size() == 2; }));
  click({"Turn"});
  EXPECT_TRUE(Driver::sees("To the shop"));
}

// Nothing is lost when the player does not wait for the wheel.
TEST_F(Shops, TakeTheCloverOfAMachineThatIsClosed) {
  click({"Shop", "Heroes and items", "Bronze Clover", "m_BtnClose/Close", "Lottery"});
  // Not the helper above: it would wait for the answer, and the machine has to close while the
  // turn is still under way.
  Driver::click("Turn");
  UILotteryMachine::Instance()->OnCloseClick();
  EXPECT_TRUE(FrameLoop::runUntil([] { return PlayerManager::instance()->mails.size() == 2; }));
  EXPECT_EQ(ItemDataManager::Instance()->GetItemNumber("2040001"), 0);
}

// Otherwise a tap would buy what stood there before.
TEST_F(Shops, ShowNoGoodsOfAnotherPage) {
  click({"Shop", "Shields"});
  const char* const shield = "4 Hour Shield";
  EXPECT_TRUE(Driver::sees(shield));
  click({"m_BtnReturn/Return"});
  // Clicked without a wait, so that the next line sees the page at its first moment, before the
  // new goods are there.
  Driver::click("Hero souls");
  EXPECT_FALSE(Driver::sees(shield));
  Driver::wait(2);
  EXPECT_TRUE(Driver::sees("10 Centurion Souls"));
  EXPECT_FALSE(Driver::sees(shield));
}

TEST_F(Shops, CountWhatIsNewUntilThePlayerHasLooked) {
  // Looks the manager up anew at each call and reads the number that its badge shows.
  const auto news = [] { return Scene::first<QELNovelManager>()->shopNovelUI->number; };
  EXPECT_EQ(news(), 2);
  click({"Shop", "Shields"});
  EXPECT_EQ(news(), 1);
}

// The 500 gems also count as 500 towards the VIP level. Each of the two is waited for by itself,
// so their order does not matter.
TEST_F(Shops, SellGemsAsThePlayerWantsToPay) {
  click({"Shop", "Gems and resources", "Handful of Gems", "Test card"});
  EXPECT_TRUE(FrameLoop::runUntil([&] { return gems() == 5500; }));
  EXPECT_TRUE(FrameLoop::runUntil([&] { return game->player().vip->cost == 500; }));
}

TEST_F(Shops, SellAPackOfGemsOnce) {
  const char* const pack = "First Pack of Gems";
  click({"Shop", "Gems and resources", pack, "Test card"});
  EXPECT_TRUE(FrameLoop::runUntil([&] { return gems() == 5300; }));
  click({"Shop", "Gems and resources"});
  // Shows that the page has its goods. Without this, an empty page would pass for one where the
  // pack is gone.
  EXPECT_TRUE(Driver::sees("Monthly Gems"));
  EXPECT_FALSE(Driver::sees(pack));
}
