// Advertisements and videos that pay, and shared texts, in the running game. The SDKs are played by
// the test.
#include <gtest/gtest.h>

#include "channels/sharing/ShareSDKDevParams.h"
#include "channels/sharing/ShareSDKUIRoot.h"
#include "channels/stores/HuaweiProxy.h"
#include "engine/device/NativeBridge.h"
#include "engine/store/Resources.h"
#include "engine/widgets/Label.h"
#include "game/scenes/QuvGameManager.h"
#include "net/session/SnsGlobal.h"
#include "tests/api/RunningGame.h"
#include "tests/engine/store/Logged.h"
#include "ui/dialogs/GemPromptBox.h"
#include "ui/dialogs/PopupTips.h"

namespace {

// Opens the screens for adverts and sharing in a running game, with NativeBridge functions that
// take the place of the SDKs and note how they are called. The functions are added before the
// proxy or ShareSDKDevParams is set up. The tests then click like a player, send the SDK's answers
// themselves and compare the player's gems and gold, or the shared content.
Node* show(const char* screen) {
  Node* const prompts = QuvGameManager::instance()->gemPrompUI->node().parent();
  Node* const shown = Node::instantiate(Resources::load<Node>(screen), prompts);
  Driver::wait(2);
  return shown;
}

// Used for the adverts, the videos and the present alike, which all ask before they give.
void agree() {
  Driver::waitFor("Get it");
  Driver::click("Get it");
  Driver::wait(1);
}

}  // namespace

TEST(Adverts, PayOnceForEachThatWasSeen) {
  const Provoked errors({"SetUp I have a platform proxy"});
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/adverts");
  game.name("Cato");
  std::string played;
  // What Instance returns, "sdk", is the name under which the next three functions are added.
  NativeBridge::add("com.mostrelYijie.vendralor.ZVSdk", "Instance",
                    [](const auto&) { return Value("sdk"); });
  NativeBridge::add("sdk", "GetChannelId", [](const auto&) { return Value("c1"); });
  NativeBridge::add("sdk", "IsSupportAd", [](const auto&) { return Value(true); });
  NativeBridge::add("sdk", "PlayAd", [&](const auto&) {
    played += "advert ";
    return Value();
  });
  NativeBridge::add("TessaroSdk", "showVideoPop", [&](const auto&) {
    played += "video ";
    // The success is reported while showVideoPop is still running, so the reward has to cope with
    // an answer that comes before the call returns.
    NativeBridge::answer("_TessaroVideoSdk", "videoShowSuccess", "");
    return Value();
  });
  auto* const store = Node::create("Store")->add<QuvSP::HuaweiProxy>();
  store->SetUp();

  const int gems = game.player().GetGem(), gold = game.player().GetGold();
  Node* const adverts = show("UIMobAdController");
  Driver::click("Free reward");
  agree();
  EXPECT_EQ(played, "advert ");
  // Starting the advert pays nothing yet; the gems come with the SDK's message below.
  EXPECT_EQ(game.player().GetGem(), gems);
  for (int i = 0; i < 2; ++i) {  // the SDK may repeat itself
    store->OnNativeMessageReceived(R"({"api_name": "RewardAd", "msg": "seen"})");
    Driver::wait(1);
    // The sum is the same in both rounds: the second message finds no advert left to pay for.
    EXPECT_EQ(game.player().GetGem(), gems + 5);
  }
  adverts->destroy();

  show("UITessaroController");
  EXPECT_FALSE(Driver::sees("Free video 1"));  // not due yet
  Driver::click("Free video 2");
  agree();
  EXPECT_EQ(played, "advert video ");
  EXPECT_EQ(game.player().GetGold(), gold + 2000);
  Driver::click("Free video 3");  // a present, without a video
  agree();
  EXPECT_EQ(played, "advert video ");
  // These are the 5 gems of the advert and 2 of the present. That no video was played shows in the
  // unchanged text above.
  EXPECT_EQ(game.player().GetGem(), gems + 7);
}

TEST(Sharing, SendsTheTextWithAPictureOfTheCity) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/sharing");
  game.name("Cato");
  App::info().platform = Platform::Android;
  std::vector<Value> shared;
  for (const char* name : {"setCallbackObjectName", "open", "close"}) {
    NativeBridge::add("ShareSDK", name, [](const auto&) { return Value(); });
  }
  NativeBridge::add("ShareSDK", "shareContent", [&](const std::vector<Value>& arguments) {
    shared = arguments;
    return Value();
  });
  ShareSDKDevParams::Init();
  Node* const panel = show("ShareSDKUIRoot");
  // The full path picks the button of this very panel.
  Driver::click(panel->path() + "/m_OpenShareBtn");
  Driver::wait(1);
  Driver::click("Microblog");  // there is nothing to say yet
  EXPECT_TRUE(shared.empty());
  Driver::click("m_Input");
  Driver::type("Come and see");
  Driver::click("Microblog");
  // The lines below index the arguments, so a wrong count has to end the test here.
  ASSERT_EQ(shared.size(), 3u);
  EXPECT_EQ(shared[0], Value(1));
  const ValueMap& content = *shared[1].map();
  EXPECT_EQ(content.get("content"), Value("Come and see"));
  // The image is passed as the path of a file, which must exist by now and be readable.
  const Ref<Texture> picture = Texture::load(content.get("image").text());
  ASSERT_TRUE(picture);
  // At a height of 480 a picture of 16:9 is 853.3 wide, and the fraction is dropped.
  EXPECT_EQ(Vec2(float(picture->width), float(picture->height)), Vec2(853, 480));

  (**shared[2].get<Value::Call>())({int(ShareSDKState::Success), 1, {}, {}, true});
  // The third argument was a callback, just called with a success as the SDK would do; its outcome
  // is told to the player in the tips.
  const std::string tips = SnsGlobal::instance()->popupTips->get<Label>()->text();
  EXPECT_NE(tips.find("Shared with Microblog"), tips.npos) << tips;
}
