// The loose files that a server publishes, from its list to the data folder.
#include <gtest/gtest.h>

#include "config/core/ConfKeysManager.h"
#include "config/core/ServerAssetsManager.h"
#include "engine/object/Node.h"
#include "engine/store/Codecs.h"
#include "engine/store/Files.h"
#include "engine/time/FrameLoop.h"
#include "net/requests/ZVSnsProxy.h"
#include "tests/engine/store/Logged.h"
#include "tests/engine/web/Peer.h"

using Conf::ServerAssetsManager;

namespace {

// Has no behaviour of its own; it is merely the component that LoadAssets is given.
struct Runner : Component {
  DESCRIBED(Runner)
};

// Takes the server's files, each with this text in it, as a login does.
void receive(const std::vector<std::string>& names, const std::string& text) {
  // Declared before the server because the handler refers to it, and filled only later, since its
  // rows need the server's address. It must be complete before LoadAssets asks for /list.
  std::string list;
  const Peer server([&](Peer::Link& link) {
    reply(link, "200 OK", readRequest(link).starts_with("GET /list") ? list : text);
  });
  // The key table leads the manager to /list, and each row of that list leads to /file with the
  // digest of the text served there.
  JsonList rows, keys{JsonMap{{"key", "cnf_client_file_assets"}, {"url", server.address("/list")}}};
  for (const std::string& name : names)
    rows.push_back(JsonMap{
        {"fileName", name}, {"fileUrl", server.address("/file")}, {"md5", codec::md5Text(text)}});
  list = ZVSnsProxy::CompressString(ZVSnsProxy::jsonEncode(rows));
  Conf::ConfKeysManager::Instance()->ParseServerConf(
      ZVSnsProxy::CompressString(ZVSnsProxy::jsonEncode(keys)));
  bool listed = false;
  Component* const runner = Node::create("runner")->add<Runner>();
  ServerAssetsManager::Instance()->LoadAssets(runner, {Owner::always(), [&] { listed = true; }});
  ASSERT_TRUE(FrameLoop::runUntil([&] { return listed; }, 10));
  // After the list is reported, the frame loop goes on running for the files themselves. The time
  // grows with the list: ten names give 0.3 * 11 = 3.3.
  FrameLoop::run(0.3f * static_cast<float>(names.size() + 1));
}

// A missing file reads as "nothing", which differs from every text that the test sends or writes.
std::string kept(const std::string& name) {
  return Files::read(Files::data() + "/" + name).value_or("nothing");
}

}  // namespace

DESCRIBE(Runner, Component) {}

TEST(ServerFiles, ReplaceOnlyWhatAServerHasSent) {
  const Provoked errors({"is refused"});
  // None of these may end up with the server's text. Among them are the device's id, keys and
  // settings with their copies, the cached list itself, a path with a leading "./", a file the
  // player already has and the name of a folder.
  const std::vector<std::string> own{"UDID.bin",
                                     "UDID.bin.copy",
                                     "settings.json.copy",
                                     "./secrets.key",
                                     "secrets.key.copy",
                                     "device.key",
                                     "cnf_client_file_assets.quv",
                                     "u_screenshot.png",
                                     "maps"};
  Files::write(Files::data() + "/u_screenshot.png", "mine");
  // Makes "maps" a folder with something in it, so the entry "maps" in the list would have to
  // replace a folder by a file.
  Files::write(Files::data() + "/maps/own.json", "mine");
  std::vector<std::string> names = own;
  names.push_back("pictures/new.png");
  // In the second round new.png exists already but may be replaced, since it came from a server;
  // the other names are still refused.
  for (const char* text : {"first", "second"}) {
    receive(names, text);
    EXPECT_EQ(kept("pictures/new.png"), text);
    EXPECT_EQ(kept("u_screenshot.png"), "mine");
    EXPECT_EQ(kept("maps/own.json"), "mine");
    for (const std::string& name : own) EXPECT_NE(kept(name), text) << name;
  }
  // The list is the same as in the last round, so only the bytes on the disk can tell that the
  // file has to be fetched again.
  Files::write(Files::data() + "/pictures/new.png", "damaged");
  receive(names, "second");
  EXPECT_EQ(kept("pictures/new.png"), "second");
  // A list without new.png must not wipe out the knowledge that a server sent it, or "third" could
  // not replace it.
  receive({}, "");  // it may come back later
  receive(names, "third");
  EXPECT_EQ(kept("pictures/new.png"), "third");
}
