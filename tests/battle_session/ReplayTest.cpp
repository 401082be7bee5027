// Attacks on other cities as a player makes them, against the server: from the button at home to
// the result, and the same battle once more from the server's record of it.
#include <gtest/gtest.h>

#include "alliance/window/EmpireAndRankUI.h"
#include "base/nature/TombstoneData.h"
#include "base/scene/ZVGlobalDataManager.h"
#include "base/walls_and_items/DefenseItemManager.h"
#include "base/walls_and_items/EquipDefenseItem.h"
#include "base_ui/army/SoldierCard_Camp.h"
#include "battle_session/hud/BattleUI.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/replay/RecordEvent.h"
#include "battle_session/replay/ReplayManager.h"
#include "battle_session/requests/SaveBattleLogEvent.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "game/QELUtility.h"
#include "game/buildings/QELBuilding.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/QELAvatar.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/data/HeroData.h"
#include "net/session/SnsGameManager.h"
#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"
#include "tests/battle/FieldState.h"

namespace {

// Plays whole battles through the game's own screens against a running backend, and checks how
// they end, what they bring and how they are replayed. The helpers at the top lead from home into
// a battle, put units down, wait for the result and go home again, and they rely on being called
// in that order. For replays, a fight is reduced to an outcome, a record text or a diary of its
// steps, which is kept beyond the scene and compared with what the replay shows. Smaller tests
// feed hand-written replies and events straight to the code that reads them.
struct Outcome {
  int stars = 0, percent = 0;
  std::vector<int> fallen;  // unique ids
  // The fallen are compared in order too, so two outcomes are equal only if both scenes list their
  // buildings alike.
  bool operator==(const Outcome&) const = default;
};

// GoogleTest prints values through this operator, so a failed comparison reads like "3 stars,
// 100%, fallen: 4 9".
std::ostream& operator<<(std::ostream& out, const Outcome& outcome) {
  return out << outcome.stars << " stars, " << outcome.percent
             << "%, fallen: " << fmt::format("{}", fmt::join(outcome.fallen, " "));
}

// Only buildings count as fallen here; losses of the attacker do not show in the outcome. The
// scene must still be standing when this is called.
Outcome outcomeOf(HighLimitSceneManger& scene) {
  Outcome outcome{scene.star(), scene.overallDamageRatio(), {}};
  for (const Ref<QELBuilding>& building : scene.GetBattleBuildingList()) {
    if (!building->IsAlive()) outcome.fallen.push_back(building->uID);
  }
  return outcome;
}

// Starts at home and returns once the battle can be ended, with an army emptied so that the test
// alone decides who fights. The reference is to the active scene, so use it before going home.
BattleSceneManager& findOpponent() {
  Driver::click("Attack");
  Driver::waitFor("Find");
  Driver::wait(0.5f);
  Driver::click("Find");
  Driver::waitFor("End battle", 30);
  auto& battle = *QELCamera::ActiveScene<BattleSceneManager>();
  battle.military().clear();
  return battle;
}

// Sets the stock of one kind and taps the same cell once for each piece, 0.1 seconds apart. The
// kind is chosen before the first tap, because a tap carries only a place. The stock of other
// kinds is left as it was.
void putDown(BattleSceneManager& battle, QELObjectID kind, int count, MapPos cell) {
  battle.military()[kind] = count;
  battle.CalculateArmyCount();
  battle.curArmyID(kind);
  for (int i = 0; i < count; ++i) {
    battle.OnPress(nullptr, QELUtility::MapPosToWorldPos(cell, OT_Avatar));
    Driver::wait(0.1f);
  }
}

// Hero souls that were won are told over it, once the server has answered.
void awaitResult(float longest) {
  const char* const souls = "UIHeroSoulGifts(Clone)/OK";
  // Either sight ends this wait. The souls are closed first, and only then must the way home be
  // there.
  FrameLoop::runUntil([&] { return Driver::sees("Return home") || Driver::sees(souls); }, longest);
  if (Driver::sees(souls)) Driver::click(souls);
  Driver::waitFor("Return home");
}

// Expects a result that is shown or about to be. The second of waiting lets souls that arrive late
// appear, so that awaitResult can close them before the button beneath is clicked.
void goHome() {
  Driver::wait(1);
  awaitResult(10);
  Driver::click("Return home");
  Driver::waitFor("Attack", 30);
}

void openBattles() {
  QuvGameManager::instance()->empireAndRankUI->Init(EmpireAndRankUI::TabGroup::Mail);
  Driver::wait(2);
}

// Through the revenge, without a fight.
void lookAtAttacker() {
  openBattles();
  Driver::click("Revenge");
  Driver::waitFor("Yes");  // the shield is given up
  Driver::click("Yes");
  Driver::waitFor("End battle", 30);
  Driver::click("End battle");
  Driver::waitFor("Attack", 30);
  // The list is opened anew so that the caller can see what the visit has changed in it.
  openBattles();
}

// As it travels, but for the steps so far.
std::string recordOf() {
  const auto log = SaveBattleLogEvent::NewSetBattleLog();
  // Without the end time, the text taken after a fight and the one taken as its replay begins can
  // be compared whole.
  log->remove("battle_end_time");
  return Value(log).text();
}

TEST(Battles, HoweverTheyEndTheResultIsShown) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/game");
  game.name("Julia");
  const std::pair<const char*, std::function<void(BattleSceneManager&)>> ways[] = {
      {"the time is over, and the player is still asked",
       [](auto&) {
         Driver::click("End battle");
         // The question stays unanswered while the last second runs out.
         SnsGameManager::instance()->BattleTime = 1;
       }},
      {"the player has enough",
       [](auto&) {
         Driver::click("End battle");
         Driver::waitFor("OK");
         Driver::click("OK");
       }},
      {"nobody is left", [](BattleSceneManager& battle) {
         // The units are told to go by message, so the end does not depend on the enemy's fire.
         for (const Ref<QELAvatar>& unit : battle.GetArmyList()) {
           MessageRouter::instance()->SendSetStateMessage(STATE_Destroy, unit->uID, unit->uID, 0);
         }
       }}};
  // Three ways, each with the flag on and then off: i = 1 and i = 4 both take the second way, the
  // first with machine true, the other with false.
  for (int i = 0; i < 6; ++i) {
    const auto& [way, end] = ways[i % 3];
    const bool machine = i < 3;  // leads the screen, or else the screen itself
    SCOPED_TRACE(fmt::format("{}, machine: {}", way, machine));
    QuvGameManager::instance()->battleUI->usedFSM = machine;
    BattleSceneManager& battle = findOpponent();
    // Long enough that the clock does not end the battle before the chosen way does; the first way
    // then cuts it to 1.
    SnsGameManager::instance()->BattleTime = 60;
    putDown(battle, AID_Archer, 1, {5, 60});
    Driver::wait(1);
    // Proves that the result seen later comes from the chosen ending and was not there before.
    ASSERT_FALSE(Driver::sees("Return home"));
    end(battle);
    awaitResult(20);
    goHome();
  }
}

TEST(Battles, TheAllianceCastleCanTakeItsCardAlong) {
  const SampleData data;
  // The new row is added by replacing the start of the BattleViewTime row with itself and that
  // same start. This must happen before the backend is started with the folder.
  data.change("tables/cnf_gameplay.json", R"({"key": "BattleViewTime")",
              R"({"key": "AutoHideSoldierCardIds", "data": "99"}, {"key": "BattleViewTime")");
  const RunningBackend backend(0, "--game " + data.folder);
  const RunningGame game(backend, Files::data() + "/game");
  game.name("Julia");
  BattleSceneManager& battle = findOpponent();
  BattleUI& screen = *QuvGameManager::instance()->battleUI;
  battle.military()[AID_Archer] = 1;
  battle.military()[BID_SmallCastle] = 1;
  screen.enabled(false);
  screen.enabled(true);  // with the cards of these
  // Counts anew at each call, as cards may come and go between the checks.
  const auto cards = [&] {
    return screen.m_TroopsGrid->node().allBelow<SoldierCard_Camp>(false).size();
  };
  Driver::wait(0.5f);
  ASSERT_EQ(cards(), 2u);
  // The castle's one piece is used up and its card goes with it, from 2 cards to 1. The archer's
  // card remains, even after its own piece is placed below.
  putDown(battle, BID_SmallCastle, 1, {5, 60});
  Driver::wait(0.5f);
  EXPECT_EQ(cards(), 1u);
  putDown(battle, AID_Archer, 1, {5, 60});
  Driver::wait(0.5f);
  EXPECT_EQ(cards(), 1u) << "cards of troops stay";
}

TEST(Battles, NoTapComesTooEarly) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/game");
  game.name("Julia");
  for (const QELObjectID kind : {AID_Archer, TMID_MagicHeal, HID_Mercenary}) {
    SCOPED_TRACE(enumText(kind));
    Driver::click("Attack");
    Driver::waitFor("Find");
    Driver::wait(0.5f);
    Driver::click("Find");
    BattleSceneManager* known = nullptr;
    // Taps about every 0.02 seconds for some 12 seconds, beginning as soon as the scene exists and
    // not waiting for the button that findOpponent waits for. This way taps also fall into the
    // time when the battle is still being prepared.
    for (int frame = 0; frame < 600; ++frame) {
      Driver::wait(0.02f);
      const auto seen = QELCamera::ActiveScene<BattleSceneManager>();
      if (!seen) continue;
      // The exchange returns the former value, so the stock is set only when the scene is first
      // seen. Setting it again at later taps would hand out a new piece each time.
      if (!std::exchange(known, seen)) {
        seen->military() = {{kind, 1}};
        seen->CalculateArmyCount();
      }
      seen->curArmyID(kind);
      seen->OnPress(nullptr, QELUtility::MapPosToWorldPos({5, 60}, OT_Avatar));
    }
    // Hundreds of taps with a stock of 1 must use exactly one piece: neither none, because the
    // first came too early, nor several.
    EXPECT_EQ(known->consume().get(kind), 1);
    // The battle may already have ended by itself; then there is no button, and the result is
    // simply awaited.
    if (Driver::sees("End battle")) {
      Driver::click("End battle");
      Driver::waitFor("OK");
      Driver::click("OK");
    }
    awaitResult(20);
    goHome();
  }
}

TEST(Battles, WhatTheCampaignBringsIsKept) {
  const RunningBackend backend;
  const std::string folder = Files::data() + "/campaign";
  int gold = 0, food = 0;
  {
    // The first game lives only in this block. The second one, below, opens the same folder
    // against the same backend, so its figures are what outlasted the first.
    const RunningGame game(backend, folder);
    game.name("Julia");
    gold = game.player().GetGold();
    food = game.player().GetFood();
    for (const char* const next : {"Attack", "Map", "Stage1", "1", "Enter"}) {
      Driver::waitFor(next);
      Driver::click(next);
      Driver::wait(1);
    }
    Driver::waitFor("End battle", 30);
    auto& battle = *QELCamera::ActiveScene<BattleSceneManager>();
    battle.military().clear();
    putDown(battle, AID_Titan, 5, {5, 60});
    awaitResult(240);
    goHome();
    // One sending interval and a second more pass before the game closes, so that what is still
    // waiting can go out.
    Driver::wait(SnsGameManager::instance()->BuildSendInterval + 1);
  }
  const RunningGame game(backend, folder);
  // The gain is measured against the amounts noted before the battle: 500 gold at the start must
  // be 1900 now.
  EXPECT_EQ(game.player().GetGold(), gold + 1400);
  EXPECT_EQ(game.player().GetFood(), food + 1400);
}

TEST(Battles, WhoWasAttackedSeesThemAsTheyWere) {
  const std::string home = Files::data();
  std::string victim;
  {
    // This first run only brings the victim into being; her id is kept for the attacker, and her
    // folder is opened again for the replay.
    const RunningBackend backend;
    const RunningGame game(backend, home + "/victim");
    game.name("Livia");
    victim = game.player().GUID;
  }
  Outcome fought;
  std::string record;
  {
    // The data folder is set back to the one from the start before another backend is made.
    Files::data(home);
    const RunningBackend backend;  // to which she is not online
    const RunningGame game(backend, home + "/attacker", std::string(32, 'a'));
    game.name("Marcus");
    SnsGameManager::instance()->AttackPlayerWithID(victim, "", false);
    Driver::waitFor("End battle", 30);
    auto& battle = *QELCamera::ActiveScene<BattleSceneManager>();
    battle.military().clear();
    battle.military()[AID_Titan] = 3;  // or the battle ends with the archer
    putDown(battle, AID_Archer, 1, {5, 60});
    const Ref<QELObject> alone = battle.GetArmyList().back();
    // The reference can become empty once the archer is gone, so that counts as fallen as well.
    // Her death is needed for the check of the tombs later on.
    ASSERT_TRUE(FrameLoop::runUntil([&] { return !alone || !alone->IsAlive(); }, 60));
    putDown(battle, AID_Titan, 3, {5, 60});
    awaitResult(240);
    // Outcome and record are taken while the battle's scene is still there, before the way home.
    fought = outcomeOf(battle);
    record = recordOf();
    EXPECT_EQ(fought.stars, 3) << fought;
    goHome();
  }
  Files::data(home);
  const RunningBackend backend;  // nor is he now
  const RunningGame game(backend, home + "/victim");
  const auto& tombs = QuvData::ZVGlobalDataManager::Instance()->TsData();
  EXPECT_TRUE(tombs && !tombs->dead_army.empty()) << "who fell leaves something to her";
  Driver::waitFor("FastLogUI/Close");  // she is told at once
  Driver::click("FastLogUI/Close");
  openBattles();
  Driver::click("Replay");
  const ReplayManager& player = *ReplayManager::instance();
  // The start has to be awaited first: before it isReplay is false too, and the wait for the end
  // would be over at once.
  ASSERT_TRUE(FrameLoop::runUntil([&] { return player.isReplay; }));
  EXPECT_EQ(recordOf(), record) << "the server's record is the one that was sent";
  ASSERT_TRUE(FrameLoop::runUntil([&] { return !player.isReplay; }, 300));
  // Stars, percentage and fallen buildings must all come out as in the fight, though nobody taps
  // this time.
  EXPECT_EQ(outcomeOf(*QELCamera::ActiveScene<ReplaySceneManager>()), fought);
  goHome();
  lookAtAttacker();
  EXPECT_FALSE(Driver::sees("Revenge")) << "a look uses it up";
}

// Notes after each step of a battle or its replay how everybody is.
class Diary : public Component {
 public:
  // The index is the step, and an empty page means that nothing was noted for it.
  std::vector<std::string> pages;

  // Pages are filed under the manager's own step count, so the same index means the same step in
  // battle and replay. If the first step noted is 3, the list grows to 4 pages, of which 0 to 2
  // stay empty. The list never shrinks when a lower count comes, and a page written twice keeps
  // the later text.
  void onStep() override {
    const ReplayManager& replay = *ReplayManager::instance();
    if (!replay.isReplay && !replay.isRecording) return;
    if (!QELCamera::ActiveScene<HighLimitSceneManger>()) return;
    const size_t step = replay.fixedUpdateCount();
    pages.resize(std::max(pages.size(), step + 1));
    pages[step] = FieldState::text();
  }
  DESCRIBED(Diary)
};

DESCRIBE(Diary, Component) {}

// The reference points into the component, so it holds only as long as the new node does. Copy the
// pages to keep them longer.
std::vector<std::string>& keepDiary() { return Node::create("Diary")->add<Diary>()->pages; }

constexpr int rest = 1800;  // seconds

// Everybody begins with a large city, with guards, traps and troops, and with heroes, one of whom
// is wounded.
void makeStrong(const SampleData& data) {
  // Must outlive the list of changes, which holds only a pointer to its characters.
  const std::string restsUntil = std::to_string(std::time(nullptr) + rest);
  std::string player = *Files::read("backend/data/new_player.json");
  const std::pair<const char*, const char*> changes[] = {
      {R"("town": 1)", R"("town": 7)"},
      {R"("solider_levels": "1;1;1;1;1;1)", R"("solider_levels": "5;5;5;5;5;5)"},
      {R"("castle_soldiers": [])",
       R"("castle_soldiers": [{"avatar_id": 203, "level": 4, "num": 8},
                              {"avatar_id": 202, "level": 4, "num": 5}])"},
      {R"("hero_list": [)",
       R"("hero_list": [
          {"hero_id": 601, "level": 10, "slot_index": 1, "hp": -1, "exp": 0,
           "recover_start_time": 0, "position": 960, "star": 1},
          {"hero_id": 602, "level": 10, "slot_index": 2, "hp": -1, "exp": 0,
           "recover_start_time": RESTS, "position": 1000, "star": 1},
          {"hero_id": 603, "level": 10, "slot_index": 0, "hp": -1, "exp": 0,
           "recover_start_time": 0, "position": -1, "star": 1},)"},
      {"RESTS", restsUntil.c_str()}};
  // The order matters: RESTS enters the text with the heroes and is filled in by the last change.
  // Were that one moved to the front, it would find nothing to replace.
  for (const auto& [from, to] : changes) player = text::replace(player, from, to);
  // Both files go into the folder that the backend is given with --game, so this has to run before
  // the backend starts.
  Files::write(data.folder + "/new_player.json", player);
  Files::write(data.folder + "/new_player.txt", *Files::read("backend/data/maps/town7.txt"));
}

TEST(Battles, AreSeenAgainStepByStep) {
  const SampleData data;
  makeStrong(data);
  const std::string home = Files::data(), options = "--game " + data.folder;
  std::string victim;
  {
    const RunningBackend backend(0, options);
    const RunningGame game(backend, home + "/victim");
    game.name("Livia");
    victim = game.player().GUID;
  }
  std::vector<std::string> fought;
  {
    Files::data(home);
    const RunningBackend backend(0, options);
    const RunningGame game(backend, home + "/attacker", std::string(32, 'a'));
    game.name("Marcus");
    SnsGameManager::instance()->AttackPlayerWithID(victim, "", false);
    Driver::waitFor("End battle", 30);
    const std::vector<std::string>& diary = keepDiary();
    auto& battle = *QELCamera::ActiveScene<BattleSceneManager>();
    battle.military().clear();
    // A list keeps this order, which a map by kind would not. With 0.1 seconds after each of the
    // 57 pieces, placing them takes at least 5.7 seconds, so the first ones fight while others
    // still arrive.
    for (const auto& [kind, count] :
         std::initializer_list<std::pair<QELObjectID, int>>{{AID_Footman, 25},
                                                            {AID_Archer, 20},
                                                            {BID_SmallCastle, 1},
                                                            {HID_Centurion, 1},
                                                            {HID_Athena, 1},
                                                            {HID_Anthony, 1},
                                                            {AID_Cavalry, 4},
                                                            {AID_Flamen, 3},
                                                            {TMID_MagicHeal, 1}}) {
      putDown(battle, kind, count, {121, 60});
    }
    putDown(battle, TMID_MagicEarthquake, 1, {94, 60});
    awaitResult(240);
    // A copy, made while the component that holds the pages is still there.
    fought = diary;
    goHome();
  }
  Files::data(home);
  const RunningBackend backend(0, options);
  // Moves the clock by 3600 seconds, past the 1800 that makeStrong gave the wounded hero. The
  // replay thus runs when his state at home is no longer that of the fight.
  backend.moveClock(2 * rest);  // the wounded have recovered
  const RunningGame game(backend, home + "/victim");
  Driver::click("FastLogUI/Close");
  openBattles();
  Driver::click("Replay");
  const ReplayManager& player = *ReplayManager::instance();
  ASSERT_TRUE(FrameLoop::runUntil([&] { return player.isReplay; }));
  // A second diary, for the replay; the one from the battle lives on only as the copy in fought.
  const std::vector<std::string>& seen = keepDiary();
  ASSERT_TRUE(FrameLoop::runUntil([&] { return !player.isReplay; }, 300));
  int compared = 0;
  for (size_t step = 0; step < seen.size(); ++step) {
    // The battle may have begun before its diary.
    if (seen[step].empty() || fought.at(step).empty()) continue;
    // Stops at the first step that differs, since later ones would mostly differ as a consequence.
    // A replay with pages beyond the battle's last one fails as well, because at throws there.
    ASSERT_EQ(seen[step], fought[step]) << "at step " << step << " of " << seen.size();
    ++compared;
  }
  // Guards against a test that passes because nearly all pages were empty and skipped.
  EXPECT_GT(compared, 1000);
}

// The one before may have been about a city with bombs on its towers.
TEST(Battles, RecordsBringNothingFromTheOneBefore) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/game");
  // Reads a reply as the game does and then asks whether the building with id 5 has a defence
  // item.
  const auto hasBomb = [](const std::string& reply) {
    GetBattleLogEvent::FillBattleLogData(*VqJson::RuntimeJSON::jsonDecode(reply).map());
    return QuvData::DefenseItemManager::Instance()->FindDefenseItem(5) != nullptr;
  };
  QuvGameManager::instance()->BuildToReplay();
  EXPECT_TRUE(hasBomb(R"({"log": {}, "map_extra_defence":
      {"equip_defense_items": [{"item_code": "2060001", "build_id": 5}]}})"));
  // This reply has no map_extra_defence at all, so the item from the reply before must be cleared
  // even when nothing replaces it.
  EXPECT_FALSE(hasBomb(R"({"log": {}})"));
}

TEST(Battles, RecordedHeroesKnowTheirPostAtHome) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/game");
  QuvGameManager::instance()->BuildToReplay();
  // The post is pasted into the reply as text, so that it can also be left out entirely. Place 0
  // is read after each reply, so the second call must find its own record there and not the first
  // one's.
  const auto postOf = [](const std::string& post) {
    GetBattleLogEvent::FillBattleLogData(
        *VqJson::RuntimeJSON::jsonDecode(
             R"({"log": {"playdata": [{"uid": 7, "oid": 601, "position": 5000, "level": 1)" + post +
             "}]}}")
             .map());
    const RecordData& came = PlayerManager::instance()->battleData->BattleReplayData.at(0);
    EXPECT_EQ(came.data->leftTopPos, 5000);
    // The cast to a reference throws if the record was not read as hero data, which also fails the
    // test.
    return dynamic_cast<const HeroData&>(*came.data).defencePos;
  };
  EXPECT_EQ(postOf(R"(, "defence": 960)"), 960);
  // A record without a post must give -1, and neither 0 nor the place in battle, 5000.
  EXPECT_EQ(postOf(""), -1);
}

TEST(Battles, EventsOfEveryKindTravel) {
  // The closing bracket is missing on purpose: the unknown entries are appended for reading, and a
  // plain bracket for the comparison.
  const std::string events =
      R"([{"sender":8, "releaseTime":1, "msgType":0, "recvier":7}, )"
      R"({"rover":9, "x":"-1.250", "z":"3.000", "releaseTime":2, "msgType":1, "recvier":7}, )"
      R"({"newUid":100005, "releaseTime":3, "msgType":2, "recvier":601}, )"
      R"({"rovers":[3, 4], "releaseTime":4, "msgType":3, "recvier":7}, )"
      R"({"sender":8, "toState":14, "releaseTime":5, "msgType":5, "recvier":7}, )"
      R"({"sender":7, "mode":1, "releaseTime":6, "msgType":6, "recvier":7}, )"
      R"({"tgtPos":500, "releaseTime":7, "msgType":7, "recvier":7}, )"
      R"({"tgtUid":-1, "hits":[10, 11], "releaseTime":8, "msgType":8, "recvier":7})";
  // Three numbers that stand for no event here, one of them negative, and an entry that is not
  // even an object. None of them may disturb the eight before.
  const std::string unknown = R"(, {"msgType":4},{"msgType":9},{"msgType":-1},5])";
  auto& mapper = *VqJson::JsonDataReflector::Instance();
  Node::create("Replay")->add<ReplayManager>();
  using Events = std::vector<std::shared_ptr<RecordEvent>>;
  auto read = mapper.getCustomGenericObjectFromArray<Events>(
      VqJson::RuntimeJSON::jsonDecode(events + unknown));
  // Entries that became no event are null and are dropped before writing.
  std::erase(read, nullptr);
  // Compared as text, so the order of the keys and the form of numbers, such as "-1.250" with its
  // three decimals, must survive the round trip too.
  EXPECT_EQ(VqJson::RuntimeJSON::jsonEncode(mapper.getArrayFromGenericObject(read)), events + "]");
}

}  // namespace
