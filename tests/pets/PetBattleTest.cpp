// Pets on a battlefield: they walk, strike, use their skills and die, all by fixed steps.
#include "battle/units/AttackComponent.h"
#include "config/pets/PetBuffConfManager.h"
#include "config/pets/PetConf.h"
#include "config/pets/PetConfManager.h"
#include "config/pets/PetItemConfManager.h"
#include "config/pets/PetMoshenConf.h"
#include "config/pets/PetRepressConfManager.h"
#include "config/units/MagRepressConf.h"
#include "game/objects/JsonTypesManager.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "net/requests/Reply.h"
#include "net/requests/ZVSnsProxy.h"
#include "pet_modes/battle/PetPvpReplayLogData.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pet_modes/battle/PlayerPetPvpData.h"
#include "pet_modes/battle/ReplayData.h"
#include "pets/buffs/BattleBuffData.h"
#include "pets/buffs/GhostStormBuffData.h"
#include "pets/buffs/KissBuffData.h"
#include "pets/buffs/RuntimeBufData.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerInfo.h"
#include "pets/collection/UpgradeItemConf.h"
#include "pets/fighting/BattlePet.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/PetUidGenerator.h"
#include "pets/fighting/UIPetDuyan.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/skills/GhostStormConf.h"
#include "pets/skills/KissOfBlessConf.h"
#include "pets/skills/RageOfRockConf.h"
#include "pets/skills/RangeDataManager.h"
#include "tests/battle/Battlefield.h"
#include "tests/engine/store/Logged.h"

using namespace QelPet;

namespace {

struct PetBattle : Battlefield {
  PetBattle() {
    VqJson::JsonTypesManager::InitCustomParsers();  // rows of skills name their class
    load<Conf::PetConfManager, Conf::PetItemConfManager, Conf::PetBuffConfManager,
         Conf::PetRepressConfManager>();
  }

  // As the scenes do it: made from its record, bound to it, and stepped with the others.
  static std::shared_ptr<PetData> field(const std::string& id, int level, MapPos cell, bool attacks,
                                        bool skills = false) {
    const auto item = std::make_shared<PetItem>();
    item->pet_id = id;
    item->pet_level = level;
    const auto pet = std::make_shared<PetData>(item);
    pet->friend_ = attacks;
    pet->autoSkill = skills;
    pet->leftTopPos = QELUtility::TwoDimenToOneDimen(cell, OT_Avatar);
    const Ref<SceneManager> scene = QELCamera::ActiveScene();
    pet->SetBattleModel(dynamic_cast<UIQelPet*>(scene->OnCreate(pet).get()));
    pet->EnterBattleState();
    dynamic_cast<HighLimitSceneManger&>(*scene).AddFollowPet(pet);
    return pet;
  }

  // Once all are there, each looks for its opponent.
  static void begin(const std::vector<std::shared_ptr<PetData>>& pets) {
    for (const auto& pet : pets) pet->UiPet()->UpdateAI();
  }
};

}  // namespace

TEST_F(PetBattle, APetWalksToAnotherStrikesItAndKillsIt) {
  const auto wolf = field("4002", 20, {42, 64}, true), prey = field("4002", 1, {52, 64}, false);
  ASSERT_TRUE(wolf->UiPet() && prey->UiPet());
  begin({wolf, prey});
  const Vec3 start = wolf->UiPet()->node().position();
  const int whole = prey->UiPet()->curHP();
  EXPECT_EQ(whole, prey->DungeonHitPoints());
  ASSERT_TRUE(FrameLoop::runUntil([&] { return prey->UiPet()->curHP() < whole; }));
  EXPECT_EQ(wolf->UiPet()->target(), prey->UiPet());
  EXPECT_GT(Vec3::distance(start, wolf->UiPet()->node().position()), 0.5f);
  picture("pets fight");
  ASSERT_TRUE(FrameLoop::runUntil([&] { return prey->state == STATE_Destroy; }));
  EXPECT_EQ(prey->btMode, PetData::BattleMode::Destroy);
  EXPECT_NE(wolf->state, STATE_Destroy);
}

TEST_F(PetBattle, ShotsThatStillFlyGoWithTheBattle) {
  begin({field("4010", 20, {42, 64}, true), field("4002", 30, {52, 64}, false)});
  const auto flies = [] { return Scene::find("Pet_Shot(Clone)") != nullptr; };
  ASSERT_TRUE(FrameLoop::runUntil(flies));
  QELCamera::instance()->SetGameMode(MODE_Build);
  FrameLoop::frame(Clock::stepTime());
  EXPECT_FALSE(flies());
}

TEST_F(PetBattle, ASkillHurtsAtItsMomentAndWorriesAfterwards) {
  const auto wolf = field("4002", 30, {42, 64}, true, true);
  const auto prey = field("4002", 30, {44, 64}, false);
  EXPECT_TRUE(dynamic_cast<UIPetWolf*>(wolf->UiPet().get())) << "each kind has its own skill";
  const auto status = [&] { return wolf->BindableStatus().Value(); };
  begin({wolf, prey});
  wolf->SetPerfectSkillTime();
  ASSERT_TRUE(FrameLoop::runUntil([&] { return wolf->btMode == PetData::BattleMode::Skill; }));
  EXPECT_EQ(status(), int(PetData::NotifyStatus::SkillStart));
  EXPECT_FALSE(wolf->CanSkill());
  ASSERT_TRUE(FrameLoop::runUntil([&] { return status() == 2; }));
  EXPECT_TRUE(prey->GetBattleBuff("bleed"));
  const int struck = prey->UiPet()->curHP();
  ASSERT_TRUE(FrameLoop::runUntil([&] { return status() == 3; }));
  EXPECT_EQ(wolf->btMode, PetData::BattleMode::Battle);
  FrameLoop::run(2);
  EXPECT_LT(prey->UiPet()->curHP(), struck);
}

// Steps are added up in single precision, and every machine must strike on the same one.
TEST_F(PetBattle, ASkillStrikesAndEndsOnTheStepsOfItsTimes) {
  const auto wolf = field("4002", 30, {42, 64}, true);
  wolf->BattleSkillCnf()->delay = 0.5f;
  wolf->BattleSkillCnf()->duration = 1;
  wolf->UseSkill();
  std::vector<int> changes;
  for (int step = 1, last = 1; step <= 60; ++step) {
    wolf->FixedUpdate(false);
    if (wolf->BindableStatus().Value() == last) continue;
    last = wolf->BindableStatus().Value();
    changes.push_back(step);
  }
  EXPECT_EQ(changes, (std::vector<int>{25, 51}));
}

TEST_F(PetBattle, WhatAPetGivesIsRoundedAsTheBackendDoes) {
  PetItem pet;
  pet.pet_id = "4002";
  pet.pet_level = 10;
  pet.star = 2;
  pet.moshen_level = 1;
  pet.UpCnf()->hitPoints = 1000;
  pet.UpCnf()->hero_ratio = 35;
  pet.StarUpCf()->extra_hp = 15;
  EXPECT_EQ(pet.HeroHitPoints(), 403);
  pet.MoshenUpCnf()->attackValue = 199;
  pet.MoshenStarUpCf()->prop_times = 150;
  EXPECT_EQ(pet.HeroMoshenAttack(), 298);

  const auto magic = std::make_shared<PetMagic>();
  magic->magic_id = "1";
  magic->level = 1;
  pet.magicList = {magic};
  pet.InitMagicReleased();
  magic->UpCnf()->mag_atk_rate = 20;
  EXPECT_EQ(pet.GetRealSkillAtk(333), 399);
}

TEST_F(PetBattle, UniqueIdsAreTheSameInTheReplay) {
  PetUidGenerator& ids = *PetUidGenerator::Instance();
  ids.Reset();
  EXPECT_EQ(ids.GetPetUid(true, 4002, false), 2020001);
  EXPECT_EQ(ids.GetPetUid(true, 4002, false), 2020002);
  EXPECT_EQ(ids.GetPetUid(false, 4002, false), 3020001);
  ids.Reset();
  EXPECT_EQ(ids.GetPetUid(true, 4002, false), 2020001);
}

TEST_F(PetBattle, BuffsDriveEachOtherAwayAndBlock) {
  const Provoked errors({"No Buff Conf"});
  const auto buffs = RuntimeBufData::NewInstance();
  const auto add = [&](const std::string& id, float seconds) {
    const auto buff = std::make_shared<QuvData::BattleBuffData>();
    buff->buff_id = id;
    buff->duration = seconds;
    buffs->AddBattleBuff(buff, 1);
  };
  add("burn", 0.05f);
  add("no such row", 1);
  ASSERT_TRUE(buffs->GetBattleBuff("burn"));
  EXPECT_FALSE(buffs->GetBattleBuff("no such row"));
  for (int i = 0; i < 4; ++i) buffs->FixedUpdateBattleBuffs();
  EXPECT_FALSE(buffs->GetBattleBuff("burn"));
}

TEST_F(PetBattle, LineUpsHoldThePetsWithAPlaceInItsOrder) {
  PetManager& pets = *PetManager::Instance();
  EXPECT_TRUE(pets.BattlePets().empty())
      << "who lends a hand to a player without pets has no place";
  const auto add = [&](const std::string& id, PetItem::EmbattleMode place) {
    const auto pet = std::make_shared<PetItem>();
    pet->pet_id = id;
    pet->EmMode(place);
    pets.SetPetItem(pet);
  };
  add("4001", PetItem::EmbattleMode::Sub1);
  add("4002", PetItem::EmbattleMode::None);
  add("4006", PetItem::EmbattleMode::Main);
  const auto lineUp = pets.BattlePets(), raid = pets.RaidBattlePets();
  ASSERT_EQ(lineUp.size(), 2u);
  EXPECT_EQ(lineUp[0]->item->pet_id, "4006");
  EXPECT_EQ(lineUp[0]->objectID, 4006);
  EXPECT_EQ(lineUp[1]->item->pet_id, "4001");
  ASSERT_EQ(raid.size(), 3u);
  EXPECT_EQ(raid[2]->item->pet_id, "4002");
  EXPECT_EQ(raid[2]->eMode, PetItem::EmbattleMode::Sub2);
}

TEST_F(PetBattle, RangesOfKindsAreReadFromOneCell) {
  const auto table = Conf::RangeDataManager::Instance()->New(
      "[AID_Footman,AID_Thief,30]|AID_Archer,70|HID_Athena,x|Nobody,5");
  ASSERT_EQ(table->rangeIds.size(), 3u);
  EXPECT_EQ(table->GetConf(AID_Archer)->val, 30) << "the first one counts";
  EXPECT_TRUE(table->IsOppoRate(AID_Footman, 29));
  EXPECT_FALSE(table->IsOppoRate(AID_Footman, 30));
  EXPECT_FALSE(table->IsOppoRate(HID_Athena, 0));
  EXPECT_FALSE(table->HasId(AID_Dragon));
}

TEST_F(PetBattle, ARecordedBattleComesBackWithItsLineUpAndItsCommands) {
  const auto side = std::make_shared<PlayerPetPvpData>();
  side->pet_battle_list = std::make_shared<std::vector<std::shared_ptr<BattlePet>>>();
  side->pet_battle_list->push_back(std::make_shared<BattlePet>(BattlePet{"4002", 2}));
  PetReplayManager& log = *PetReplayManager::Instance();
  log.StartRecord(360);
  log.SetBattlePets(side, side);
  log.FixedUpdate();
  const auto wolf = field("4002", 9, {42, 64}, true);
  log.AddMoveToRecord(wolf->UiPet(), {-3.4567f, 0, 2});
  log.EndRecord();

  log.RegisterCmdParser();
  const std::string text = ZVSnsProxy::jsonEncode(log.Logs());
  const auto read = recordOf<PetPvpReplayLogData>(ZVSnsProxy::jsonDecode(text));
  ASSERT_TRUE(read->attacks && read->attacks->pet_battle_list);
  EXPECT_EQ(read->attacks->pet_battle_list->front()->pet_id, "4002");
  EXPECT_EQ(read->attacks->pet_battle_list->front()->mode, 2);
  ASSERT_EQ(read->cmds.size(), 1u);
  const auto walk = std::dynamic_pointer_cast<RCmdMoveTo>(read->cmds.front());
  ASSERT_TRUE(walk);
  EXPECT_EQ(walk->tox, -3456);
  EXPECT_EQ(walk->recvUid, wolf->Uid());
  EXPECT_EQ(walk->releaseTime, 1);
}

TEST_F(PetBattle, ARockFallsOnTheFarthest) {
  const auto titan = field("4008", 1, {42, 64}, true);
  const Vec3 from = titan->UiPet()->node().position();
  Conf::RageOfRockConf skill;
  skill.forbidRange = 2;
  Conf::RageOfRockConf::Objects candidates, kept;
  for (const float away : {5.0f, 3.0f, 8.0f, 1.9f}) {
    candidates.push_back(&deploy(AID_Footman, {80, 64}, 1, false));
    candidates.back()->node().position(from + Vec3(away, 0, 0));
  }
  skill.SetFarthestObject(candidates, kept, titan.get(), 3);
  ASSERT_EQ(kept.size(), 3u) << "one stands too near";
  EXPECT_NEAR(kept[0]->TargetDist, 64, 0.01f);
  EXPECT_NEAR(kept[1]->TargetDist, 25, 0.01f);
  EXPECT_NEAR(kept[2]->TargetDist, 9, 0.01f);
}

// However long they are said to last.
template <class Buff, class Skill>
static int ticksOf(const std::string& id, PetData& sender, PetData& on) {
  const auto skill = std::make_shared<Skill>();
  skill->buff_id = id;
  skill->skill_interval = 0.5f;
  skill->skill_times = 3;
  skill->skill_atk = 10;
  Buff buff;
  buff.sender = sender.shared_from_this();
  buff.recever = on.UiPet();
  buff.atkVal = 10;
  buff.duration = 0.1f;
  buff.SetSkillConf(skill);
  buff.Enter();
  int ticks = 0;
  for (int step = 0; step < 200 && !buff.IsFinished(); ++step) {
    const int before = sender.UiPet()->curHP();
    buff.FixedUpdate();
    ticks += sender.UiPet()->curHP() == before + 10;
  }
  return ticks;
}

TEST_F(PetBattle, KissesAndGhostsComeAsOftenAsTheTableSays) {
  const auto maiden = field("4010", 20, {42, 64}, true), prey = field("4002", 20, {80, 64}, false);
  MessageRouter::instance()->SendPetRealAttackMessage(
      {.damage = 500, .receiver = maiden->Uid(), .sender = prey->Uid()});
  EXPECT_EQ((ticksOf<QuvData::KissBuffData, Conf::KissOfBlessConf>("kiss", *maiden, *maiden)), 3);
  const int whole = prey->UiPet()->curHP();
  EXPECT_EQ((ticksOf<QuvData::GhostStormBuffData, Conf::GhostStormConf>("ghosts", *maiden, *prey)),
            3)
      << "who sent them gets what they drain";
  EXPECT_LT(prey->UiPet()->curHP(), whole);
}

TEST_F(PetBattle, ABossKillsAllAroundUnlessItIsInterrupted) {
  for (const bool interrupted : {false, true}) {
    const auto calf = field("4004", 30, {44, 64}, true), wolf = field("4002", 30, {42, 66}, true);
    const auto item = std::make_shared<PetItem>();
    item->pet_id = "4006";
    item->pet_level = 1;
    const auto boss = std::make_shared<PetData>(item);
    boss->IsBoss(true);
    boss->SetSecondSkill();
    boss->SetInterruptSkills();
    boss->leftTopPos = QELUtility::TwoDimenToOneDimen({42, 64}, OT_Avatar);
    const Ref<SceneManager> scene = QELCamera::ActiveScene();
    boss->SetBattleModel(dynamic_cast<UIQelPet*>(scene->OnCreate(boss).get()));
    boss->EnterBattleState();
    dynamic_cast<HighLimitSceneManger&>(*scene).AddFollowPet(boss);
    boss->UseSkill();
    FrameLoop::run(1);
    EXPECT_EQ(boss->btMode, PetData::BattleMode::Skill);
    if (interrupted) {
      calf->UiPet()->target(boss->UiPet());
      calf->UseSkill();
    }
    FrameLoop::run(2);
    EXPECT_EQ(calf->UiPet()->IsAlive(), interrupted);
    EXPECT_EQ(wolf->UiPet()->IsAlive(), interrupted);
    for (const auto& pet : {calf, wolf, boss}) pet->UiPet()->node().destroy();
    FrameLoop::run(0.1);
  }
}
