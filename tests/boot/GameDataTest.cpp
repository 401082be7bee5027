// Settings of the game from an enciphered bundle, in place of those that come with the program.
#include <gtest/gtest.h>

#include "boot/login/LoginTaskManager.h"
#include "boot/start/GameDataLoader.h"
#include "boot/start/ServerConfig.h"
#include "engine/store/Bundle.h"
#include "engine/store/Codecs.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/StatisticsLogConfig.h"
#include "net/requests/AssetsHelper.h"
#include "net/session/SnsGlobal.h"
#include "tests/boot/PlayedGame.h"
#include "tests/engine/store/Logged.h"

namespace {

// Packs a settings file into an enciphered bundle, lets the game download it from the test server,
// and checks whether its values replace the game's own. enciphered() makes the bundle out of the
// helpers above it, and load() serves it together with the version reply that announces its
// checksum, then starts the game and requests the data. The numbers that scramble the key have to
// be the same in both.
std::string listed(std::string_view bytes) {
  std::vector<int> numbers;
  for (const unsigned char byte : bytes) numbers.push_back(byte);
  return fmt::format("[{}]", fmt::join(numbers, ","));
}

// As the tool does that makes the bundles: with the numbers 7 and 31 the key "secret!!" becomes
// this.
std::string scrambled(const std::string& key, int chain, int factor) {
  // Each byte is XORed with a running number that then takes in the plain byte, so a reader has to
  // recover the bytes in order. For "secret!!" with 7 and 31, 's' (115) becomes 7 ^ 115 = 116, and
  // the number becomes (7 * 31 + 115) % 256 = 76 for the 'e', which gives 41.
  std::string made;
  for (const unsigned char byte : key) {
    made += static_cast<char>(chain ^ byte);
    chain = (chain * factor + byte) % 256;
  }
  return made;
}

// Two bundles, one within the other: the inner holds the settings, and the outer holds the
// enciphered inner one beside what it takes to open it, the plain vector and the scrambled key.
// Bytes are written as lists of numbers, because JSON text cannot carry them raw. DES needs a key
// and a vector of 8 bytes each.
std::string enciphered(const std::string& key) {
  const std::string inner = Files::data() + "/inner", outer = Files::data() + "/outer";
  Files::write(inner + "/data/StatisticsLogConfig.json",
               R"({"is": "StatisticsLogConfig", "ServerUrl": "fresh"})");
  const std::string vector = "12345678";
  Files::write(outer + "/data/e.json",
               fmt::format(R"({{"is": "BloBundle", "a": {}}})",
                           listed(codec::encryptDes(Bundle::pack(inner), key, vector))));
  Files::write(outer + "/data/f.json", fmt::format(R"({{"is": "BloPacker", "a": {}, "b": {}}})",
                                                   listed(vector), listed(scrambled(key, 7, 31))));
  return Bundle::pack(outer);
}

struct GameData : PlayedGame {
  // True when the data is there, false when the game tells of a failure.
  bool load(const std::string& bundle, std::uint32_t crc) {
    // The version in the reply ends with the checksum that the download is measured against, so a
    // test can announce a wrong one for an intact bundle.
    serve({{"gamedata", bundle},
           {"replies.json", fmt::format(R"({{"report.requestGameDataVersion":
                                            {{"code": 0, "version": "3:{}"}}}})",
                                        crc)}});
    start();
    EXPECT_TRUE(reaches("Login"));
    // The GUID is filled in by the login; pausing before that would leave addresses unset, and
    // setting gameDataUrl earlier could see it overwritten.
    FrameLoop::runUntil([] { return !PlayerManager::instance()->Player->GUID.empty(); });
    LoginTaskManager::Instance()->Pause();  // the login has brought all addresses
    AssetsHelper::Instance()->SvConfig()->platformCf.gameDataUrl =
        server->address("gamedata?plat=");
    // These must be the numbers given to scrambled(), or the key comes out wrong.
    GameDataLoader::Instance()->cipherStart = 7;
    GameDataLoader::Instance()->cipherFactor = 31;
    bool there = false;
    GameDataLoader::RequestGameData(SnsGlobal::instance().get(),
                                    {Owner::always(), [&] { there = true; }});
    // Ends on success, on the message or after 20 seconds, so running out of time also counts as a
    // failure.
    FrameLoop::runUntil([&] { return there || says("The download failed"); }, 20);
    return there;
  }
  static std::string address() {
    return GameDataLoader::Load<StatisticsLogConfig>("StatisticsLogConfig")->ServerUrl;
  }
};

TEST_F(GameData, OfTheServerWins) {
  const std::string bundle = enciphered("secret!!");
  ASSERT_TRUE(load(bundle, codec::crc32(bundle)));
  EXPECT_EQ(address(), "fresh");
  EXPECT_FALSE(GameDataLoader::Load<ServerConfig>("StatisticsLogConfig")) << "of another type";
}

TEST_F(GameData, ThatArrivesDamagedIsToldOf) {
  const Provoked errors({"Fail to load game data"});
  const std::string bundle = enciphered("secret!!");
  // The bundle itself is whole and only the announced checksum is off by one, so the refusal comes
  // from that comparison alone.
  EXPECT_FALSE(load(bundle, codec::crc32(bundle) + 1));
  EXPECT_EQ(address(), "");
}

}  // namespace
