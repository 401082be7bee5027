// How long a login takes to have all tables ready that it finds in its cache, beside only unpacking
// and decoding their text. Some are parsed when the game first asks for them.
#include "boot/start/ServerConfig.h"
#include "compare.h"
#include "config/core/ConfKeysManager.h"
#include "config/core/ConfManagerFactory.h"
#include "config/shop/NewShopConfManager.h"
#include "core/json/RuntimeJSON.h"
#include "engine/object/Node.h"
#include "engine/store/Files.h"
#include "game/player/PlayerManager.h"
#include "net/requests/AssetsHelper.h"
#include "net/requests/ZVSnsConfig.h"
#include "net/requests/ZVSnsProxy.h"
#include "tests/backend/RunningBackend.h"

namespace {

// Takes the tables from the cache, or downloads those that are not there yet.
void load(const std::vector<Conf::AConf*>& managers) {
  for (Conf::AConf* const manager : managers) {
    bool done = false;
    manager->Init();
    manager->LoadAssets(nullptr, {Owner::always(), [&] { done = true; }});
    if (!done) FrameLoop::runUntil([&] { return done; });
  }
}

}  // namespace

int main() {
  const RunningBackend backend;
  const std::string folder = "cld_1_1";
  Node::create("Players")->add<PlayerManager>();
  ZVSnsConfig::Instance()->useHash = false;
  AssetsHelper::Instance()->SvConfig()->gameConfigUrl =
      backend.address("load_config_new.php?key=keys");
  Conf::AConf::SetChannelFolder(folder);

  std::vector<Conf::AConf*> managers = Conf::ConfManagerFactory::Instance()->Managers();
  load(managers);
  auto* const index = Conf::ConfKeysManager::Instance();
  index->SaveKeysToFile(nullptr);
  std::erase(managers, index);
  // It also asks the server for offers.
  std::erase(managers, Conf::NewShopConfManager::Instance());

  std::vector<std::string> files, texts;
  std::size_t size = 0;
  for (const std::string& file : Files::list(Files::data() + "/" + folder)) {
    files.push_back(*Files::read(Files::data() + "/" + folder + "/" + file));
    texts.push_back(ZVSnsProxy::DecompressBytes(files.back()));
    size += texts.back().size();
  }
  std::printf("%zu tables, %zu KB of text\n", files.size(), size / 1024);
  bench::compare(
      "all tables ready, beside decoding", [&] { load(managers); },
      [&] {
        for (const std::string& text : texts) VqJson::RuntimeJSON::jsonDecode(text);
      });
  bench::compare(
      "all tables ready, beside unpacking and decoding", [&] { load(managers); },
      [&] {
        for (const std::string& file : files)
          VqJson::RuntimeJSON::jsonDecode(ZVSnsProxy::DecompressBytes(file));
      });
}
