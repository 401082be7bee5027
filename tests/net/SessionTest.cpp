// The services that all scenes share, and the log of what the player did.
#include <gtest/gtest.h>

#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "net/requests/ZVSnsData.h"
#include "net/session/CmdCallEvent.h"
#include "net/session/InstructionManager.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "tests/engine/store/Logged.h"

namespace {

// The log is a singleton that the tests share, and they count its entries from zero, so each needs
// it empty at its start.
struct ActionLog : testing::Test {
  // The pair 6, 7 is the building, as in the calls of AddAccelerateInstEx below, and the final 10
  // is what each call adds to "amount".
  static void train(int troop) { log()->StartTrainArmy(6, 7, troop, 1, 1, 1, 10); }
  static Sns::InstructionManager* log() { return Sns::InstructionManager::Instance(); }
  static int number(int entry, const char* key) {
    return log()->Instructions().at(entry).map()->get(key).as<int>();
  }
  static int entries() { return int(log()->Instructions().size()); }
};

// Three trainings of 10 grow one entry to amount 30 and repeat 3. The callback is told of the new
// entry but not of its growth, and the inner mark "can_append" does not show in what
// Instructions() hands out.
TEST_F(ActionLog, SameTroopsInARowAreOneEntry) {
  int told = 0;
  log()->SetActionDlg({Owner::always(), [&](const auto&) { ++told; }});
  for (int i = 0; i < 3; ++i) train(203);
  EXPECT_EQ(entries(), 1);
  EXPECT_EQ(number(0, "amount"), 30);
  EXPECT_EQ(number(0, "repeat"), 3);
  EXPECT_FALSE(log()->Instructions()[0].map()->contains("can_append"));
  EXPECT_EQ(told, 1);

  train(204);
  train(203);  // the first entry is closed by now
  EXPECT_EQ(entries(), 3);
  EXPECT_EQ(number(0, "amount"), 30);
}

// Hurrying building 6, 8 adds an entry but leaves the one of 6, 7 open, so the second training
// still joins it and there are 2 entries. Hurrying 6, 7 itself closes it: that makes entry 3, and
// the next training becomes entry 4.
TEST_F(ActionLog, TrainingAfterAHurriedQueueIsANewEntry) {
  constexpr int hurried = 31;
  train(203);
  log()->AddAccelerateInstEx(hurried, 6, 8, 1, -1, -1, 2, 5);  // another building
  train(203);
  EXPECT_EQ(entries(), 2);
  log()->AddAccelerateInstEx(hurried, 6, 7, 1, -1, -1, 2, 5);
  train(203);
  EXPECT_EQ(entries(), 4);
  EXPECT_EQ(number(0, "repeat"), 2);
}

TEST_F(ActionLog, TakesBackWhatWasNotUploadedInItsOrder) {
  SnsGlobal& clock = *Node::create("Services")->add<SnsGlobal>();
  std::vector<Action> uploads;
  for (const int troop : {203, 204, 205}) {
    clock.SetServerTime(troop);
    train(troop);
    // TakeAll() empties the log and returns the action that puts the entries back. The third
    // training is never taken, so the log is not empty when the first two return.
    if (troop < 205) uploads.push_back(log()->TakeAll());
  }
  // The oldest upload is given back first. Simply putting each in front of the log would yield
  // 204, 203, 205, but the entries must stand as 203, 204, 205.
  for (const Action& refused : uploads) refused();
  for (int i = 0; i < 3; ++i) EXPECT_EQ(number(i, "aid"), 203 + i);
}

struct Services : testing::Test {
  SnsGlobal& global = *Node::create("Services")->add<SnsGlobal>();
};

TEST_F(Services, ServerClockRunsOn) {
  // A float has steps of 128 at this size, so the half second survives only in a double. The whole
  // seconds still fit an int, whose limit is 2,147,483,647, and the fraction is cut off, not
  // rounded.
  global.SetServerTime(2'100'000'000.0);  // in 2036
  Clock::beginFrame(7.5);
  EXPECT_DOUBLE_EQ(global.GetServerTime(), 2'100'000'007.5);
  EXPECT_EQ(global.GetIntServerTime(), 2'100'000'007);
}

// A later copy neither takes over instance() when it is added nor clears it when it is destroyed.
TEST_F(Services, SecondCopyLeavesTheFirstInPlace) {
  Node* later = Node::create("Services");
  later->add<SnsGlobal>();
  later->destroyNow();
  EXPECT_EQ(SnsGlobal::instance(), &global);
}

TEST_F(Services, ServerMapsBecomeListsOfTheirEntries) {
  // Only "a" describes a building. A number, a map without the keys of a building and a null are
  // left out, and an empty base still yields a list, though an empty one.
  const JsonMap base{{"a", JsonMap{{"build_id", 1}, {"build_type", 7}, {"level", 3}}},
                     {"b", 5},
                     {"c", JsonMap{{"x", 1}}},
                     {"d", nullptr}};
  const JsonMap local = global.ToLocalBuildFormat(base);
  ASSERT_EQ(local.get("map").list()->size(), 1u);
  EXPECT_EQ(local.get("map").list()->front(), base.get("a"));
  EXPECT_TRUE(global.ToLocalBuildFormat({}).get("map").list()->empty());
}

TEST_F(Services, ABaseWithWhatCannotBeReadIsMarked) {
  const Provoked errors({"building 2 of a base cannot be read"});
  // The level is text on purpose: "3" can be read as a number and does not mark the base.
  const JsonMap mine{{"build_id", 1}, {"build_type", 7}, {"level", "3"}};
  const auto damaged = [&](const JsonValue& other) {
    // The building under test has the key "2", which the expected error names. "code" is no
    // building, and its plain 0 must not mark the base.
    return global.ToLocalBuildFormat({{"1", mine}, {"2", other}, {"code", 0}}).contains("damaged");
  };
  EXPECT_FALSE(damaged(mine));
  EXPECT_TRUE(damaged(nullptr));
  for (const char* const key : {"build_type", "level", "position", "build_id"}) {
    JsonMap untold = mine;
    untold[key] = nullptr;
    EXPECT_EQ(damaged(untold), key == std::string("build_type")) << "else it reads as 0";
    // A negative number, text that is no number, a map, and 4,000,000,000, which is more than an
    // int holds, are each refused for each of the four keys.
    for (const Value& wrong : {Value(-1), Value("x"), Value(JsonMap()), Value(4e9)}) {
      JsonMap other = mine;
      other[key] = wrong;
      EXPECT_TRUE(damaged(other)) << key << ": " << wrong.text();
    }
  }
}

TEST_F(Services, ChangesComeBackFromARefusedUpload) {
  PlayerData& player = *Node::create("Players")->add<PlayerManager>()->Player;
  player.InitGem(50);
  player.AddGem(-20);
  player.AddGold(100);
  player.deleteBuildingList = {7};
  Sns::InstructionManager::Instance()->AddSearchInst(0, 100);
  const auto upload = [] {
    const auto request = std::make_shared<CmdCallEvent>();
    EXPECT_TRUE(request->setData());
    return request;
  };
  // setData() moves the pending changes into the request. That is why a second request finds
  // nothing to send and GetAddGem() is back at 0.
  const auto refused = upload();
  EXPECT_FALSE(std::make_shared<CmdCallEvent>()->setData());  // all is on its way
  EXPECT_EQ(player.GetAddGem(), 0);
  player.AddGem(-5);
  // Giving back adds to what happened meanwhile and does not replace it: 50 - 20 - 5 leaves 25
  // gems, and the next upload carries that total together with the gold, the deleted building and
  // the instruction.
  refused->GiveBack();
  EXPECT_EQ(player.GetGem(), 25);
  // The map is copied because the request that owns it is gone at the end of this statement.
  const JsonMap again = *upload()->snsData->sendData;
  EXPECT_EQ(again.get("gem"), Value(25));
  EXPECT_EQ(again.get("gold"), Value(100));
  EXPECT_EQ(again.get("build_ids").list()->front(), Value(7));
  EXPECT_EQ(again.get("instructions").list()->size(), 1u);
  global.ReinitPlayerData();
  ::player().InitGem(40);
  EXPECT_EQ(::player().GetGem(), 40) << "the next login knows what was sent before it";
}

TEST_F(Services, CountdownsStayWithinTheirPhase) {
  SnsGameManager& session = *Node::create("Session")->add<SnsGameManager>();
  global.SetServerTime(1000);
  // The wait lasts 5 seconds from server time 1000. After 2 seconds 3 are left, and after 12 the
  // countdown stays at 0 instead of going to -7. From then on the battle needs a reset.
  session.WaitStartTime = 1000;
  EXPECT_EQ(session.GetWaitCountDownTime(), 5);
  EXPECT_FALSE(session.CheckUnPauseBattleNeedReset());
  Clock::beginFrame(2);
  EXPECT_EQ(session.GetWaitCountDownTime(), 3);
  Clock::beginFrame(10);
  EXPECT_EQ(session.GetWaitCountDownTime(), 0);
  EXPECT_TRUE(session.CheckUnPauseBattleNeedReset());
}

TEST(NewPlayer, OnlyAMadeUpNameIsAskedForAgain) {
  // The form is "g_" and eight digits; with seven the name counts as chosen by the player.
  EXPECT_TRUE(SnsGameManager::CheckEmptyNameFormat("g_12345678"));
  EXPECT_FALSE(SnsGameManager::CheckEmptyNameFormat("g_1234567"));
  EXPECT_FALSE(SnsGameManager::CheckEmptyNameFormat("Gerda_12345"));
}

}  // namespace
