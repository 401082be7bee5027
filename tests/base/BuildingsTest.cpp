// Buildings of the player's base against the server's clock.
#include "base/buildings/EmpireCastle.h"
#include "base/nature/QELDecoration.h"
#include "base/resources/ProductiveManager.h"
#include "base/training/AlchemyFactory.h"
#include "base_ui/army/TroopRequest.h"
#include "battle/defences/TrapTime.h"
#include "battle/defences/TrapTimeData.h"
#include "config/buildings/DecorationNaturalConfManager.h"
#include "config/buildings/ProductiveConfManager.h"
#include "config/buildings/TownCenterConf.h"
#include "config/buildings/TrapConf.h"
#include "config/units/MagicBaseConf.h"
#include "config/units/MagicConfManager.h"
#include "engine/widgets/Image.h"
#include "game/layouts/QELDataManager.h"
#include "game/map/AStarPath.h"
#include "game/objects/AccelerateData.h"
#include "game/player/PlayerCastleArmy.h"
#include "game/player/Purse.h"
#include "game/scenes/QuvGameManager.h"
#include "net/requests/ZVSnsManager.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGameManager.h"
#include "scripting/LuaBugDefine.h"
#include "tests/engine/store/Logged.h"
#include "tests/game/Base.h"
#include "ui/dialogs/GemPromptBox.h"
#include "ui/dialogs/ProcessingMask.h"
#include "ui/texts_and_pictures/UILabelEx.h"

namespace {

// Checks how buildings, their stored records and the player's purse follow the server's clock. A
// typical case changes the shared tables, puts buildings on the map, moves the clock with at() and
// then reads the building, the purse or the instructions written for the server. Tables and
// records have to be filled before the building that reads them is put, since several buildings
// catch up with past time while they are being set up. Times are counted from start, so an
// expected number can be worked out from the distance to it.
TEST_F(Base, AMineFillsWithTheServersTimeUntilItIsFull) {
  GoldMine& mine = this->mine(start - 100);
  EXPECT_EQ(mine.curCapacity(), 100);
  at(start + 50);
  EXPECT_EQ(mine.curCapacity(), 150);
  EXPECT_EQ(mine.State(), STATE_Produce);
  at(start + 400 * 24 * 3600);
  EXPECT_EQ(mine.curCapacity(), 500);
  EXPECT_EQ(mine.State(), STATE_Idle) << "a full one rests";
  player.InitGoldMax(10000);
  mine.Collect();
  EXPECT_EQ(player.GetGold(), 500);
  EXPECT_EQ(mine.State(), STATE_Produce);
  at(start);
  EXPECT_EQ(mine.curCapacity(), 0) << "a clock that is set back brings nothing";
}

// The boost doubles the whole time since the mine was last emptied, not just the seconds after the
// purchase: 101 seconds give 202. Once it has run out the same mine counts singly again, so 151
// seconds give 151 and nothing of the doubled amount is kept.
TEST_F(Base, ABoostOfAllMinesThatWasBoughtCountsAtOnce) {
  using Conf::ProductiveConfManager;
  // This switch is static and outlives the case, which is why the last line sets it to -1 for the
  // cases that follow.
  QuvLua::LuaBugDefine::HasAccGifts = 1;
  ProductiveConfManager& boosts = *ProductiveConfManager::Instance();
  boosts.Init();
  boosts.mDuplationCnfs->costs.push_back(std::make_shared<Conf::CostConf>());
  // The kind of boost has to stand in the mine's table before the mine is put, and must match the
  // list that was given a cost above.
  tables.goldMine->proType = Conf::ProType::Duplation;
  GoldMine& mine = this->mine(start);
  at(start + 100);
  ASSERT_EQ(mine.curCapacity(), 100);
  const auto bought = std::make_shared<Conf::AccelerateData>();
  // The boost ends 50 seconds after the moment at which it is synced, so start + 101 lies inside
  // it and start + 151 just behind it.
  bought->endTime = start + 150;
  SnsGameManager::instance()->SyncAcc(bought, nullptr);
  at(start + 101);
  EXPECT_EQ(mine.curCapacity(), 202);
  // The clock is set twice to the same second, so that the amount is read one round after the
  // boost's end was first met.
  for (int frame = 0; frame < 2; ++frame) at(start + 151);
  EXPECT_EQ(mine.curCapacity(), 151);
  QuvLua::LuaBugDefine::HasAccGifts = -1;
}

// A raid is played by moving lastClearTime in the record: 10000 seconds had filled the mine, and
// 20 seconds before start leave 20 in it. After Reset it counts on from that same time, so ten
// seconds later it holds 30.
TEST_F(Base, AMineThatWasFullGoesOnWhenItHasBeenRobbed) {
  GoldMine& mine = this->mine(start - 10000);
  at(start);
  ASSERT_EQ(mine.State(), STATE_Idle);
  // The record is changed behind the mine's back, so its amount has to be worked out anew, which
  // the mine does by the time UnSelect returns.
  dynamic_cast<ResourceCollectorData&>(*mine.BuildingData()).lastClearTime = start - 20;
  mine.UnSelect();
  ASSERT_EQ(mine.curCapacity(), 20);
  mine.Reset();
  at(start + 10);
  EXPECT_EQ(mine.curCapacity(), 30);
}

// The mine is full with 500, but a purse of 800 with a limit of 1000 has room for 200. Those 200
// are added and the other 300 are gone, because collecting empties the mine even when part of it
// finds no room.
TEST_F(Base, WhatTheStoragesCannotTakeIsLost) {
  GoldMine& mine = this->mine(start - 10000);
  player.InitGoldMax(1000);
  player.InitGold(800);
  mine.Collect();
  EXPECT_EQ(player.GetGold(), 1000);
  const JsonList actions = Sns::InstructionManager::Instance()->Instructions();
  ASSERT_EQ(actions.size(), 1u);
  // The server is told what really reached the purse, 200, and not the 500 that lay in the mine.
  EXPECT_EQ(actions[0].map()->get("amount").as<int>(), 200);
  at(start + 7);
  EXPECT_EQ(mine.curCapacity(), 7) << "it begins anew";
  // With no room at all nothing is collected, so the seven seconds of work stay in the mine. This
  // differs from the first Collect, where a little room was enough to empty it.
  mine.Collect();
  EXPECT_EQ(mine.curCapacity(), 7) << "nothing is taken out while the storages are full";
}

// ChangeResource returns the change that was really made, which can have the other sign than the
// one asked for. From 1200 the price of 50 leaves 1150; the income of 50 then comes back as -150,
// which brings the purse down to a limit of 1000.
TEST_F(Base, StoragesThatHeldTooMuchAreFullAfterTheNextIncome) {
  player.InitGold(1200);
  player.InitGoldMax(0);
  EXPECT_EQ(home().ChangeResource(RESOURCE_Gold, 50), 0) << "before the base stands";
  put<TownCenter>(BID_TownCenter, 1, {25, 25});
  home().OnCreate(std::vector<std::shared_ptr<ObjectData>>());
  // The purse is filled again, so that the numbers below start from 1200 whatever the creation of
  // the base has done to it.
  player.InitGold(1200);
  EXPECT_EQ(home().ChangeResource(RESOURCE_Gold, -50), -50) << "a price is taken as it is";
  EXPECT_EQ(home().ChangeResource(RESOURCE_Gold, 50), -150);
}

// The gold is shared evenly, and what a full building cannot take goes to the others. Of 3000 each
// of the three would get 1000; the town centre is full at 500, the small storage at 1000, and the
// large one, with room for 2000, takes the remaining 1500.
TEST_F(Base, StoragesShareWhatThereIsAndTheSmallestAreFullFirst) {
  tables.townCenter->upgradeData[1]->maxStoredGold = 500;
  levels(*tables.goldStorage, 2,
         [](Conf::StorageUpgradeConf& row, int level) { row.maxStored = 1000 * level; });
  const auto& town = put<TownCenter>(BID_TownCenter, 1, {25, 25});
  const auto& small = put<ResourceGarage>(BID_GoldStorage, 1, {10, 10});
  const auto& large = put<ResourceGarage>(BID_GoldStorage, 2, {15, 10});
  home().AssignResourceToStorages(RESOURCE_Gold, 3000, true);
  EXPECT_EQ(small.curStorageCapacity(), 1000);
  EXPECT_EQ(large.curStorageCapacity(), 1500);
  EXPECT_EQ(town.curStoredGold(), 500);
}

TEST_F(Base, GemsLieInBoxes) {
  levels(*tables.gemBox, 1, [](Conf::StorageUpgradeConf& row, int) { row.maxStored = 10; });
  const auto& box = put<ResourceGarage>(BID_GemBox, 1, {10, 10});
  home().AssignResourceToStorages(RESOURCE_Diamond, 7, false);
  EXPECT_EQ(box.curStorageCapacity(), 7);
}

// The upgrade costs 100 gold and lasts a minute, during which the hut's builder is busy. Both the
// price and the builder are taken as soon as Upgrade is called, with no step of the clock in
// between.
TEST_F(Base, AnUpgradeTakesGoldABuilderAndTime) {
  Hut& hut = put<Hut>(BID_Hut, 1, {20, 20});
  put<TownCenter>(BID_TownCenter, 3, {25, 25});
  GoldMine& mine = this->mine(start);
  player.InitGoldMax(1000);
  player.InitGold(1000);
  home().Select(&mine.node());
  home().Upgrade();
  EXPECT_EQ(player.GetGold(), 900);
  EXPECT_EQ(mine.State(), STATE_Upgrade);
  EXPECT_FALSE(hut.isIdle());
  at(start + 58);
  EXPECT_EQ(mine.level(), 1);
  // UnSelect makes the mine look at its amount again, and this must not set it to work in the
  // middle of an upgrade.
  mine.UnSelect();
  EXPECT_EQ(mine.curCapacity(), 0) << "it does not work meanwhile";
  at(start + 61);
  EXPECT_EQ(mine.level(), 2);
  EXPECT_EQ(mine.State(), STATE_Produce);
  EXPECT_TRUE(hut.isIdle());
  at(start + 71);
  // The clock jumped from 58 to 61 seconds, yet production counts from second 60, when the upgrade
  // was due. That makes 71 - 60 = 11 seconds at two a second, so 22; counted from the step that
  // noticed the end it would be 20.
  EXPECT_EQ(mine.curCapacity(), 22) << "twice as fast, from the end of the upgrade on";
}

TEST_F(Base, ACancelledUpgradePaysHalfBack) {
  put<Hut>(BID_Hut, 1, {20, 20});
  put<TownCenter>(BID_TownCenter, 3, {25, 25});
  // An odd price shows which way the half is rounded: 1001 / 2 gives 500, and the odd coin is lost
  // to the player.
  for (const auto& row : tables.laboratory->upgradeData) row->buildCost = 1001;
  Laboratory& laboratory = put<Laboratory>(BID_Laboratory, 1, {10, 10});
  player.InitGoldMax(2000);
  player.InitGold(1001);
  home().Select(&laboratory.node());
  home().Upgrade();
  ASSERT_EQ(player.GetGold(), 0);
  home().CancelUpgrade();
  EXPECT_EQ(player.GetGold(), 500);
  std::vector<std::vector<int>> written;
  for (const JsonValue& action : Sns::InstructionManager::Instance()->Instructions()) {
    written.emplace_back();
    for (const char* const name : {"action", "amount", "blv"}) {
      written.back().push_back(action.map()->get(name).as<int>());
    }
  }
  // Both instructions name level 2, the one aimed at, although it was never reached. The price is
  // written as a positive amount and the refund as a negative one.
  EXPECT_EQ(written, (std::vector<std::vector<int>>{{2, 1001, 2}, {4, -500, 2}}));
}

// With 200 gold and a limit of 1000, a price of 1500 could not be held even after buying, so no
// question appears. A price of 300 fits, and the question names the 100 that are missing, not the
// whole price.
TEST_F(Base, GemsAreOfferedOnlyForWhatTheStoragesCanHold) {
  const auto& question = *QuvGameManager::instance()->gemPrompUI;
  player.InitGoldMax(1000);
  player.InitGold(200);
  EXPECT_FALSE(home().HasEnoughResource({RESOURCE_Gold, 1500}));
  EXPECT_FALSE(question.node().active()) << "a tip says so";
  EXPECT_FALSE(home().HasEnoughResource({RESOURCE_Gold, 300}));
  EXPECT_TRUE(question.node().active());
  // The blank in the searched text keeps a longer number that merely ends in 100 from matching.
  EXPECT_NE(question.moreGemInfo->text().find(" 100"), std::string::npos);
}

// A work of 600 seconds begins at 1000 and runs twice as fast from 1100 to 1400. The first 100
// seconds pass at normal speed, the other 500 take 250, so it is over at 1350 after 350 seconds.
TEST(Boosts, MakeWhatRunsShorter) {
  Conf::AccelerateData boost;
  boost.startTime = 1100;
  boost.endTime = 1400;
  EXPECT_EQ(ProductiveManager::GetTrainTime(1000, 600, 2, &boost), 350);
  // This case has no Base behind it, so it needs a SnsGlobal of its own to hold the server's time.
  // It is disabled and its time is set by hand.
  Node::create("Services")->add<SnsGlobal>()->enabled(false);
  // What is left is measured in work and not in seconds to wait: at 1200 there are 600 - 100 - 2 *
  // 100 = 300 left, though they will take just 150 seconds.
  for (const auto& [now, left] : {std::pair(1200, 300), {1350, 0}}) {
    SnsGlobal::instance()->SetServerTime(now);
    EXPECT_EQ(ProductiveManager::GetLeftTime(1000, 600, 2, &boost), left) << now;
  }
}

// Two spells of 60 seconds each are queued. After 125 seconds both are ready; after 119 one is
// ready and the other lacks a single second, which tells a brew that is nearly done from one that
// is finished.
TEST_F(Base, SpellsAreBrewedWhileThePlayerIsAway) {
  levels(*tables.alchemy, 1, [](auto& row, int) { row.housingSpace = 5; });
  auto& spells = *Conf::MagicConfManager::Instance();
  spells.Init();
  spells.healMagic->m_TrainingTime = 60;
  MapPos cell{10, 10};
  for (const auto& [away, ready] : {std::pair(125, 2), {119, 1}}) {
    const auto& factory =
        put<AlchemyFactory, AlchemyData>(BID_AlchemyFactory, 1, cell, [&](AlchemyData& record) {
          const auto queue = std::make_shared<ArmyData>();
          queue->avatar_id = TMID_MagicHeal;
          queue->num(2);
          // The start is written into the record before the factory works with it, so the spells
          // are already brewed when put returns.
          record.trainStartTime = start - away;
          record.trainList = {queue};
        });
    EXPECT_EQ(factory.curHoursed(), ready);
    EXPECT_EQ(factory.curUnitNum(), 2 - ready);
    // The time that remains is read after a frame has passed, while the counts above are right at
    // once.
    FrameLoop::frame(0.02);
    EXPECT_EQ(factory.totalTime(), ready == 2 ? 0 : 1);
    // The first factory still stands, so the second needs a place of its own.
    cell = cell + MapPos{5, 0};
  }
}

// The research takes 5400 seconds. An upgrade of the laboratory lasts 3600 and pushes the end back
// by its full length at once, to 9000. Cancelled after 1000 seconds, it gives the other 2600 back:
// 9000 - 2600 = 6400.
TEST_F(Base, AResearchEndsByTheClockAndWaitsForUpgradesOfTheLaboratory) {
  player.InitSoldierLevel(AID_Archer, 2);
  Laboratory& laboratory = put<Laboratory>(BID_Laboratory, 1, {10, 10});
  // Reads the record afresh at each call, since the upgrade and its cancelling rewrite the end of
  // the research.
  const auto end = [&] {
    return dynamic_cast<const LaboratoryData&>(*laboratory.BuildingData()).researchEndTime - start;
  };
  laboratory.StartResearch(AID_Archer);
  EXPECT_EQ(end(), 5400);
  laboratory.Upgrade();
  // The laboratory is both sender and receiver here: the case delivers the change of state itself
  // instead of waiting for it.
  MessageRouter::instance()->SendMessage(MSG_ChangeState, laboratory.uID, laboratory.uID, 0);
  EXPECT_EQ(end(), 9000);
  at(start + 1000);
  laboratory.CancelUpgrade();
  EXPECT_EQ(end(), 6400) << "the time that the upgrade did not take comes back";
  at(start + 6399);
  laboratory.Reset();
  EXPECT_EQ(player.GetSoldierLevel(AID_Archer), 2);
  at(start + 6400);
  // The level rises in the very second in which the research ends, not one later; at 6399 the same
  // call left it alone.
  laboratory.Reset();
  EXPECT_EQ(player.GetSoldierLevel(AID_Archer), 3);
  laboratory.CompleteResearch();
  EXPECT_EQ(player.GetSoldierLevel(AID_Archer), 3) << "once";
}

// Barracks hand over what was finished during the absence, one archer every 60 seconds, for as
// long as a camp has room. The camp has to stand before the barracks are put, because the troops
// move in while these are being set up.
TEST_F(Base, TroopsFinishWhileThePlayerIsAwayAndTheLastWaitsForRoom) {
  levels(*tables.barrack, 2, [](Conf::BarrackUpgradeConf&, int) {});
  levels(*tables.militaryCamp, 2,
         [](Conf::MilitaryCampUpgradeConf& row, int level) { row.housingSpace = 2 * level; });
  MilitaryCamp& camp = put<MilitaryCamp>(BID_MilitaryCamp, 1, {10, 10});
  const auto troops = [](int number) {
    auto entry = std::make_shared<ArmyData>();
    entry->avatar_id = AID_Archer;
    entry->num(number);
    return entry;
  };
  const auto barracks = [&](int number, int startTime, MapPos cell) -> Barracks& {
    return put<Barracks, BarracksData>(BID_Barracks, 1, cell, [&](BarracksData& record) {
      record.trainStartTime = startTime;
      record.trainList = {troops(number)};
    });
  };
  const BarracksData& early = *barracks(2, start - 90, {20, 20}).trainingBuildingData();
  EXPECT_EQ(camp.militaryList().at(0)->num(), 1);
  EXPECT_EQ(early.trainList.at(0)->num(), 1);
  // Of the 90 seconds the first archer used 60. The start moves forward by that much and not to
  // the present, so the 30 seconds already spent on the second are kept.
  EXPECT_EQ(early.trainStartTime, start - 30) << "the second one is half done";

  Barracks& late = barracks(5, start - 1000, {25, 25});
  const BarracksData& waiting = *late.trainingBuildingData();
  EXPECT_EQ(camp.curHoused(), 2);
  // One archer took the last place in the camp. The next is finished too but has nowhere to go, so
  // it stays among the four, and buffered marks that it merely waits for room.
  EXPECT_EQ(waiting.trainList.at(0)->num(), 4);
  EXPECT_TRUE(waiting.buffered);

  put<MilitaryCamp>(BID_MilitaryCamp, 1, {30, 30});
  // The new camp lets the waiting archer out and leaves three. The 1000 seconds of absence are not
  // spent on them: their training begins at the moment when the room was found.
  late.CheckTrainBuffer();
  EXPECT_FALSE(waiting.buffered);
  EXPECT_EQ(waiting.trainList.at(0)->num(), 3);
  EXPECT_EQ(waiting.trainStartTime, start) << "the next one begins only now";
  EXPECT_TRUE(late.CancelTrain(AID_Archer));
  EXPECT_FALSE(late.CancelTrain(AID_Worker)) << "nothing to pay back";
}

// The upload is refused by emptying the request queue. The mask that blocks input has to go away
// then, the statue must disappear all the same, and its deletion must stay noted.
TEST_F(Base, ADecorationIsSoldForGemsAlsoWhenTheUploadIsRefused) {
  Conf::DecorationNaturalConfManager::Instance()->ParseServerConf(ZVSnsProxy::CompressString(
      R"({"cnf_client_decorations": [{"id": "DID_DiaoSu", "buildResource": "RESOURCE_Diamond",
          "buildCost": 100, "buildingWidth": 2, "buildingHeight": 2}], "cnf_client_naturals": []})"));
  Node::create("Mask")->add<ProcessingMask>();
  // A Ref turns false once its object is gone, which a plain reference could not show after the
  // sale.
  const Ref<QELDecoration> statue = &put<QELDecoration>(DID_DiaoSu, 1, {20, 20});
  statue->Sell();
  EXPECT_TRUE(ProcessingMask::IsActive());
  ZVSnsManager::Instance()->clearQueue();
  EXPECT_FALSE(ProcessingMask::IsActive());
  // The statue disappears with the next frame and not within the call, so the Ref is checked after
  // one.
  FrameLoop::frame(0.02);
  EXPECT_FALSE(statue) << "nobody sells it a second time";
  EXPECT_EQ(player.deleteBuildingList.size(), 1u) << "for the next upload";
}

// The trap ran out one second before start. Repairing it costs 10, half of its buildCost of 20,
// and makes it effective at once, while its state is checked after the next step of the clock.
TEST_F(Base, ARepairedTrapWorksAgain) {
  tables.bombTime->LastTimeDay = 7;
  tables.bombTime->buildResource = RESOURCE_Gold;
  levels(*tables.bombTime, 1, [](auto& row, int) { row.buildCost = 20; });
  player.InitGoldMax(1000);
  player.InitGold(100);
  auto& trap = put<TrapTime, TrapTimeData>(
      TID_Bomb_Time, 1, {20, 20}, [](TrapTimeData& record) { record.effectEndTime = start - 1; });
  at(start);
  ASSERT_FALSE(trap.effective());
  home().Select(&trap.node());
  home().Repair();
  EXPECT_EQ(player.GetGold(), 90);
  EXPECT_TRUE(trap.effective());
  at(start + 1);
  EXPECT_EQ(trap.State(), STATE_Idle);
}

// An upgrade that cannot be paid is remembered while the player is asked to buy gold. A later
// question about another price replaces it, so gold bought then stays in the purse and starts
// nothing.
TEST_F(Base, ResourcesBoughtForOneThingAreNotSpentOnAnother) {
  put<Hut>(BID_Hut, 1, {20, 20});
  put<TownCenter>(BID_TownCenter, 3, {25, 25});
  GoldMine& mine = this->mine(start);
  player.InitGoldMax(1000);
  player.InitGem(1000);
  home().Select(&mine.node());
  home().Upgrade();
  EXPECT_FALSE(home().HasEnoughResource({RESOURCE_Gold, 50})) << "for something else";
  home().EventGemExchangeRes(RESOURCE_Gold, 1, 500);
  EXPECT_NE(mine.State(), STATE_Upgrade) << "the player has given that up";
  EXPECT_EQ(player.GetGold(), 500);
  // The purse is emptied, so that the upgrade again lacks its price and asks. Now nothing comes
  // between, the purchase carries it out, and 500 - 100 leaves 400.
  player.InitGold(0);
  home().Upgrade();
  home().EventGemExchangeRes(RESOURCE_Gold, 1, 500);
  EXPECT_EQ(mine.State(), STATE_Upgrade);
  EXPECT_EQ(player.GetGold(), 400);
}

TEST_F(Base, WhereABuildingStoodOneCanWalk) {
  Wall& wall = put<Wall>(BID_Wall, 1, {10, 10});
  // The cell is copied from the wall's collider before the wall is destroyed, since the wall must
  // not be asked afterwards.
  const MapPos cell = wall.ColliderRect().leftTop;
  EXPECT_FALSE(AStarPath::instance()->IsWalkable(cell));
  home().DestroyObject(&wall);
  EXPECT_TRUE(AStarPath::instance()->IsWalkable(cell));
}

// No frame passes between ConfirmBuild and GetArmy, so the castle must be ready to house troops
// when ConfirmBuild returns. Three archers take three places but form one entry in the player's
// list.
TEST_F(Base, ACastleTakesInTroopsAsSoonAsItIsBuilt) {
  levels(*tables.empireCastle, 2,
         [](Conf::EmpireCastleUpgradeConf& row, int) { row.housingSpace = 10; });
  const Ref<QELObject> made = home().OnCreate(BID_EmpireCastle, MapPos{10, 10});
  auto& castle = dynamic_cast<EmpireCastle&>(*made);
  castle.ConfirmBuild();
  const auto troops = std::make_shared<ArmyData>();
  troops->avatar_id = AID_Archer;
  troops->num(3);
  castle.GetArmy(troops);
  EXPECT_EQ(castle.curHoursed(), 3);
  EXPECT_EQ(player.reinforcements->militaryList.size(), 1u);
}

// Asking starts the waiting interval at once, before the server has answered. If the request is
// then refused, the next countdown has to return to Request, or the player would wait for nothing.
TEST_F(Base, TroopsCanBeRequestedAgainWhenTheRequestWasRefused) {
  levels(*tables.empireCastle, 2,
         [](Conf::EmpireCastleUpgradeConf& row, int) { row.housingSpace = 10; });
  const Ref<QELObject> made = home().OnCreate(BID_EmpireCastle, MapPos{10, 10});
  auto& castle = dynamic_cast<EmpireCastle&>(*made);
  castle.ConfirmBuild();
  TroopRequest request;
  request.bg = Node::create("Background")->add<Image>();
  for (Ref<UILabelEx>* line : {&request.lblInfo, &request.lblNext, &request.lblTime}) {
    *line = Node::create("Line")->add<UILabelEx>();
  }
  request.Init(&castle, nullptr);
  request.Ask();
  EXPECT_EQ(request.state, TroopRequest::State::InInterval);
  ZVSnsManager::Instance()->clearQueue();
  request.CountDown();
  EXPECT_EQ(request.state, TroopRequest::State::Request);
}

TEST_F(Base, TheHighestLevelOfATroopOutlivesALogin) {
  player.InitSoldierLevel(AID_Archer, 5);
  EXPECT_EQ(player.GetSoldierLevel(AID_Archer), 5);
  player.InitSoldierLevel(AID_Archer, 6);
  // A level beyond the table is cut to the last row: 6 becomes 5.
  EXPECT_EQ(player.GetSoldierLevel(AID_Archer), 5) << "the table ends there";
}

// Camps must be there for those who live in them; workers look for what they work on.
TEST_F(Base, ALayoutBeginsWithItsCampsAndEndsWithItsHuts) {
  const Provoked errors({"AID_Farmer has no row"});
  levels(*tables.militaryCamp, 1, [](Conf::MilitaryCampUpgradeConf&, int) {});
  JsonList map;
  for (const int kind : {BID_MilitaryCamp, BID_MilitaryCamp, BID_Hut, BID_Hut, BID_GoldMine}) {
    const int id = static_cast<int>(map.size()) + 1;
    // The ids follow the order of the list: camps 1 and 2, huts 3 and 4, mine 5. The mine comes
    // last here, so a layout that was simply built in the order given would fail.
    map.emplace_back(
        JsonMap{{"build_type", kind}, {"build_id", id}, {"position", 445 + 5 * id}, {"level", 1}});
  }
  QELDataManager::instance()->LoadFromString(std::make_shared<JsonMap>(JsonMap{{"map", map}}));
  const auto order = [] {
    std::string ids;
    for (const QELBuilding* building : Scene::all<QELBuilding>()) {
      ids += std::to_string(building->uID);
    }
    return ids;
  };
  // Camps are put in front, so the later one, 2, stands before 1. The mine follows, and the huts
  // close the row in their own order.
  EXPECT_EQ(order(), "21534");
  // Wars bring records, and their replays layouts: both must make the same base.
  QELDataManager::Records records;
  for (const JsonValue& entry : map) records.push_back(QELDataManager::JsonToData(*entry.map()));
  home().Clear();
  // The cleared buildings need a frame to leave the scene; otherwise they could still be counted
  // with those of the second base.
  FrameLoop::frame(0);
  QELDataManager::instance()->CreateBuildingData(records);
  EXPECT_EQ(order(), "21534");
  // Building 1 has position 445 + 5 = 450, and this single number must lead to the right place in
  // the scene as well as in the collider grid.
  QELBuilding& camp = dynamic_cast<QELBuilding&>(*home().GetObjectFromID(1, false));
  EXPECT_EQ(camp.node().position().x, -10.5f);
  EXPECT_EQ(camp.node().position().z, 10.5f);
  EXPECT_EQ(camp.ColliderRect().leftTop, (MapPos{31, 31}));
}

// A neighbour on the left or above turns the wall; one on the right alone leaves it at Center. The
// forms ending in E appear when the opposite side is taken too and nothing stands across. Level 0
// on the far side still gives such a form, level 5 does not.
TEST_F(Base, WallsTurnToTheirNeighbours) {
  struct Case {
    std::vector<std::pair<MapPos, int>> others;  // where, and their level
    WallDirect shown;
    // Counts the pairs of neighbours that meet at a right angle: left, right and down give two,
    // all four sides give four, a straight row none.
    int corners;
  };
  const MapPos left{-1, 0}, right{1, 0}, up{0, -1}, down{0, 1};
  const Case cases[] = {
      {{}, WallDirect::Center, 0},
      {{{right, 1}}, WallDirect::Center, 0},
      {{{left, 1}}, WallDirect::DirL, 0},
      {{{left, 1}, {right, 1}}, WallDirect::DirLE, 0},
      {{{left, 1}, {right, 0}}, WallDirect::DirLE, 0},
      {{{left, 1}, {right, 5}}, WallDirect::DirL, 0},
      {{{left, 1}, {right, 1}, {down, 1}}, WallDirect::DirL, 2},
      {{{up, 1}}, WallDirect::DirR, 0},
      {{{up, 1}, {down, 1}}, WallDirect::DirRE, 0},
      {{{up, 1}, {down, 1}, {right, 1}}, WallDirect::DirR, 2},
      {{{up, 1}, {left, 1}}, WallDirect::DirRL, 1},
      {{{up, 1}, {left, 1}, {right, 1}, {down, 1}}, WallDirect::DirRL, 4},
  };
  MapPos cell{3, 3};
  for (const Case& one : cases) {
    SCOPED_TRACE(fmt::format("case {}", &one - cases));
    // The wall in the middle is put first, so it has to turn again as its neighbours arrive.
    const Wall& wall = put<Wall>(BID_Wall, 1, cell);
    for (const auto& [side, level] : one.others) put<Wall>(BID_Wall, level, cell + side);
    EXPECT_EQ(wall.direction(), one.shown);
    EXPECT_EQ(wall.Corners(), one.corners);
    // Steps of four keep the neighbours of one case from touching those of the next. The eighth
    // case stands at x = 31, and the ninth begins a new row at {3, 7}.
    cell = cell.x > 30 ? MapPos{3, cell.y + 4} : cell + MapPos{4, 0};
  }
}

// The right wall leans on its left neighbour and must still do so when it has reached level 2 and
// the neighbour is at level 1.
TEST_F(Base, ARowOfWallsStaysOneWhileItIsUpgraded) {
  put<Wall>(BID_Wall, 1, {10, 10});
  Wall& last = put<Wall>(BID_Wall, 1, {11, 10});
  home().SelectVolBuilding(&last);
  last.Upgrade();
  MessageRouter::instance()->SendMessage(MSG_ChangeState, last.uID, last.uID, 0);
  last.CompleteUpgrade();
  EXPECT_EQ(last.level(), 2);
  EXPECT_EQ(last.direction(), WallDirect::DirL);
}

}  // namespace
