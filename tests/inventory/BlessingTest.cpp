// Blessings from the first to the last step, in the game and on the server.
#include <gtest/gtest.h>

#include "inventory/blessings/BlessingItemData.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/blessings/BlessingUI.h"
#include "tests/api/RunningGame.h"
#include "ui/windows/NewUIManager.h"

namespace {

using Place = BlessingItemManager::ItemPlace;

// Hands out the manager's own list and not a copy, so what is read through it is the state at that
// moment.
BlessingItemManager::Items& blessings(Place place) {
  return BlessingItemManager::Instance()->GetAppointItems(place, true);
}

}  // namespace

TEST(Blessings, AreDrawnSoldKeptAndFoundInTheBag) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/blessings");
  game.name("Cato");

  game.player().SetGold(100000);
  const Ref<NewBaseUI> window =
      NewUIManager::Instance()->CreateNewUI(NewUIManager::NewUIType::TypeBlessing);
  // The cast to a reference throws if the manager has made another kind of window, so the test
  // cannot go on with the wrong one.
  dynamic_cast<BlessingUI&>(*window).init();
  Driver::wait(1);
  for (int i = 0; i < 18; ++i) {
    Driver::click("Ceres");
    Driver::wait(0.2f);
  }
  // The replies may come later than the clicks, so frames run until all 18 blessings are there.
  ASSERT_TRUE(FrameLoop::runUntil([] { return blessings(Place::OnUI).size() == 18; }, 10));
  EXPECT_EQ(game.player().GetGold(), 100000 - 18 * 100);
  Driver::click("Ceres");  // there is no room for more
  Driver::wait(0.5f);
  EXPECT_EQ(blessings(Place::OnUI).size(), 18);

  const char* const spark = "6007";  // others grow by them
  // Counted before the sale, which removes all the others. What is left, and later what reaches
  // the bag, is compared with this number.
  const auto good = std::ranges::count_if(blessings(Place::OnUI), [&](const auto& item) {
    return item->quality > 1 || item->item_code == spark;
  });
  Driver::click("Sell the poor ones");
  Driver::wait(1);
  EXPECT_EQ(blessings(Place::OnUI).size(), good);
  // The draws left 100000 - 1800 = 98200, so anything above that came from the sale.
  EXPECT_GT(game.player().GetGold(), 100000 - 18 * 100);
  Driver::click("Keep the good ones");
  Driver::wait(2);
  EXPECT_TRUE(blessings(Place::OnUI).empty());
  EXPECT_EQ(blessings(Place::InBag).size(), good);

  Driver::click("My blessings");
  Driver::wait(3);
  // If no draw was good, the bag is empty and no item may be seen, so both outcomes are allowed
  // for.
  EXPECT_EQ(Driver::sees("HoroscopeItem(Clone)"), good > 0);
}
