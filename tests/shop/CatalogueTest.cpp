// The order of the goods, and which of the daily gifts is due.
#include <gtest/gtest.h>

#include "shop/catalogue/NewShopItemConfig.h"
#include "shop/catalogue/ShopItemDatabase.h"
#include "shop/rewards/DailyAssets.h"
#include "shop/rewards/DailyGiftChooser.h"

// Checks two calculations of the shop without a running game: where new goods land in a list by
// their display_order, and which daily gift follows from the day and interval of a reply.
TEST(Catalogue, GoodsOfTheServerStandWhereItWantsThem) {
  const auto goods = [](int place) {
    const auto row = std::make_shared<Conf::NewShopItemConfig>();
    row->display_order = place;
    return row;
  };
  const auto a = goods(0), b = goods(0), c = goods(0), first = goods(2), second = goods(2);
  ShopItemDatabase::ItemList list = {a, b, c};
  ShopItemDatabase::AddNewShopItemsToList(list, {first, second});
  // Of two goods that want the same place, the later one stands before the earlier one.
  EXPECT_EQ(list, (ShopItemDatabase::ItemList{a, second, first, b, c}));

  const auto last = goods(3);
  list = {a, b, c};
  ShopItemDatabase::AddNewShopItemsToList(list, {last});
  EXPECT_EQ(list, (ShopItemDatabase::ItemList{a, b, c, last}));
}

// Seven gifts make a round, so day 7 with interval 1 makes gift 1 due and 2 the next. With
// interval 0 nothing is due, which is -1, except for day -1, which begins with gift 1.
TEST(DailyGifts, BeginAnewBehindTheLastOne) {
  DailyAssets::Instance()->dailyCfgs.resize(7);
  struct {
    int day, interval, due, next;
  } const cases[] = {{3, 0, -1, 4}, {3, 1, 4, 5}, {7, 1, 1, 2}, {-1, 0, 1, 2}};
  for (const auto& [day, interval, due, next] : cases) {
    DailyLoginRewardEvent::Rewards reply;
    reply.day = day;
    reply.interval = interval;
    int isDue = 0, comes = 0;
    DailyGiftChooser::Count(reply, isDue, comes);
    EXPECT_EQ(isDue, due) << day;
    EXPECT_EQ(comes, next) << day;
  }
}
