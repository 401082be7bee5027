// Whatever fights or is fought, each kind by itself: a few buildings, a few units, and what happens
// first. Then the battle is played again from its record, and each step has to be the same.
#include "battle/defences/GuardianEagle.h"
#include "battle/defences/SlimeAttackEffect.h"
#include "battle/units/ArmyData.h"
#include "battle/units/Hero.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/replay/ReplayManager.h"
#include "battle_session/requests/SaveBattleLogEvent.h"
#include "battle_session/scenes/ReinforceArmy.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "config/buildings/BuildingConf.h"
#include "config/buildings/RobResourceLimitConfManager.h"
#include "config/pets/PetBuffConfManager.h"
#include "config/pets/PetConfManager.h"
#include "config/pets/PetItemConfManager.h"
#include "config/pets/PetRepressConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/HeroConf.h"
#include "config/units/HeroConfManager.h"
#include "config/units/HeroSkillConfManager.h"
#include "config/units/MagicBaseConf.h"
#include "config/units/MagicConfManager.h"
#include "engine/anim/SpriteAnimator.h"
#include "engine/draw/Renderer.h"
#include "game/animation/AnimControl.h"
#include "game/objects/JsonTypesManager.h"
#include "game/objects/MessageRouter.h"
#include "game/player/PlayerCastleArmy.h"
#include "game/player/PlayerData.h"
#include "game/player/ServerResData.h"
#include "heroes/data/HeroData.h"
#include "net/requests/ZVSnsProxy.h"
#include "pets/collection/PetManager.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "tests/battle/Battlefield.h"
#include "tests/battle/FieldState.h"
#include "tests/engine/store/Logged.h"

namespace {

struct Building {
  QELObjectID kind;
  MapPos lot;
  int level = 1;
  int mode = 0;  // of towers that have one; the hero of a post
  int shots = 100;
};

// Plays small battles one step at a time and keeps a text of the field for each step. attack()
// starts battle and record together, step() moves both on and tells what has changed, first() and
// sees() read those tellings, and replaysAlike() plays the record and compares it with the diary.
// Between attack() and replaysAlike() time has to pass through step(): a frame run in some other
// way is in the record but not in the diary, and the two no longer match.
struct Duel : Attack, FieldState {
  Duel() {
    load<Conf::MagicConfManager, Conf::HeroConfManager, Conf::HeroSkillConfManager>();
    std::vector<ArmyLevel> spells;
    for (const auto& spell : Conf::MagicConfManager::Instance()->ExistMagicConfs())
      spells.push_back({spell->id, 1});
    PlayerManager::instance()->Player->InitMagicLevels(spells);
    *SnsGlobal::isInResetMode = true;  // no server is told of these battles
  }

  static std::shared_ptr<HeroData> hero(QELObjectID id) {
    const auto made = std::make_shared<HeroData>();
    made->objectID = id;
    made->level = 10;
    made->defencePos = -1;
    return made;
  }

  void begin(const std::vector<Building>& base, const std::vector<Wave>& waves) {
    JsonList records;
    for (const Building& one : base) {
      // Ids count from 1 in the order of the base, which is how the pet tests name their first
      // building. The position is a single number, x + 44 * y, so lot 20,20 becomes 900.
      records.push_back(JsonMap{{"build_id", int(records.size()) + 1},
                                {"build_type", int(one.kind)},
                                {"position", one.lot.x + one.lot.y * 44},
                                {"level", one.level},
                                {"status", 1},
                                {"attack_mode", one.mode},
                                {"hero_id", one.mode},
                                {"active_times_left", one.shots}});
    }
    attack(JsonMap{{"map", records}}, waves);
  }

  void attack(const JsonMap& layout, const std::vector<Wave>& waves) {
    // Kept because the replay has to start from the very same layout.
    layout_ = std::make_shared<JsonMap>(layout);
    QELCamera::instance()->SetGameMode(MODE_Build);
    QELCamera::instance()->SetGameMode(MODE_Battle);
    // Between the change of mode and the loading of the layout, so that the extras are there when
    // the base is set up.
    if (garrison) garrison();
    QELDataManager::instance()->LoadFromString(layout_);
    // Record and diary start together, before the first unit, so that entry n of the diary is step
    // n of the record.
    ReplayManager::instance()->StartRecord();
    diary_.clear();
    health_ = health();
    auto& battle = *QELCamera::ActiveScene<BattleSceneManager>();
    battle.military().clear();
    for (const Wave& wave : waves) battle.military()[wave.kind] += wave.count;
    battle.CalculateArmyCount();
    arrival_.clear();
    for (const Wave& wave : waves) {
      battle.curArmyID(wave.kind);
      for (int i = 0; i < wave.count; ++i) {
        battle.OnPress(nullptr, QELUtility::MapPosToWorldPos(wave.unitCell, OT_Avatar));
        // What the first units do while the others are still being put down would be lost to
        // sees() without this.
        arrival_ += step();
      }
    }
  }

  // What this step did to whom, as "BID_Hut -9, AID_Archer comes".
  std::string step() {
    FrameLoop::frame(Clock::stepTime());
    diary_.push_back(text());
    std::vector<std::string> told;
    // exchange() stores the new state and hands back the old one in one go. The loop runs over the
    // new one, so somebody who has gone from the field is not mentioned, while a dead one still on
    // it shows the loss of his last health.
    const auto before = std::exchange(health_, health());
    for (const auto& [uid, one] : health_) {
      const auto known = before.find(uid);
      if (known == before.end()) {
        told.push_back(one.first + " comes");
      } else if (known->second.second != one.second) {
        told.push_back(fmt::format("{} {:+}", one.first, one.second - known->second.second));
      }
    }
    return fmt::format("{}", fmt::join(told, ", "));
  }

  void wait(double seconds) {
    for (double time = 0; time < seconds; time += Clock::stepTime()) step();
  }

  // The first harm or good that anybody comes to.
  std::string first(double longest = 12) {
    for (double time = 0; time < longest; time += Clock::stepTime()) {
      const std::string told = step();
      // Words such as "AID_Archer comes" have no sign and are passed over.
      if (told.find_first_of("+-") != std::string::npos) return told;
    }
    return "nothing";
  }

  bool sees(const std::string& wanted, double longest) {
    // The arrival is not used up: what happened then answers each later call too, before a step is
    // taken.
    if (arrival_.find(wanted) != std::string::npos) return true;
    for (double time = 0; time < longest; time += Clock::stepTime()) {
      if (step().find(wanted) != std::string::npos) return true;
    }
    return false;
  }

  void replaysAlike() {
    const int steps = replay();
    int same = 0;
    while (same < steps) {
      // A plain frame and not step(), which would add to the diary while it is being read.
      FrameLoop::frame(Clock::stepTime());
      // Stops at the first difference, since what follows from it would differ too and say nothing
      // new.
      if (text() != diary_.at(same)) break;
      ++same;
    }
    EXPECT_EQ(same, steps) << text() << "but it was\n" << diary_.at(std::min(same, steps - 1));
    ReplayManager::instance()->EndReplay();
  }

  int replay() {  // begins it; gives its steps
    // Two more seconds on the record, so that what is still in the air at the end is compared as
    // well.
    wait(2);
    ReplayManager& replay = *ReplayManager::instance();
    // Read before the record is closed: so many steps the replay has to show.
    const int steps = replay.fixedUpdateCount();
    replay.EndRecord();
    // The log is made in memory and goes straight back to the game. It ends one step after the
    // last that is compared, so the replay does not close too early.
    const auto log = SaveBattleLogEvent::NewSetBattleLog();
    (*log)["battle_end_time"] = steps + 1;
    JsonList heroes;
    for (const auto& [id, one] : PlayerManager::instance()->Opponent->heroDict) {
      heroes.push_back(JsonMap{{"hero_id", int(id)},
                               {"level", one->level},
                               {"slot_index", one->slotIndex},
                               {"position", one->defencePos}});
    }
    QELCamera::instance()->SetGameMode(MODE_Build);
    QELCamera::instance()->SetGameMode(MODE_Replay);
    GetBattleLogEvent::FillBattleLogData(
        {{"log", log}, {"map", layout_}, {"hero_list", heroes}, {"banner_id", -1}});
    replay.StartReplay();
    QELDataManager::instance()->LoadFromString(PlayerManager::instance()->Opponent->BuildData);
    dynamic_cast<ReplaySceneManager&>(field()).HideHeros();
    // The replay begins with a fresh field, so step() must not compare it with the end of the
    // battle.
    health_ = health();
    return steps;
  }

  // Called in each attack() until a test replaces it; the replay does not call it.
  std::function<void()> garrison;  // gives the defender more than buildings

 private:
  static std::map<int, std::pair<std::string, int>> health() {
    std::map<int, std::pair<std::string, int>> all;
    for (const auto& one : everybody()) {
      // The dead count as 0, even where curHP() may say otherwise, as for a troop that a spring
      // throws.
      all[one->uID] = {enumText(one->objectID), one->IsAlive() ? one->curHP() : 0};
    }
    return all;
  }

  std::shared_ptr<JsonMap> layout_;
  std::vector<std::string> diary_;  // by steps
  std::string arrival_;             // what happened as the units were put down
  std::map<int, std::pair<std::string, int>> health_;
};

// A hut in a ring of walls.
std::vector<Building> fortress() {
  std::vector<Building> base = {{BID_Hut, {20, 20}}};
  for (int i = 0; i < 7; ++i) {
    // A closed square from lot 17,17 to 24,24: 4 times 7 are 28 walls, each corner once.
    for (const MapPos lot : {MapPos{18 + i, 17}, {17, 17 + i}, {17 + i, 24}, {24, 18 + i}}) {
      base.push_back({BID_Wall, lot});
    }
  }
  return base;
}

TEST_F(Duel, TroopsStrikeWhatSuitsThem) {
  const struct {
    QELObjectID troop;
    // What happens first on an open field, and what at the ring of walls. Flyers hit the hut in
    // both; a thief's 11 on a wall is 22 on a farm.
    const char *inTheOpen, *atAFortress;
  } cases[] = {
      {AID_Footman, "BID_Hut -9", "BID_Wall -9"},
      {AID_Archer, "BID_Hut -8", "BID_Wall -8"},
      {AID_Thief, "BID_Farm -22", "BID_Wall -11"},
      {AID_Cavalry, "BID_AntiAirTower -24", "BID_Wall -24"},
      {AID_BombTrojans, "BID_Wall -300, AID_BombTrojans -30",
       "BID_Wall -300, BID_Wall -300, BID_Wall -300, AID_BombTrojans -30"},
      {AID_Griffin, "BID_Hut -45", "BID_Hut -45"},
      {AID_Imperian, "BID_Hut -75", "BID_Wall -75"},
      {AID_Flamen, "nothing", "nothing"},
      {AID_Jakiro, "BID_Hut -130", "BID_Hut -130"},
      {AID_Titan, "BID_Hut -250", "BID_Wall -300"},
      {AID_Centaur, "BID_AntiAirTower -80", "BID_Hut -80"},
      {AID_Tauren, "BID_Hut -160", "BID_Wall -160"},
      {AID_Dragon, "BID_Hut -250", "BID_Hut -250"},
      {AID_DigGhost, "BID_Hut -110", "BID_Hut -110"},
      {AID_HellKnight, "BID_Hut -230", "BID_Wall -230"},
  };
  EXPECT_EQ(std::ssize(cases), lastTroop - firstTroop + 1) << "each troop has a row";
  for (const auto& [troop, inTheOpen, atAFortress] : cases) {
    SCOPED_TRACE(enumText(troop));
    // A tower that could hit the troop might do the first harm, and first() would tell of that
    // instead.
    const bool flies = troop == AID_Griffin || troop == AID_Jakiro || troop == AID_Dragon;
    begin({{BID_Hut, {20, 20}},
           {BID_Farm, {25, 20}},
           {BID_Wall, {20, 26}},
           {flies ? BID_BallistaTower : BID_AntiAirTower, {30, 20}}},  // it can't shoot back
          {{troop, 1, {61, 90}}});
    EXPECT_EQ(first(), inTheOpen);
    replaysAlike();
    begin(fortress(), {{troop, 1, {61, 90}}});
    EXPECT_EQ(first(), atAFortress);
    replaysAlike();
  }
}

TEST_F(Duel, StarsFollowWhatFalls) {
  const struct {
    QELObjectID kind;
    // The town centre brings one star, half the damage another, all of it the third. The score is
    // the percentage, with 1000 more once there is a star: 20 + 1000 = 1020, 50 + 1000 = 1050.
    int worth, percent, stars, score;
  } falls[] = {{BID_Wall, 1, 1, 0, 1},
               {BID_TownCenter, 20, 20, 1, 1020},
               {BID_Farm, 30, 50, 2, 1050},
               {BID_Hut, 3, 52, 2, 1052},
               {BID_Barn, 47, 100, 3, 1100}};
  std::vector<Building> base;
  for (const auto& one : falls) {
    Conf::BuildingConfManager::Instance()->GetData(one.kind)->destoryRate = one.worth;
    base.push_back({one.kind, {5 + 5 * int(base.size()), 20}});
  }
  begin(base, {});
  for (const auto& [kind, worth, percent, stars, score] : falls) {
    SCOPED_TRACE(enumText(kind));
    const int uid = field().GetBuilding(kind).front()->uID;
    // There are no troops here: the blows come by message, one building at a time, and step() lets
    // the count follow.
    MessageRouter::instance()->SendAttackMessage({.damage = 100'000, .receiver = uid});
    step();
    EXPECT_EQ(field().overallDamageRatio(), percent);
    EXPECT_EQ(field().star(), stars);
    EXPECT_EQ(field().score(), score);
  }
}

TEST_F(Duel, HealersHelpWhoIsHurt) {
  // The tower of level 8 has to hurt the titan first, or there would be nobody to heal.
  begin({{BID_ArcherTower, {20, 20}, 8}}, {{AID_Titan, 1, {61, 85}}, {AID_Flamen, 1, {61, 88}}});
  EXPECT_TRUE(sees("AID_Titan +14", 5)) << "half of what others get";
  replaysAlike();
}

TEST_F(Duel, TowersShootAtThoseWhomTheyReach) {
  const struct {
    QELObjectID tower;
    int mode;
    // A row that names the tower itself means that the first harm was done to it: it does not
    // reach that kind, and the two come up to it unhurt. Armor shows in the rest, as with the
    // archer tower, 6 for a dragon and 1 for a titan, or the pet tower, 60 and 55.
    const char *titans, *dragons;  // two come; titans wear armor
  } cases[] = {
      {BID_BallistaTower, 0, "AID_Titan -4", "BID_BallistaTower -300"},
      {BID_ArcherTower, 0, "AID_Titan -1", "AID_Dragon -6"},
      {BID_AntiAirTower, 0, "BID_AntiAirTower -340", "AID_Dragon -60"},
      {BID_JupiterStatue, 0, "AID_Titan -17", "AID_Dragon -22"},
      {BID_FireBombard, 0, "AID_Titan -15", "BID_FireBombard -300"},
      {BID_VulcanStatue, 0, "AID_Titan -9", "AID_Dragon -14"},
      {BID_SlimeTower, 0, "AID_Titan -35", "AID_Dragon -40, AID_Dragon -40"},
      {BID_HellTower, 0, "AID_Titan -3", "AID_Dragon -8"},
      {BID_HellTower, 1, "AID_Titan -2, AID_Titan -2", "AID_Dragon -12, AID_Dragon -12"},
      {BID_GuardianEagle, 2, "AID_Titan -295, AID_Titan -295", "AID_Dragon -300, AID_Dragon -300"},
      {BID_GuardianEagle, 0, "AID_Titan -295, AID_Titan -295", "BID_GuardianEagle -300"},
      {BID_PetTower, 0, "AID_Titan -55", "AID_Dragon -60"},
      {BID_PetTower2, 0, "AID_Titan -85", "AID_Dragon -90"},
  };
  for (const auto& [tower, mode, titans, dragons] : cases) {
    SCOPED_TRACE(fmt::format("{} {}", enumText(tower), mode));
    begin({{tower, {20, 20}, 1, mode}}, {{AID_Titan, 2, {61, 90}}});
    EXPECT_EQ(first(), titans);
    replaysAlike();
    begin({{tower, {20, 20}, 1, mode}}, {{AID_Dragon, 2, {61, 90}}});
    EXPECT_EQ(first(), dragons);
    replaysAlike();
  }
}

TEST_F(Duel, ABombardCannotHitWhoStandsBeforeIt) {
  begin({{BID_FireBombard, {20, 20}, 10}}, {{AID_Footman, 8, {61, 90}}});
  // First they are hit on their way, then they stand at the tower and strike it; from there on
  // they are too near for it.
  ASSERT_TRUE(sees("AID_Footman -", 12));
  ASSERT_TRUE(sees("BID_FireBombard -", 12));
  // Lets stones that are already flying come down, so that the last check sees new shots only.
  wait(1);
  EXPECT_FALSE(sees("AID_Footman -", 8));
}

TEST_F(Duel, WhatTwoSpellsFreezeThawsWithTheLast) {
  begin({{BID_ArcherTower, {20, 20}, 8}},
        {{AID_Titan, 1, {61, 90}}, {TMID_MagicFroze, 1, {64, 64}}});
  // The first spell is two seconds old when the second is sent. Without harm for 4.5 more, the
  // titan has been spared for 6.5 in all, and the tower shoots again within the two seconds after
  // that.
  wait(2);
  auto& battle = *QELCamera::ActiveScene<BattleSceneManager>();
  battle.military()[TMID_MagicFroze] = 1;
  battle.CalculateArmyCount();
  // send() runs a frame that the diary does not hold, so this battle is not replayed.
  send(battle, {TMID_MagicFroze, 1, {64, 64}});
  EXPECT_FALSE(sees("AID_Titan -", 4.5)) << "alone, the first one ends after less";
  EXPECT_TRUE(sees("AID_Titan -", 2));
}

TEST_F(Duel, WhatFellInTheFrostThawsToo) {
  begin({{BID_ArcherTower, {20, 20}, 1}}, {{TMID_MagicFroze, 1, {64, 64}}});
  const Ref<QELBuilding> tower = field().GetBattleBuildingList().at(0);
  const auto looks = [&] {
    return tower->buildingRoot->firstBelow<Renderer>(true)->sharedMaterial();
  };
  // Taken before the spell takes hold, as the look to which the tower has to return.
  const Ref<Material> before = looks();
  wait(3);
  EXPECT_NE(looks(), before);
  // The tower is made to fall while it still wears the frost, which must not stay on what is left
  // of it.
  tower->StateDestory(0);
  wait(5);
  EXPECT_EQ(looks(), before);
}

TEST_F(Duel, RobbersTakeNoMoreThanATownCanLose) {
  load<Conf::RobResourceLimitConfManager>();
  garrison = [] {
    PlayerData& owner = *PlayerManager::instance()->Opponent;
    owner.robRatio = std::make_shared<ServerResData>();
    owner.robRatio->gold = owner.robRatio->oil = 100;
    // 9000 is well above both limits below, so what can be robbed is set by the limit and not by
    // the purse.
    owner.AddGold(9000);
  };
  for (const auto& [robbersTown, most] : {std::pair(1, 2002), {3, 1002}}) {  // the weak lose less
    PlayerManager::instance()->Player->SetTownCenterLevel(robbersTown);
    begin({{BID_TownCenter, {20, 20}, 1}, {BID_GoldStorage, {15, 20}, 2}}, {});
    const auto& battle = *QELCamera::ActiveScene<BattleSceneManager>();
    // The sum may fall short of the limit by less than 102: a robber with a town centre of level 1
    // gets more than 1900 and at most 2002.
    EXPECT_GT(battle.canRobGoldCount(), most - 102);
    EXPECT_LE(battle.canRobGoldCount(), most);
  }
}

TEST_F(Duel, TowersWithoutShotsLeaveAlsoTheirTargetAlone) {
  for (const auto& [tower, mode] : {std::pair{BID_HellTower, 0},
                                    {BID_HellTower, 1},
                                    {BID_SlimeTower, 0},
                                    {BID_GuardianEagle, 2}}) {
    SCOPED_TRACE(fmt::format("{} {}", enumText(tower), mode));
    constexpr int shots = 2, titans = 8;  // as many as any tower can aim at
    begin({{tower, {20, 20}, 1, mode, shots}}, {{AID_Titan, titans, {61, 90}}});
    EXPECT_TRUE(sees("AID_Titan -", 12));
    wait(4);
    EXPECT_FALSE(sees("AID_Titan -", 6));
    replaysAlike();
  }
}

TEST_F(Duel, AGuardianEagleShowsItsShotsAndItsMode) {
  const Ref<QELBuilding> built = build(BID_GuardianEagle, {20, 20});
  auto& eagle = dynamic_cast<GuardianEagle&>(*built);
  const auto clip = [&] { return eagle.animControl->get<SpriteAnimator>()->defaultClip; };
  wait(0.5);
  EXPECT_FALSE(eagle.Flare->active());
  eagle.ChangeAttackMode(TARGETS_GroundAndAir);
  EXPECT_TRUE(clip().ends_with("_up")) << clip();
  eagle.Reload();
  wait(0.5);
  EXPECT_TRUE(eagle.Flare->active());
  picture("EagleAtGroundAndAir");
  eagle.ChangeAttackMode(TARGETS_Ground);
  EXPECT_TRUE(clip().ends_with("_down")) << clip();
  picture("EagleAtGround");
}

TEST_F(Duel, AHellTowerBurnsEverHotter) {
  begin({{BID_HellTower, {20, 20}}}, {{AID_Dragon, 1, {61, 88}}});
  // The first touch takes 8, as in the table of towers above; the longer the beam rests on one
  // target, the more it takes: 30 within three seconds, 220 within four more.
  EXPECT_TRUE(sees("AID_Dragon -30", 3));
  EXPECT_TRUE(sees("AID_Dragon -220", 4));
}

TEST_F(Duel, SlimeMakesSlow) {
  begin({{BID_SlimeTower, {20, 20}}}, {{AID_Titan, 1, {61, 95}}});
  const Ref<QELAvatar> titan = field().GetArmyList().front();
  const float usual = titan->MoveSpeed();
  // Runs until the slime has hit for the first time; from then on the titan moves at seven tenths
  // of his speed.
  first();
  EXPECT_FLOAT_EQ(titan->MoveSpeed(), usual * 0.7f);
  begin({{BID_TownCenter, {20, 20}}}, {{AID_Titan, 1, {61, 95}}});
  auto& army = dynamic_cast<Army&>(*field().GetArmyList().front());
  for (const char* const time : {"the first time", "again"}) {
    army.SetSlow(0.5f, 70, 30);
    EXPECT_TRUE(army.node().firstBelow<SlimeDebuffEffect>()) << "it drips " << time;
    wait(1.5);
    EXPECT_FALSE(army.node().firstBelow<SlimeDebuffEffect>());
  }
  // Also of those who strike already: a titan, otherwise every 1.8 seconds.
  begin({{BID_SlimeTower, {20, 20}, 5}, {BID_TownCenter, {20, 24}, 10}},
        {{AID_Titan, 1, {61, 88}}});
  // Counts from one blow to the next. Half a step of waiting makes sees() take exactly one step,
  // and counting begins at 1 since the step of the next blow ends the loop uncounted. 500 keeps it
  // from running on if no blow comes.
  const auto stepsBetweenBlows = [this] {
    sees("BID_TownCenter -", 10);
    int steps = 1;
    while (steps < 500 && !sees("BID_TownCenter -", Clock::stepTime() / 2)) ++steps;
    return steps;
  };
  // 1.8 seconds become 2.7, half as long again, with one step of tolerance.
  EXPECT_NEAR(stepsBetweenBlows(), 2.7 / Clock::stepTime(), 1);
  replaysAlike();
}

TEST_F(Duel, TrapsStrikeOnce) {
  const struct {
    QELObjectID trap;
    // A trap that does not catch a kind lets it through, and the first harm is then the troop's
    // own blow on the hut. The spring's 55 is the whole health of a footman, who counts as 0 as
    // soon as he is thrown.
    const char *footmen, *griffins;  // three come
  } cases[] = {
      {TID_Trapper, "AID_Footman -55", "BID_Hut -45"},
      {TID_Bomb, "AID_Footman -30, AID_Footman -30, AID_Footman -30", "BID_Hut -45"},
      {TID_BigBomb, "AID_Footman -55, AID_Footman -55, AID_Footman -55", "BID_Hut -45"},
      {TID_GoldenBomb, "AID_Footman -55, AID_Footman -55, AID_Footman -55", "BID_Hut -45"},
      {TID_FireworkBomb, "BID_Hut -9", "AID_Griffin -100, AID_Griffin -100, AID_Griffin -100"},
      {TID_GFireworkBomb, "BID_Hut -9", "AID_Griffin -190"},
      {TID_PowerSpring, "AID_Footman -55, AID_Footman -55, AID_Footman -55", "BID_Hut -45"},
  };
  for (const auto& [trap, footmen, griffins] : cases) {
    SCOPED_TRACE(enumText(trap));
    for (const auto& [troop, harm] : {std::pair(AID_Footman, footmen), {AID_Griffin, griffins}}) {
      begin({{BID_Hut, {20, 20}}, {trap, {20, 25}}}, {{troop, 3, {61, 95}}});
      EXPECT_EQ(first(), harm);
      // A trap that went off is on the list of deleted buildings; one that was passed is not. So
      // the list is empty just when the hut was hit first.
      EXPECT_EQ(PlayerManager::instance()->Opponent->deleteBuildingList.empty(),
                std::string_view(harm).starts_with("BID_Hut"));
      replaysAlike();
    }
  }
}

TEST_F(Duel, SpellsDoWhatTheyPromise) {
  const struct {
    QELObjectID spell;
    const char* deed;
  } cases[] = {
      {TMID_MagicLighting, "BID_VulcanStatue -70"},
      {TMID_MagicHeal, "AID_Titan +20"},
      {TMID_MagicEarthquake, "BID_Wall -300"},
  };
  for (const auto& [spell, deed] : cases) {
    SCOPED_TRACE(enumText(spell));
    begin({{BID_VulcanStatue, {20, 20}, 8}, {BID_Wall, {20, 24}}},
          {{AID_Titan, 2, {61, 85}}, {spell, 1, {63, 70}}});
    EXPECT_TRUE(sees(deed, 8));
    replaysAlike();
  }
  begin({{BID_TownCenter, {20, 20}, 10},
         {BID_VulcanStatue, {15, 20}, 8},
         {BID_VulcanStatue, {26, 20}, 8}},
        {{AID_Titan, 6, {61, 85}}, {TMID_MagicHeal, 1, {63, 70}}});
  int times = 0;
  // Counts steps and not titans: several healed in the same step are one.
  for (double time = 0; time < 12; time += Clock::stepTime())
    times += step().find("AID_Titan +") != std::string::npos;
  EXPECT_EQ(times, 18) << "it heals for a while";
  begin({{BID_ArcherTower, {20, 20}, 8}},
        {{AID_Titan, 1, {61, 90}}, {TMID_MagicFroze, 1, {64, 64}}});
  // Two waits make two seconds since the spell; with the three below the titan goes unharmed for
  // five, and is hit again before seven.
  wait(1);
  wait(1);
  EXPECT_FALSE(sees("AID_Titan -", 3)) << "the tower is frozen";
  EXPECT_TRUE(sees("AID_Titan -", 2));
  replaysAlike();
  const Provoked error({"TMID_MagicRage is not found"});
  // The game logs that it has no such spell. The wave with it must still go on, and so must the
  // replay.
  PlayerManager::instance()->Player->InitMagicLevels({{TMID_MagicRage, 1}});
  begin({{BID_Hut, {20, 20}}}, {{AID_Titan, 2, {61, 85}}, {TMID_MagicRage, 1, {61, 74}}});
  EXPECT_TRUE(sees("BID_Hut -", 8)) << "who has an old spell fights on without it";
  replaysAlike();
}

TEST_F(Duel, HeroesUseTheirSkills) {
  const struct {
    QELObjectID id;
    const char* deed;
  } cases[] = {
      {HID_Mercenary, " comes"},
      {HID_Centurion, "BID_Hut -140"},
      {HID_Athena, "BID_TownCenter -155"},
      {HID_Anthony, " comes"},
      {HID_Cleopatra, "BID_TownCenter -70"},
      {HID_Crixus, "BID_Hut -43"},
      {HID_Crassus, "BID_TownCenter -70"},
      {HID_Hercules, "BID_TownCenter -165"},  // he throws from a post only
      {HID_Octavian, " -261"},
      {HID_Perseus, "BID_TownCenter -200"},
  };
  for (const auto& [id, deed] : cases) {
    SCOPED_TRACE(enumText(id));
    PlayerManager::instance()->Player->heroDict[id] = hero(id);
    begin({{BID_TownCenter, {20, 20}, 6}, {BID_Farm, {25, 20}, 6}, {BID_Hut, {18, 21}, 9}},
          {{id, 1, {61, 85}}});
    EXPECT_TRUE(sees(deed, 40));
    replaysAlike();
  }
}

// However short the game has run: its replay comes later.
TEST_F(Duel, OctavianThrowsRocksAsSoonAsHeComes) {
  PlayerManager::instance()->Player->heroDict[HID_Octavian] = hero(HID_Octavian);
  begin({{BID_TownCenter, {20, 20}, 6}}, {{HID_Octavian, 1, {61, 85}}});
  EXPECT_TRUE(sees(" -261", 4));
  replaysAlike();
}

TEST_F(Duel, RocksAndFrostGoWithAReplayThatIsLeft) {
  PlayerManager::instance()->Player->heroDict[HID_Octavian] = hero(HID_Octavian);
  for (const char* const effect :
       {"OctavianAtkEffect01(Clone)", "SceneRoot/MagicCfx/TMID_MagicFroze(Clone)"}) {
    SCOPED_TRACE(effect);
    begin({{BID_TownCenter, {20, 20}, 6}},
          {{HID_Octavian, 1, {61, 85}}, {TMID_MagicFroze, 1, {64, 64}}});
    replay();
    // The effect has to be there first, or its absence at the end would prove nothing.
    ASSERT_TRUE(FrameLoop::runUntil([&] { return Scene::find(effect) != nullptr; }));
    ReplayManager::instance()->EndReplay();
    QELCamera::instance()->SetGameMode(MODE_Build);
    FrameLoop::frame(Clock::stepTime());
    EXPECT_FALSE(Scene::find(effect));
  }
}

// By recorded events, too.
TEST_F(Duel, AHeroThrowsRocksWhenHisPlayerTaps) {
  Conf::HeroConfManager::Instance()->GetConf(HID_Octavian)->manual_skill = 1;
  const auto rocks = [&](double seconds) {
    int hits = 0;
    for (double time = 0; time < seconds; time += Clock::stepTime())
      hits += step().find(" -261") != std::string::npos;
    return hits;
  };
  for (const bool byEvents : {false, true}) {
    SCOPED_TRACE(byEvents);
    // The table takes its rows compressed, as CompressString() makes them; HasRecordEvent becomes
    // 0 in the first turn and 1 in the second.
    Conf::GameSettingsConfManager::Instance()->ParseServerConf(ZVSnsProxy::CompressString(
        fmt::format(R"([{{"key": "HasRecordEvent", "val": "{}"}}])", int(byEvents))));
    PlayerManager::instance()->Player->heroDict[HID_Octavian] = hero(HID_Octavian);
    begin({{BID_TownCenter, {20, 20}, 10}, {BID_GoldStorage, {30, 20}, 10}},
          {{HID_Octavian, 1, {61, 85}}});
    // Whatever he throws untapped is counted first, so that the replay can be held to that number
    // and one more.
    const int alone = rocks(40);
    auto& battle = *QELCamera::ActiveScene<BattleSceneManager>();
    // With no troop chosen, the press below puts nobody down but is the tap that aims the skill of
    // the hero given to MagicHero().
    battle.curArmyID(ID_None);
    battle.MagicHero(dynamic_cast<Hero*>(field().GetArmyList().front().get()));
    battle.OnPress(nullptr, QELUtility::MapPosToWorldPos({61, 61}, OT_Avatar));
    EXPECT_EQ(rocks(5), 1);
    if (!byEvents) {
      replaysAlike();
      continue;
    }
    const int steps = replay();
    // With events the replay is held to the number of rocks only, not to each step.
    EXPECT_EQ(rocks(steps * Clock::stepTime()), alone + 1);
    ReplayManager::instance()->EndReplay();
  }
}

TEST_F(Duel, TheBladeOfPerseusGleams) {
  PlayerManager::instance()->Player->heroDict[HID_Perseus] = hero(HID_Perseus);
  begin({{BID_TownCenter, {20, 20}, 6}}, {{HID_Perseus, 1, {61, 75}}});
  EXPECT_TRUE(sees("BID_TownCenter -200", 40));
  const auto* const gleam =
      field().GetArmyList().front()->node().find("Octavian_effect_Atk_normal01knife(Clone)");
  ASSERT_TRUE(gleam);
  // The effect was found at the step of the blow; half a second later it must still be showing.
  wait(0.5);
  EXPECT_TRUE(gleam->activeInScene());
}

TEST_F(Duel, AHeroGuardsTheCity) {
  garrison = [] {
    const auto guard = hero(HID_Centurion);
    guard->slotIndex = 1;
    // The rally point as one number: 20 + 25 * 44 = 1120 is lot 20,25.
    guard->defencePos = 20 + 25 * 44;
    PlayerManager::instance()->Opponent->heroDict[HID_Centurion] = guard;
  };
  begin({{BID_Shrine, {20, 20}}, {BID_Hut, {26, 20}}}, {{AID_Footman, 8, {61, 90}}});
  EXPECT_TRUE(sees("AID_Footman -", 20));
  EXPECT_TRUE(sees("HID_Centurion -", 20));
  replaysAlike();
}

TEST_F(Duel, TheDefendersTroopsComeOutOfTheirCastle) {
  ArmyData footmen;
  footmen.avatar_id = AID_Footman;
  footmen.level = 3;
  footmen.num(12);
  // Holds footmen by reference, so the level set further down goes into the second battle.
  garrison = [&] {
    PlayerManager::instance()->Opponent->reinforcements->militaryList = {
        std::make_shared<ReinforceArmy>(footmen)};
  };
  begin({{BID_EmpireCastle, {20, 20}, 3}}, {{AID_Titan, 1, {61, 85}}});
  EXPECT_TRUE(sees("AID_Footman comes", 1));
  EXPECT_TRUE(sees("AID_Footman comes", 1));
  EXPECT_EQ(first(), "AID_Titan -8");
  replaysAlike();
  footmen.level = 1;
  begin({{BID_EmpireCastle, {20, 20}, 3}},
        {{AID_Titan, 1, {61, 85}}, {TMID_MagicLighting, 1, {70, 60}}});
  // By then all twelve have come out, and the castle must not send others in place of the fallen.
  wait(12);
  EXPECT_EQ(field().GetEnemyArmyList().size(), 12u)
      << "no more than there are, also when some fall";
}

TEST_F(Duel, HeroesGuardTheirBase) {
  for (const QELObjectID id : {HID_Mercenary, HID_Centurion, HID_Athena, HID_Anthony, HID_Cleopatra,
                               HID_Crixus, HID_Crassus, HID_Hercules, HID_Octavian, HID_Perseus}) {
    SCOPED_TRACE(enumText(id));
    const std::vector<Wave> attack = {{AID_Footman, 3, {61, 95}}, {AID_Dragon, 1, {61, 95}}};
    // The post names its hero by the last field given to Building, and the hero himself has no
    // rally point. The dictionary is replaced as a whole, so the guard of the turn before is gone.
    garrison = [&] { PlayerManager::instance()->Opponent->heroDict = {{id, hero(id)}}; };
    begin({{BID_Hut, {26, 20}}, {BID_DefensePost, {20, 22}, 1, id}}, attack);
    EXPECT_TRUE(sees("AID_Footman -", 8)) << "from a post";
    replaysAlike();
    // The same hero without a post: lot 20,24 as 20 + 24 * 44 = 1076, and a shrine in the base.
    garrison = [&] {
      const auto guard = hero(id);
      guard->slotIndex = 1;
      guard->defencePos = 20 + 24 * 44;
      PlayerManager::instance()->Opponent->heroDict = {{id, guard}};
    };
    begin({{BID_Hut, {26, 20}}, {BID_Shrine, {20, 18}}}, attack);
    EXPECT_TRUE(sees("AID_Footman -", 8)) << "from a rally point";
    replaysAlike();
  }
}

TEST_F(Duel, HerculesStrikesWhoStandsBeforeHim) {
  garrison = [] {
    PlayerManager::instance()->Opponent->heroDict[HID_Hercules] = hero(HID_Hercules);
  };
  begin({{BID_TownCenter, {26, 20}, 10}, {BID_DefensePost, {20, 22}, 1, HID_Hercules}},
        {{AID_Titan, 1, {61, 95}}});
  EXPECT_TRUE(sees("AID_Titan -160", 30)) << "beside the stones that he throws";
  replaysAlike();
}

TEST_F(Duel, AWholeCityIsFoughtForAlike) {
  PlayerManager& players = *PlayerManager::instance();
  const auto troops = [](QELObjectID kind, int count) {
    ArmyData one;
    one.avatar_id = kind;
    one.level = 3;
    one.num(count);
    return std::make_shared<ReinforceArmy>(one);
  };
  garrison = [&] {
    players.Opponent->reinforcements->militaryList = {troops(AID_Archer, 8),
                                                      troops(AID_Footman, 5)};
    const auto guard = hero(HID_Centurion);
    guard->slotIndex = 1;
    guard->defencePos = 20 + 25 * 44;
    players.Opponent->heroDict = {{HID_Centurion, guard}};
  };
  players.Player->reinforcements->militaryList = {troops(AID_Archer, 8), troops(AID_Footman, 5)};
  for (const QELObjectID id : {HID_Centurion, HID_Athena, HID_Anthony}) {
    players.Player->heroDict[id] = hero(id);
  }
  const std::string plan = Files::read("backend/data/maps/town7.txt").value();
  const JsonValue city = VqJson::RuntimeJSON::jsonDecode(BasePlan::layout(plan));
  attack(*city.map(), {{AID_Footman, 25, {121, 60}},
                       {AID_Archer, 20, {121, 62}},
                       {AID_Cavalry, 4, {121, 64}},
                       {AID_Flamen, 3, {121, 60}},
                       {BID_SmallCastle, 1, {121, 60}},
                       {HID_Centurion, 1, {121, 60}},
                       {HID_Athena, 1, {121, 61}},
                       {HID_Anthony, 1, {121, 62}},
                       {TMID_MagicHeal, 1, {110, 62}}});
  wait(60);
  replaysAlike();
}

struct PetDuel : Duel {
  PetDuel() {
    // Has to come before the tables are loaded, for reading the rows uses the parsers.
    VqJson::JsonTypesManager::InitCustomParsers();  // rows of skills name their class
    load<Conf::PetConfManager, Conf::PetItemConfManager, Conf::PetBuffConfManager,
         Conf::PetRepressConfManager>();
  }

  // A pet and its place: list says whether it guards a building or goes with a hero, and place
  // names the one or the other. The same 4002 in both parts ties them together.
  static JsonMap wolf(const char* list, JsonMap place, int evolution = 1) {
    place["pet_id"] = "4002";
    const JsonMap pet{{"item_guid", "4002"}, {"pet_id", "4002"},  {"pet_level", 10},
                      {"stack", 1},          {"moshen_level", 1}, {"evolution", evolution}};
    return JsonMap{{"pet_list", JsonList{pet}}, {list, JsonList{place}}};
  }

  QelPet::PetManager& pets = *QelPet::PetManager::Instance();
};

TEST_F(PetDuel, PetsGuardBuildingsAndFollowHeroes) {
  garrison = [&] {
    pets.SetOppoRoleVarPetData({{"opponent_pets", wolf("pet_defense_list", {{"build_id", 1}})}});
  };
  begin({{BID_Hut, {20, 20}, 5}}, {{AID_Footman, 3, {61, 85}}});
  auto& battle = *QELCamera::ActiveScene<BattleSceneManager>();
  battle.military()[AID_Titan] = 1;  // comes later
  // With the titan still counted, the attacker has troops left when the footmen have fallen, and
  // the battle can go on through the rest.
  battle.CalculateArmyCount();
  EXPECT_TRUE(sees("AID_Footman -", 10)) << "nobody else is there to do it";
  wait(20);
  send(battle, {AID_Titan, 1, {61, 85}});
  const auto guard = field().GetEnemyArmyList().front();
  for (double time = 0; time < 20 && guard->State() != STATE_Skill; time += Clock::stepTime())
    step();
  EXPECT_EQ(guard->State(), STATE_Skill) << "it has rested long enough";

  pets.SetRuntimePlayerPetData(wolf("pet_equip_list", {{"hero_id", int(HID_Centurion)}}), true);
  PlayerManager::instance()->Player->heroDict[HID_Centurion] = hero(HID_Centurion);
  begin({{BID_TownCenter, {20, 20}, 6}}, {{HID_Centurion, 1, {61, 85}}});
  ASSERT_EQ(field().GetArmyList().size(), 2u);
  wait(8);
  const auto units = field().GetArmyList();
  EXPECT_LT(Vec3::distance(units[0]->node().position(), units[1]->node().position()), 2);
}

// A dragon shoots from outside the ground that a guard defends.
TEST_F(PetDuel, AGuardOnPatrolIsHurt) {
  garrison = [&] {
    pets.SetOppoRoleVarPetData({{"opponent_pets", wolf("pet_defense_list", {{"build_id", 1}})}});
  };
  begin({{BID_Hut, {20, 20}}}, {{AID_Dragon, 1, {61, 85}}});
  const Ref<QELAvatar> guard = field().GetEnemyArmyList().front();
  for (double time = 0; time < 20 && guard->curHP() == guard->totalHP(); time += Clock::stepTime())
    step();
  EXPECT_LT(guard->curHP(), guard->totalHP());
}

TEST_F(PetDuel, PetsMissNoStepWhenAUnitCannotBeMade) {
  garrison = [&] {
    pets.SetOppoRoleVarPetData({{"opponent_pets", wolf("pet_defense_list", {{"build_id", 1}})}});
  };
  begin({{BID_Hut, {20, 20}}}, {{AID_Archer, 1, {6, 66}}});
  const auto& guard = dynamic_cast<QelPet::UIQelPet&>(*field().GetEnemyArmyList().front());
  const float left = guard.Data()->SkillLeftTime();
  // Without rows the footman cannot be made. The press fails just before the one step that send()
  // runs, and the guard's waiting time has to go down in that step all the same.
  Conf::AvatarConfManager::Instance()->GetConf(AID_Footman)->upgradeData.clear();
  auto& battle = *QELCamera::ActiveScene<BattleSceneManager>();
  battle.military()[AID_Footman] = 1;
  battle.CalculateArmyCount();
  const Provoked error({"AID_Footman has no row"});
  send(battle, {AID_Footman, 1, {6, 66}});
  EXPECT_LT(guard.Data()->SkillLeftTime(), left);
}

// Who also follows another hero is sent to him by the same record.
TEST_F(PetDuel, APetLooksAroundWhereItsHeroCame) {
  constexpr auto equipped = "pet_equip_list";
  pets.SetRuntimePlayerPetData(
      wolf(equipped, {{"hero_id", int(HID_Centurion)}, {"is_master", 1}}, 2), true);
  const auto record = PlayerManager::instance()->Player->heroDict[HID_Centurion] =
      hero(HID_Centurion);
  record->friend_ = true;
  begin({{BID_Hut, {6, 22}}, {BID_Farm, {36, 22}}}, {{HID_Centurion, 1, {6, 66}}});
  // From here on the record names a place on the side of the farm, though the hero came in on the
  // side of the hut. The pet comes later and has to choose by where he came, thus the hut.
  record->leftTopPos = QELUtility::TwoDimenToOneDimen({125, 66}, OT_Avatar);
  const auto units = [] { return field().GetArmyList(); };  // first the hero and his companion
  ASSERT_TRUE(FrameLoop::runUntil([&] { return units().size() == 3; }));
  const auto pet = units().back();
  ASSERT_TRUE(pet->target());
  EXPECT_EQ(pet->target()->objectID, BID_Hut);
  EXPECT_FALSE(record->NewGodPet()->autoSkill) << "the player taps for it";
}

}  // namespace
