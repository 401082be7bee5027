// The wars between alliances and the ladder, as replies bring them: phases by the server's clock,
// members and troops that are brought up to date, and what the screens make of it.
#include <gtest/gtest.h>

#include "alliance/guild/GuildRankData.h"
#include "alliance/ladder/LadderConfgData.h"
#include "alliance/ladder/LadderData.h"
#include "alliance/ladder/UpwardsLadderListViewUI.h"
#include "alliance/older_war/EWarEvent.h"
#include "alliance/older_war/RequestBaseStatus.h"
#include "alliance/war/EWarBattleMember.h"
#include "alliance/war/EWarDataManager.h"
#include "alliance/war/EWarFree.h"
#include "alliance/war/GetUnionWarDataEvent.h"
#include "alliance/war_map/EWarBattleMap.h"
#include "alliance/war_map/EWarBattleOverview.h"
#include "alliance/war_map/EWarBlockHouse.h"
#include "alliance/war_preparation/EWarSendSoldierController.h"
#include "alliance/war_preparation/EWarSendSoldierEvent.h"
#include "alliance/war_results/BattleResultDetailData.h"
#include "alliance/war_results/EWarStatistics.h"
#include "alliance/window/EmpireTopCardUI.h"
#include "core/json/RuntimeJSON.h"
#include "engine/draw/Display.h"
#include "engine/object/Node.h"
#include "engine/store/Files.h"
#include "engine/store/Resources.h"
#include "engine/time/FrameLoop.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/UiRoot.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "net/requests/ZVSnsData.h"
#include "net/requests/ZVSnsManager.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGlobal.h"
#include "tests/engine/store/Logged.h"
#include "tests/game/Base.h"

using EWar::EWarDataManager;

namespace {

// Copies only the wanted part out of a window's prefab, without a parent, so that a test needs no
// complete window. The name must load and the window must contain a Screen, since both results are
// dereferenced.
template <class Screen>
Screen& partOf(const char* window) {
  const auto* const whole = Resources::load<Node>(window);
  return *Node::instantiate(whole->firstBelow<Screen>(true), nullptr);
}

// Sets up what the screens need: assets, a small display, the services and a root to open them
// under. Replies are built from text and handed over directly, so none has to come from a server.
struct AllianceWar : testing::Test {
  AllianceWar() {
    Files::application("assets");
    Display::open(480, 270, false);
    Node* const services = Node::create("GlobalObject");
    // The calendar below counts from this time, and GUID is what marks the player among the
    // members.
    services->add<SnsGlobal>()->SetServerTime(1000);
    services->add<PlayerManager>()->Player->GUID = "me";
    screens = Node::create("UI");
    screens->add<UiRoot>();
  }

  // Makes a request look answered by giving it the parsed text and the code, so that Data or
  // decode can be called on it. The text must be a JSON object.
  template <class Request>
  static std::shared_ptr<Request> reply(const std::string& json) {
    auto request = std::make_shared<Request>();
    request->snsData->recvData =
        VqJson::RuntimeJSON::jsonDecode(json).as<std::shared_ptr<JsonMap>>();
    request->snsData->codeErr = ZVSnsEvent::jsToInt(request->snsData->recvData->get("code"));
    return request;
  }

  static std::string phase() {
    const auto active = EWarDataManager::Instance()->ActiveCalendar();
    return active ? active->state : "none";
  }

  // Throwing ends the test with a message where a null screen would be dereferenced.
  template <class Screen>
  Screen& opened() const {
    Screen* const screen = screens->firstBelow<Screen>();
    if (!screen) throw std::runtime_error("the screen did not open");
    return *screen;
  }

  // Bound before the body of the constructor runs, so before the services exist.
  EWarDataManager& war = *EWarDataManager::Instance();
  Ref<Node> screens;
};

TEST_F(AllianceWar, GoesThroughItsPhasesByTheClockOfTheServer) {
  // Times are relative to the server's 1000: signup began at 900 and ready begins at 1050.
  const auto told = reply<GetUnionWarDataEvent>(R"({"code": 0, "is_sign_up": 0, "calendar": [
      {"state": "signup", "time": -100}, {"state": "ready", "time": 50}]})");
  war.Data(told->Data());
  EXPECT_EQ(phase(), "signup");
  EXPECT_EQ(war.NextCalendar()->state, "ready");
  EXPECT_EQ(war.NextCalendarTime(), 50);
  EXPECT_EQ(war.NextCalendarState("battle"), nullptr);

  SnsGlobal::instance()->SetServerTime(1050);
  EXPECT_EQ(phase(), "ready");
  // After the last phase the first one counts as next, with no time left to wait.
  EXPECT_EQ(war.NextCalendar()->state, "signup");
  EXPECT_EQ(war.NextCalendarTime(), 0);
  EXPECT_EQ(war.NextCalendarState("signup"), nullptr);  // it lies before the present one

  // Before 900 no phase has begun.
  SnsGlobal::instance()->SetServerTime(10);
  EXPECT_EQ(phase(), "none");
}

TEST_F(AllianceWar, BringsMembersAndTheirTroopsUpToDate) {
  const auto members = [](const std::string& json) {
    return reply<UnionGetJoinMembersEvent>(json)->Data();
  };
  const auto held = members(R"({"code": 0, "join_members": [
      {"uid": "a", "lost_star": 0, "castle_soldiers": [
          {"avatar_id": 203, "level": 2, "num": 4}, {"avatar_id": 203, "level": 3, "num": 1}]},
      {"uid": "b", "lost_star": 1}]})");
  // The update is merged into what is held. Member a changes, b is not mentioned and stays, and c
  // is unknown and not added. Troops are told apart by avatar_id and level: a number of 0 removes
  // 203 of level 3 and adds no 204, the 7 of 205 are new, and 203 of level 2 keeps its 4.
  held->CloneProperties(*members(R"({"code": 0, "join_members": [
      {"uid": "a", "lost_star": 2, "castle_soldiers": [
          {"avatar_id": 203, "level": 3, "num": 0}, {"avatar_id": 204, "level": 1, "num": 0},
          {"avatar_id": 205, "level": 1, "num": 7}]},
      {"uid": "c"}]})"),
                        true);
  ASSERT_EQ(held->join_members.size(), 2);
  EXPECT_EQ(held->join_members[0]->lost_star, 2);
  EXPECT_EQ(held->join_members[1]->lost_star, 1);
  std::string troops;
  for (const auto& entry : held->join_members[0]->castle_soldiers) {
    troops += fmt::format("{}x{}/{} ", entry->num, entry->avatar_id, entry->level);
  }
  EXPECT_EQ(troops, "4x203/2 7x205/1 ");
}

TEST_F(AllianceWar, ShowsHowItEnded) {
  const Logged log;  // nobody answers what the screens ask
  EWar::EWarFree::Open(screens);
  EWar::EWarStatistics::Open(screens, -1, 0);
  FrameLoop::frame(0.02);
  // Both replies carry the same summary, so both screens must show 7-5 from all_win_star and
  // opp_win_star.
  const std::string summary = R"("result_summary": {"is_win": 1, "all_win_star": 7,
      "opp_win_star": 5, "my_union": {"name": "[ff0000]Legion"}, "opp_union": {"name": "Gauls"}})";
  auto& result = opened<EWar::EWarFree>();
  result.OnFreeDataReceived(reply<EWar::EWarGetFreeDataEvent>(
                                R"({"code": 0, "all_reward": {"gold": 300}, )" + summary + "}")
                                ->Data());
  EXPECT_EQ(result.uiResult.txtStar->text(), "7-5");
  EXPECT_EQ(result.uiRewards.txtGold->text(), "300");
  // The name contains a colour tag; with markup off it is shown as it was typed.
  EXPECT_FALSE(result.myTeam.txtName->markup);

  auto& statistics = opened<EWar::EWarStatistics>();
  statistics.OnRecordReceived(reply<EWar::EWarGetWarRecordEvent>(
                                  R"({"count": {"my_union": {"win_attacks": 9}}, )" + summary + "}")
                                  ->Data());
  const auto& record = *statistics.uiOverview;
  EXPECT_EQ(record.title.txtScores->text(), "7-5");
  EXPECT_EQ(record.myTeam.txtWin->text(), "9");
}

TEST_F(AllianceWar, HasAMapWithPlacesForItsMembers) {
  const Logged log;  // nobody answers what the screens ask
  EWar::EWarBattleMap::Open(screens);
  FrameLoop::frame(0.02);
  const auto& map = opened<EWar::EWarBattleMap>();
  ASSERT_GE(map.preplacedHouses.size(), 30);
  EXPECT_GT(map.preplacedHouses[0].pos.y, map.preplacedHouses[1].pos.y);
  EXPECT_FALSE(map.pfbHouse->node().active());
  EWar::EWarBattleMap::ForceClose();
  // The map is looked for after a frame, which lets the closing take effect.
  FrameLoop::frame(0.02);
  EXPECT_EQ(screens->firstBelow<EWar::EWarBattleMap>(), nullptr);
}

TEST_F(AllianceWar, RanksTellHowFarAnAllianceHasRisen) {
  // Lower ranks are better: from 9 to 5 is a rise of 4, so only the icon for rising is shown.
  const auto row = std::make_shared<GuildRankData>();
  row->Rank = 5;
  row->OldRank = 9;
  auto& card = partOf<EmpireTopCardUI>("EmpireAndRankUI");
  card.Init(nullptr, row);
  EXPECT_EQ(card.m_RankRiseLabel->text(), "4");
  EXPECT_TRUE(card.m_RankRiseIcon->node().active());
  EXPECT_FALSE(card.m_RankFallIcon->node().active());
}

TEST_F(AllianceWar, OfTheOlderKindPutsThePlayerFirst) {
  using EWarEvent::Data;
  const auto record = std::make_shared<Data>();
  // The replies are decoded into this shared record, so it has to be set before the first of them.
  Data::sInstance(record);
  const std::string members = R"("members": [
      {"uid": "x", "rank": 2, "star": 4, "status": [{"v": 1, "s": 0, "c": 0}]},
      {"uid": "y", "rank": 1}, {"uid": "me", "rank": 3, "star": 5,
       "status": [{}, {"v": 2, "s": 1, "c": 2}, {}, {"v": 9}]}])";
  reply<EWarEvent::RequestDetailStatus>(R"({"code": 0, "day": 1, )" + members + "}")->decode();
  EXPECT_EQ(record->CurrentState(), Data::State::War);
  ASSERT_EQ(record->mMembers.size(), 3);
  // The player leads despite rank 3; the others follow by rank, y with 1 before x with 2.
  EXPECT_EQ(record->mMembers[0]->mUid, "me");
  EXPECT_EQ(record->mMembers[1]->mUid, "y");
  EXPECT_EQ(record->Me()->On(record->mDay)->MaxAttackCount(), 5);
  // The reply has a fourth status, yet there is no day 3.
  EXPECT_EQ(record->Me()->On(3), nullptr);

  // While it is prepared, nobody has fought yet.
  reply<EWarEvent::RequestDetailStatus>(R"({"code": -100, "day": 2, )" + members + "}")->decode();
  // Code -100 stands for the preparation: the 5 stars sent for the player are not taken over, and
  // the day reads 1 although 2 was sent.
  EXPECT_EQ(record->CurrentState(), Data::State::Ready);
  EXPECT_EQ(record->mDay, 1);
  EXPECT_EQ(record->Me()->mAttackedStar, 0);
  EXPECT_EQ(record->Me()->On(1)->mAttackCount, 0);
}

// Rows are levels, and rows with the same ladder_level are joined into one ladder: four levels
// make two ladders here.
TEST_F(AllianceWar, LeavesTheLaddersToBeSummedUpFromTheirLevels) {
  const auto levels = std::make_shared<LadderConfgData>();
  const auto add = [&](int level, int ladder, int entry, int gems) {
    const auto row = std::make_shared<LadderConfig>();
    row->level = level;
    row->ladder_level = ladder;
    row->h_entry = entry;
    row->promotion_bonus = gems;
    levels->upward_configs.push_back(row);
  };
  add(1, 1, 1000, 50);
  add(2, 1, 1200, 80);
  add(3, 1, 1500, 60);
  add(4, 2, 2000, 90);
  const auto data = std::make_shared<LadderData>();
  // Level 2 lies in ladder 1, which is therefore the one the player is in; ladder 2 begins at
  // level 4.
  data->upward_level = data->best_upward_level = 2;

  auto& list = partOf<UpwardsLadderListViewUI>("Ladder");
  list.Open(data, levels, nullptr);
  const auto& ladders = list.LadderRefs();
  ASSERT_EQ(ladders.size(), 2);
  // Ladder 1 is made of levels 1 to 3: its entry is that of the first, 1000, and of the bonuses
  // 50, 80 and 60 it shows 80, not their sum.
  EXPECT_EQ(ladders[0]->h_entry, 1000);
  EXPECT_EQ(ladders[0]->promotion_bonus, 80);
  EXPECT_EQ(ladders[0]->number, 3);
  EXPECT_EQ(ladders[0]->in_ladder, 1);
  EXPECT_EQ(ladders[0]->has_promotion, 0);
  // The best level so far, 2, has not got to ladder 2 yet.
  EXPECT_EQ(ladders[1]->has_promotion, 1);
}

TEST_F(Base, TroopsGoToTheWarWhereTheHouseHasRoomForThem) {
  const Logged log;  // nobody answers
  const auto addKind = [](QELObjectID id, int space) {
    const auto row = std::make_shared<Conf::AvatarConf>();
    row->id = id;
    row->housingSpace = space;
    Conf::AvatarConfManager::Instance()->cnf_client_avatars.push_back(row);
  };
  addKind(AID_Titan, 5);
  addKind(AID_Cavalry, 2);
  const auto house = std::make_shared<EWarData::EWarMemberData>();
  house->uid = "friend";
  // Of 20 places 18 archers leave 2, at one place each: a titan of 5 is too large, while a cavalry
  // of 2 fits exactly.
  house->total_vol = 20;
  house->castle_soldiers = {std::make_shared<EWarData::EWarArmy>()};
  house->castle_soldiers[0]->avatar_id = AID_Archer;
  house->castle_soldiers[0]->num = 18;
  auto& window = partOf<EWar::EWarSendSoldierController>("EWar/EWarBattleMap");
  window.Init(house);
  EXPECT_FALSE(window.OnCardClick(AID_Titan, 1, 1));
  EXPECT_TRUE(window.OnCardClick(AID_Cavalry, 1, 1));
}

TEST_F(Base, TroopsForTheWarStayInTheirCampWhenNoAnswerComes) {
  levels(*tables.militaryCamp, 1,
         [](Conf::MilitaryCampUpgradeConf& row, int) { row.housingSpace = 5; });
  const auto& camp = put<MilitaryCamp, MilitaryCampData>(
      BID_MilitaryCamp, 1, {10, 10}, [](MilitaryCampData& record) {
        record.militaryList = {std::make_shared<ArmyData>()};
        record.militaryList[0]->avatar_id = AID_Archer;
        record.militaryList[0]->num(2);
      });
  const auto request = std::make_shared<EWarSendSoldierEvent>();
  // Takes one archer out of the camp at once, before anything is sent.
  request->SetSoldierArgs("friend", std::make_shared<JsonMap>(), AID_Archer);
  EXPECT_EQ(camp.militaryList().at(0)->num(), 1);
  // It must be in the queue for clearQueue to reach it; dropped there without an answer, it gives
  // the archer back to the camp.
  ZVSnsProxy::Instance()->addToSendQueue(request);
  ZVSnsManager::Instance()->clearQueue();
  EXPECT_EQ(camp.militaryList().at(0)->num(), 2);
}

}  // namespace
