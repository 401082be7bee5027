// Stores with a native bridge of their own: the login, and the order that comes before a payment.
#include <gtest/gtest.h>

#include "boot/start/ServerConfig.h"
#include "channels/payment/SdkUtilManager.h"
#include "channels/stores/BamenProxy.h"
#include "channels/stores/GP3Proxy.h"
#include "engine/device/NativeBridge.h"
#include "engine/object/Node.h"
#include "engine/store/Files.h"
#include "engine/time/FrameLoop.h"
#include "engine/widgets/Label.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "net/requests/AssetsHelper.h"
#include "net/session/SnsGlobal.h"
#include "tests/engine/store/Logged.h"
#include "tests/engine/web/Peer.h"
#include "ui/dialogs/PopupTips.h"

using namespace QuvSP;

// Plays the native side and the order service for two stores, from the login message to the
// payment. The strings in the test tie the parts together: the peer answers with `answer` and
// keeps the request in `posted`, and the native "Pay" looks into `posted` to see whether an
// argument is the ordered id. That works because the order is posted before the payment starts. A
// last part asks for two orders at once.
TEST(BridgedStores, LogInAndPayWhatWasOrdered) {
  const Provoked errors({"Login failed!", "there is no scene named \"Login\""});
  Files::application("assets");
  Node::create("Players")->add<PlayerManager>();
  PlayerManager::instance()->Player->SERVER_NAME = "North";
  SnsGlobal& global = *Node::create("Global")->add<SnsGlobal>();
  AssetsHelper::Instance()->SvConfig()->useAgentAccount = true;  // no scene of a login follows
  Node* const tips = Node::create("Tips");
  tips->add<Label>();
  global.popupTips = tips->add<PopupTips>();
  std::string paid, posted, answer;
  for (const std::string target : {"BamenSdkProxy", "GP3SdkProxy"}) {
    // "Instance" answers with this name, and "Pay" is registered under it, so a payment is only
    // noted if the store asked for the instance first.
    const std::string sdk = target + "1";
    NativeBridge::add(target, "Instance", [sdk](const auto&) { return Value(sdk); });
    NativeBridge::add(sdk, "Pay", [&](const std::vector<Value>& arguments) {
      for (const Value& argument : arguments) {
        // The id differs for each order, so the word "order" stands in for it. The closing "&"
        // makes the whole value count and not just its beginning, which is why the peer adds one
        // after the last field.
        const bool ordered = posted.find("transaction_id=" + argument.text() + "&") != posted.npos;
        paid += (ordered ? "order" : argument.text()) + ",";
      }
      return Value();
    });
  }
  Peer service([&](Peer::Link& link) {
    posted = readRequest(link) + "&";
    reply(link, "200 OK", answer);
  });
  AssetsHelper::Instance()->SvConfig()->platformCf.order_url = service.address("/order");

  BamenProxy& bamen = *Node::create("Bamen")->add<BamenProxy>();
  GP3Proxy& gp3 = *Node::create("GP3")->add<GP3Proxy>();
  bamen.OnNativeMessageReceived(R"({"api_name": "Api_Login", "uid": "b1", "token": "t"})");
  EXPECT_EQ(global.GUID91, "b1");
  gp3.OnNativeMessageReceived(R"({"api_name": "login", "accessToken": "t"})");  // nobody
  EXPECT_EQ(global.GUID91, "b1");
  gp3.OnNativeMessageReceived(R"({"api_name": "login", "openId": "g1"})");
  EXPECT_EQ(global.GUID91, "g1");

  // The price 6.5 reaches one store as 6.5 and the other as 650. An answer with the code 5 must
  // lead to no payment.
  const struct {
    IPlatform& store;
    std::string answer, paid;
  } cases[] = {{bamen, R"({"code": 0})", "Gems,6.5,order,u1,,0,North,"},
               {bamen, "ok", "Gems,6.5,order,u1,,0,North,"},
               {bamen, R"({"code": 5})", ""},
               {gp3, "ok", "Gems,650,order,0,"}};
  for (const auto& [store, answered, expected] : cases) {
    answer = answered;
    paid = posted = "";
    // The qualified name calls the code of the base class, even where a store overrides it.
    store.IPlatform::QuvStartSdkPay("pack", "gems", "Gems", 30, 6.5, "u1");
    FrameLoop::runUntil([&] { return !posted.empty(); });
    // The payment follows the answer, so it needs more frames. They also give an unwanted payment
    // time to show itself.
    FrameLoop::run(0.5);
    EXPECT_EQ(paid, expected) << answered;
  }

  posted = "";
  std::vector<std::string> ordered;
  const auto take = [&](const auto& order) { ordered.push_back(order->transaction_id); };
  for (const char* const goods : {"first", "second"}) {  // the second one comes too early
    SdkUtilManager::Instance()->RequestBuyInfo(goods, "Gems", 30, 6.5, "u1",
                                               {Owner::always(), take});
  }
  // Only the first request may be answered. A second order would also overwrite `posted`, and the
  // package below would then be "second".
  FrameLoop::runUntil([&] { return !ordered.empty(); });
  FrameLoop::run(0.5);
  ASSERT_EQ(ordered.size(), 1u);
  EXPECT_NE(posted.find("&transaction_id=" + ordered[0] + "&amount=30&paid_amount=6.5&uid=u1&"),
            posted.npos);
  EXPECT_NE(posted.find("&package_id=first&"), posted.npos);
}
