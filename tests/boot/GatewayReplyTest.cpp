// What a gateway's reply changes in the running configuration.
#include <gtest/gtest.h>

#include "boot/start/GameDataLoader.h"
#include "boot/start/ServerConfig.h"
#include "boot/start/VersionCheckEx.h"
#include "core/json/RuntimeJSON.h"
#include "engine/store/Files.h"
#include "engine/store/Settings.h"
#include "net/requests/AssetsHelper.h"

namespace {

// Hands replies, written as JSON, to VersionCheckEx::ReplaceServerConfig and looks at what they
// leave in the loaded ServerConfig, in the stored settings and in GameDataLoader::sGateway. SetUp
// must first load the assets, since the pointer it takes is the configuration that the replies
// change and the tests read.
struct GatewayReply : testing::Test {
  void SetUp() override {
    Files::application("assets");
    running = AssetsHelper::Instance()->SvConfig();
    ASSERT_TRUE(running);
  }
  static void apply(const std::string& reply) {
    VersionCheckEx::ReplaceServerConfig(
        VqJson::RuntimeJSON::jsonDecode(reply).as<std::shared_ptr<JsonMap>>());
  }
  ServerConfig* running = nullptr;
};

// The text "4711" fits a number field and is converted, but the number 5 does not fit a text
// field, so "old" stays.
TEST_F(GatewayReply, ChangesFieldsThatFit) {
  running->snsCf.snsUrl = "old";
  apply(R"({"socketPort": "4711", "snsUrl": 5, "site_id": "YI_JIE", "title": "Hills",
            "channel_id": "c7", "languages": "2|8"})");
  EXPECT_EQ(running->socketCf.socketPort, 4711);
  EXPECT_EQ(running->snsCf.snsUrl, "old");
  EXPECT_EQ((*GameDataLoader::sGateway)->snsUrl, "") << "a number is no address";
  EXPECT_EQ(ServerConfig::IntSiteID(), 501);
  EXPECT_EQ(ServerConfig::ChannelId(), "c7");
  EXPECT_EQ(running->title, "Hills");
}

// With a code other than 0 the other fields are ignored, yet the reply itself is kept, so its code
// can still be read.
TEST_F(GatewayReply, ChangesNothingWhenItTellsAnError) {
  running->title = "kept";
  Settings::set("language", 1);
  apply(R"({"code": 3, "title": "new", "languages": "2", "socketPort": 9})");
  EXPECT_EQ(running->title, "kept");
  EXPECT_EQ(Settings::integer("language"), 1);
  EXPECT_EQ((*GameDataLoader::sGateway)->code, 3);
}

TEST_F(GatewayReply, KeepsTheLanguageAmongThoseListed) {
  for (const auto& [stored, expected] : {std::pair(1, 2), {8, 8}, {2, 2}}) {
    // A stored 1 is not in "2|8" and gives way to the first entry, 2; 8 and 2 are listed and stay.
    Settings::set("language", stored);
    apply(R"({"languages": "2|8"})");
    EXPECT_EQ(Settings::integer("language"), expected) << stored;
  }
}

TEST_F(GatewayReply, GivesNewPlayersItsFirstLanguage) {
  running->platformCf.site_id = PlatformConfig::SITE_ID::YI_JIE;  // whose own would be Chinese
  // This test stores no language, so the order of the list decides: 2 wins although 1 is listed
  // too.
  apply(R"({"languages": "2|1"})");
  EXPECT_EQ(Settings::integer("language"), 2);
}

TEST(SiteId, HasAShortText) {
  using Site = PlatformConfig::SITE_ID;
  const std::pair<int, const char*> cases[] = {
      {26, "26"}, {255, "DEV"}, {602, "IOS_Torvi_Jailbreak"}, {9999, "9999"}};
  for (const auto& [id, text] : cases) EXPECT_EQ(PlatformConfig::PlatformString(Site(id)), text);
}

}  // namespace
