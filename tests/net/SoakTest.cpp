// Plays on while the servers fail in every way they can. A normal test run does it for a moment;
// SOAK=60 makes it a minute and prints what happened.
#include <gtest/gtest.h>

#include <chrono>
#include <random>
#include <thread>

#include "backend/GameServer.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "engine/store/Json.h"
#include "game/player/PlayerManager.h"
#include "net/link/RefSocket.h"
#include "net/link/SocketMessageCenter.h"
#include "net/link/ZVChatProxy.h"
#include "net/requests/ZVSnsEvent.h"
#include "net/requests/ZVSnsProxy.h"
#include "tests/backend/RunningBackend.h"
#include "tests/engine/store/Logged.h"

namespace {

double memory() {  // MB in use by this process
  const std::string sizes = *Files::read("/proc/self/statm");
  return std::stod(text::split(sizes, ' ')[1]) * 4096 / 1e6;
}

// Levels of a few buildings go up and up, and are uploaded one by one.
struct Uploads {
  static constexpr int buildings = 40;

  void send() {
    const int building = ++sent % buildings, level = sent;
    ++waiting;
    const auto evt = std::make_shared<ZVSnsEvent>();
    evt->SetJsonData("api_name", "api.cmdsCall");
    evt->SetJsonData("uid", player);
    evt->SetJsonData(
        "build_list",
        ValueList{ValueMap{
            {"build_id", building}, {"build_type", 7}, {"position", building}, {"level", level}}});
    evt->SetSnsDlg({Owner::always(), [this, building, level](const auto& done) {
                      ++answered;
                      // After the last retry all that wait are dropped without a word.
                      lost = lost || done->CodeErr() == 408;
                      waiting = lost ? 0 : waiting - 1;
                      if (done->CodeErr() == 0) acknowledged[building] = level;
                      if (done->CodeErr() != 0) ++failed[done->CodeErr()];
                    }});
    ZVSnsProxy::Instance()->addToSendQueue(evt);
  }
  // What the server's file says is never older than what it has acknowledged.
  void check() const {
    const Value file =
        json::read(*Files::read(Files::data() + "/backend/players/" + player + ".json"));
    const Value stored = file.map()->get("buildings");
    for (const auto& [building, level] : acknowledged) {
      const Value record = stored.map()->get(std::to_string(building));
      ASSERT_TRUE(record.map()) << building;
      EXPECT_GE(record.map()->get("level").as<int>(), level);
      EXPECT_LE(record.map()->get("level").as<int>(), sent);
    }
  }

  std::string player;
  int sent = 0, answered = 0, waiting = 0;
  bool lost = false;                        // the server was given up
  std::map<int, int> acknowledged, failed;  // levels by building, failures by code
};

// Requests beside the queue, several at a time. Those that fail are dropped without a word.
struct Questions {
  void send() {
    const auto evt = std::make_shared<ZVSnsEvent>();
    evt->SetJsonData("api_name", "api.getServerTS");
    evt->isCrucial = false;
    evt->SetSnsDlg({Owner::always(), [this](const auto& done) {
                      --waiting;
                      answered += done->CodeErr() == 0;
                    }});
    ZVSnsProxy::Instance()->addToSendQueue(evt);
    ++sent, ++waiting;
  }
  int sent = 0, answered = 0, waiting = 0;
};

// Numbered commands that the game server sends unasked.
struct Notices {
  explicit Notices(SocketMessageCenter& link) {
    link.RegisterScmd(31003, {Owner::always(), [this](const auto&) { ++heard; }});
  }
  void send(GameServer& server) { server.send(Frame(31003).small(1).text(std::to_string(++sent))); }

  int sent = 0, heard = 0;
};

class Soak : public testing::Test {
 protected:
  void SetUp() override {
    Conf::GameplayConfManager::Instance()->ParseServerConf(ZVSnsProxy::CompressString(
        R"([{"key": "jsonNetErr", "data": "{\"heartBeat\": 1, \"timeOut\": 1, \"retryTimes\": 1}"}])"));
    Node::create("Players")->add<PlayerManager>();
    link = Node::create("Link")->add<SocketMessageCenter>();
    ZVChatProxy::Instance()->setChatConfig(RefDefs::F_GAME_SERVER, "127.0.0.1");
    ZVChatProxy::Instance()->setChatConfig(RefDefs::F_GAME_PORT, game.port());
    ZVSnsProxy& front = *ZVSnsProxy::Instance();
    play(0.1);
    front.setSnsConfig("serverUrl", backend.address("run.php"));
    front.setSnsConfig("timeouts", std::vector<float>{0.5f, 1, 1.5f, 2});
    front.setSnsConfig("sMinRetryInterval", 0.1f);
    link->CreateRequestSocket("a1", "Bob");
  }

  // Frames as long as they really take.
  void play(
      double length, const std::function<void()>& each = [] {}) {
    const auto now = [] {
      return std::chrono::duration<double>(std::chrono::steady_clock::now().time_since_epoch())
          .count();
    };
    for (double start = now(), last = start; last - start < length;) {
      each();
      std::this_thread::sleep_for(std::chrono::microseconds(200));
      FrameLoop::frame(now() - last);
      last = now();
    }
  }
  std::string logIn() {
    const auto login = std::make_shared<ZVSnsEvent>();
    login->SetJsonData("api_name", "api.loginDevice");
    login->SetJsonData("device_id", "device-7");
    login->SetJsonData("server_id", 1);
    login->IsLogin(true);
    ZVSnsProxy::Instance()->addToSendQueue(login);
    for (int i = 0; i < 60 && !login->LuaRecvData(); ++i) play(0.5);
    return login->LuaRecvData()->get("uid").text();
  }
  void misbehave() {
    static constexpr const char* web[] = {"cut", "long", "short", "garbled"};
    static constexpr const char* tcp[] = {"late seconds 1", "silent", "cut", "garbled", "length"};
    telling = WebRequest::post(backend.address("misbehave"),
                               std::string(web[chance() % std::size(web)]) + " times 1");
    telling->send();
    game.misbehave(chance() % 2 ? "well" : tcp[chance() % std::size(tcp)]);
    if (chance() % 20 == 0) game.hangUp();
  }

  const RunningBackend backend;
  GameServer game{{[](const std::string&) { return true; },
                   [](const std::string&) { return std::pair(1000, 500); }}};
  Ref<SocketMessageCenter> link;
  std::shared_ptr<WebRequest> telling;
  std::minstd_rand chance{1};
};

TEST_F(Soak, NothingThatWasAcknowledgedIsLost) {
  const Logged nonsense;  // that the servers send
  const char* const wanted = std::getenv("SOAK");
  const double length = wanted ? std::stod(wanted) : 3;
  Uploads uploads;
  Questions questions;
  Notices notices(*link);
  uploads.player = logIn();
  double early = 0;
  for (double gone = 0; gone < length; gone += 0.25) {
    misbehave();
    questions.waiting = 0;
    if (uploads.lost) logIn();  // as the game does after its dialog
    uploads.lost = false;
    play(0.25, [&] {
      if (!uploads.lost && uploads.waiting < 3) uploads.send();
      if (questions.waiting < 4) questions.send();
      notices.send(game);
    });
    if (gone < length / 3) early = memory();
  }

  // Both recover as soon as the servers do.
  game.misbehave("well");
  backend.misbehave("well");
  ZVSnsProxy::Instance()->clearQueue();
  uploads.waiting = 0;
  logIn();
  const int heard = notices.heard;
  uploads.send();
  for (int i = 0; i < 40 && (uploads.waiting > 0 || notices.heard == heard); ++i)
    play(0.25, [&] { notices.send(game); });
  EXPECT_EQ(uploads.acknowledged[uploads.sent % Uploads::buildings], uploads.sent);
  EXPECT_GT(notices.heard, heard);
  uploads.check();
  const double grown = memory() - early;
  if (!wanted) return;  // too short to tell
  EXPECT_LT(grown, 5);
  std::string failures;
  for (const auto& [code, times] : uploads.failed) failures += fmt::format(" {}: {}", code, times);
  fmt::print(
      "{} uploads, {} answered, failed by code{}; {} questions, {} answered; {} notices, {} heard; "
      "{:.1f} MB more\n",
      uploads.sent, uploads.answered, failures, questions.sent, questions.answered, notices.sent,
      notices.heard, grown);
}

}  // namespace
