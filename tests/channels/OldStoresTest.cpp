// The game's first stores: what the shop's purchase makes each of them order and pay.
#include <regex>

#include "shop/catalogue/ShopItemDatabase.h"
#include "tests/channels/StoreTest.h"

// Buys the same item once for each store and compares both ends of the purchase: the form that
// reaches the order service and the native function called afterwards. The fixture sets the player
// and the settings that show up in those texts. The loop then changes only the site and the
// service's answer before each purchase.
struct OldStores : StoreTest {
  OldStores() {
    note(NativeBridge::activity, {"pay", "startPay", "startGfanPay", "payMM", "payAli"});
    PlayerData& player = *PlayerManager::instance()->Player;
    player.GUID = "u1";
    player.DT_ID = "d1";
    settings().order_url = service.address("/order");
    settings().appKey = "game";
    settings().secure_code = "code";
  }
};

TEST_F(OldStores, OrderAndPay) {
  using Site = PlatformConfig::SITE_ID;
  // "ID" holds the place of the transaction id, which is known only once the order has been
  // posted.
  const std::string form =
      "transaction_id=ID&amount=9.99&paid_amount=6.99&uid=u1&game_id=game&"
      "package_id=pack&sku_unit=1&site_id=";
  const std::string account = "&custom_parameters=uin%3Dd1";
  // An idLength of 0 means that nothing is ordered and the native code is called directly. Some
  // stores take whole units, so 6.99 becomes 6. A line break after "ok" is enough to stop the
  // payment.
  const struct {
    Site site;
    std::string reply;
    std::size_t idLength;
    std::string posted, paid;
  } cases[] = {
      {Site::ND91, "ok", 0, "", "pay(pack)(Gems)(9.99)(6.99)(u1) "},
      {Site::G_FAN, "ok", 36, "secure_code=code&" + form + "4" + account,
       "startGfanPay(Gems)(Gems)(6)(ID) "},
      {Site::QH360, "ok", 36, form + "6" + account, "startPay(Gems)(Gems)(6.99)(ID)(u1)() "},
      {Site::PPS, "ok", 36,
       text::replace(text::replace(form, "9.99", "9"), "6.99", "6") + "7" + account,
       "startPay(6)(order_id=ID) "},
      {Site::EGAME, "ok", 31, form + "8" + account, "startPay(6)(ID) "},
      {Site::EGAME, "ok\n", 31, form + "8" + account, ""},
      {Site::MM, "ok", 0, "", "payAli(pack)(Gems)(9.99)(6.99)(u1)(10) "},
      {Site::MZ_GAME, R"({"code": "0", "md5": "s1", "create_time": 1700000000123})", 31,
       "app_id=game&buy_amount=1&cp_order_id=ID&pay_type=0&product_body=Gems&product_id=pack&"
       "product_per_price=6.99&product_subject=Gems&product_unit=%E4%BB%BD&total_price=6.99&uid=d1&"
       "user_info=ok&game_uid=u1&sku_unit=1&site_id=11" +
           account,
       "startPay(pack)(ID)(1)(ok)(6.99)(Gems)(Gems)(份)(game)(d1)(6.99)(1700000000123)(0)(s1)(md5)"
       " "},
      {Site::VK_GAME, "ok", 36, form + "100" + account, ""}};
  for (const auto& one : cases) {
    SCOPED_TRACE(enumText(one.site));
    settings().site_id = one.site;
    reply = one.reply;
    posted.clear();
    ShopItemDatabase::AndroidNativePay("Gems", "pack", "", 9.99, 6.99, 1);
    // Where no payment is expected, the wait runs out after half a second. Otherwise it ends with
    // the first native call.
    FrameLoop::runUntil([&] { return !calls.empty(); }, one.paid.empty() ? 0.5 : 5);
    const std::string sent = text::join(posted, " ");
    std::smatch found;
    // The pattern also fits ids cut to 31 characters. Without a match the id is empty, which
    // agrees with the length 0.
    std::regex_search(sent, found, std::regex("[0-9a-f]{8}-[0-9a-f-]+"));
    const std::string id = found.str();
    EXPECT_EQ(id.size(), one.idLength);
    EXPECT_EQ(sent, text::replace(one.posted, "ID", id));
    // Reading the calls also empties them, so the next round waits for its own.
    EXPECT_EQ(called(), text::replace(one.paid, "ID", id));
  }
}
