/*
 * Carries a battle from entering the scene to leaving it. The weights of the standing buildings
 * are summed by SetBattleBuildTotalDestroy, and ObjectDestroyed measures every loss against that
 * sum, so the sum has to exist first. On the attacker's side RecordBirthPosition chooses
 * mBirthPos, RushToBattleField puts mCurArmyID there, and the first unit sets the battle going
 * through StartBattle. The flags mBattleStart and mBattleEnd tie the steps together: the one keeps
 * the start from running again for later units, the other stops new units from acting and late
 * destruction from counting.
 */
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "alliance/guild/GuildInfoData.h"
#include "api/player/SendGetAvatarListEvent.h"
#include "base/buildings/EmpireCastleStateMachine.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/walls_and_items/Wall.h"
#include "base_ui/simulators/SimulatorManager.h"
#include "base_ui/simulators/WallRuneSimulator.h"
#include "battle/defences/Defence.h"
#include "battle/defences/DefenceStateMachine.h"
#include "battle/effects/SpawnPoolManager.h"
#include "battle/hero_posts/DefensePostStateMachine.h"
#include "battle/hero_posts/RallyPointStateMachine.h"
#include "battle/magic/MagicEarthquake.h"
#include "battle/magic/MagicLighting.h"
#include "battle/units/ArmyStateMachine_BattleMode.h"
#include "battle/units/ArmyStateMachine_BuildMode.h"
#include "battle/units/AttackComponent.h"
#include "battle/units/Hero.h"
#include "battle/units/HeroStateMachine.h"
#include "battle/units/NPC.h"
#include "battle/units/NPCStateMachine.h"
#include "battle_session/BattleKinds.h"
#include "battle_session/hud/BattleUI.h"
#include "battle_session/replay/BattleData.h"
#include "config/buildings/BuildingConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/buildings/BuildingStateMachine.h"
#include "game/map/AStarPath.h"
#include "game/map/AStarPathMicro.h"
#include "game/map/BuildingAreaManager.h"
#include "game/map/MapManager.h"
#include "game/objects/MessageRouter.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/QELAchievementData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/data/SkinDungeonArmyHelper.h"
#include "l10n/LangMappingKeys.h"
#include "modes/championship/ChampionshipManager.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "pets/effects/PetArrowManager.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/PetStateMachine_BattleMode.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/skills/RangeDataManager.h"
#include "tutorial/TutRoot.h"

DESCRIBE(HighLimitSceneManger, SceneManager) {
  CLASS_MARK(FramesOnSteps{});  // who joins a battle later comes on the same step on every machine
}

namespace {

// A building without a configuration row weighs 0. The total and the destroyed sum both use this
// function, so such a building changes neither side of the percentage.
int destroyWeight(const QELObject& building) {
  const auto row = Conf::BuildingConfManager::Instance()->GetData(building.objectID);
  return row ? row->destoryRate : 0;
}

void tell(const QELObject& object, QELStateID state) {
  MessageRouter::instance()->SendSetStateMessage(state, object.uID, object.uID, 0);
}

// Objects in another state than idle are passed over, so whatever they are doing is not
// interrupted.
void change(const SceneManager::ObjectDict& dict) {
  for (const auto& [uid, object] : dict) {
    if (object && object->State() == STATE_Idle) {
      MessageRouter::instance()->SendMessage(MSG_ChangeState, object->uID, object->uID, 0);
    }
  }
}

// Without settings the answer is no, the same as for branch 1. Creating and dropping the pool both
// ask here, so the two stay in step.
bool hasEffectPool() {
  using Settings = Conf::GameSettingsConfManager;
  const auto settings = Settings::Instance()->GetConfig<Settings::SwitchBranch>();
  return settings && settings->branch != 1;
}

// Moves a cell to the nearest one on the grid: {-1, 5} becomes {0, 5}. A cell that comes back
// unchanged was on the map, which FreeCells uses as its test.
MapPos onMap(MapPos cell) {
  constexpr int last = AStarPathMicro::GRID_SIZE - 1;
  return {num::clamp(cell.x, 0, last), num::clamp(cell.y, 0, last)};
}

}  // namespace

void HighLimitSceneManger::Enter() {
  SceneManager::Enter();
  // The army counters and the total weight are not reset here; CalculateArmyCount and
  // SetBattleBuildTotalDestroy set them.
  mBattleStar = mDestroyedRate = 0;
  mTownCenterDestroyed = mHalfDestroyed = mTotalDestroyed = false;
  mBattleStart = mBattleEnd = false;
  MagicLighting::ResetData();
  MagicEarthquake::ResetData();
}

void HighLimitSceneManger::OnCreate(const std::vector<std::shared_ptr<ObjectData>>& records) {
  SceneManager::OnCreate(records);
  for (const ObjectDict* dict : {&mDictDefense, &mDictTrap, &mDictRallyPoint, &mDictDefensePost}) {
    // Runs after the base call, so it sees the objects and states which that call leaves in the
    // four dictionaries.
    change(*dict);
  }
}

void HighLimitSceneManger::LateOnCreate() {
  SceneManager::LateOnCreate();
  using ZVTools::SimulatorManager;
  // IsCreated is asked first, so a scene without the simulators passes over this step and still
  // gets its defence additions.
  const auto runes = SimulatorManager::IsCreated()
                         ? SimulatorManager::Instance()->GetSimulator<ZVTools::WallRuneSimulator>()
                         : nullptr;
  if (runes) runes->SetAnimOnce(true);
  SetDefenseAdditions();
}

void HighLimitSceneManger::SetDefenseAdditions() {
  Conf::BuildingConfManager::Instance()->SetDefenseAdditions(GetBuildingList());
}

void HighLimitSceneManger::SetBattleBuildTotalDestroy() {
  // Starts from zero, so a second call replaces the sum instead of doubling it. Walls are left out
  // here and in ObjectDestroyed alike; counting them in just one of the two would bend the
  // percentage.
  mBuildingTotalDestoryRate = 0;
  for (const Ref<QELBuilding>& building : GetBattleBuildingList()) {
    if (building->objectID != BID_Wall) mBuildingTotalDestoryRate += destroyWeight(*building);
  }
}

// The first test that fits decides, and whatever fits none is treated as a plain building. The
// kind is mostly told by the id, but defences are told by their class.
void HighLimitSceneManger::AttachStateMachine(QELObject* object) {
  const int id = object->objectID;
  if (isSpell(id)) return;  // spells have none
  if (isHero(id)) return AttachHeroMachine(object);
  QELStateMachine* machine = nullptr;
  bool starts = false;
  if (id == AID_Farmer || id == AID_Worker) {
    machine = object->add<NPCStateMachine>();
  } else if (isTroop(id)) {
    machine = object->add<ArmyStateMachine_BattleMode>();
    starts = true;
  } else if (isPet(id)) {
    machine = object->add<PetStateMachine_BattleMode>();
    starts = true;
  } else if (dynamic_cast<Defence*>(object)) {
    machine = object->add<DefenceStateMachine>();
  } else if (id == BID_RallyPoint) {
    machine = object->add<RallyPointStateMachine>();
  } else if (id == BID_DefensePost) {
    machine = object->add<DefensePostStateMachine>();
  } else if (id == BID_EmpireCastle) {
    machine = object->add<EmpireCastleStateMachine>();
  } else {
    machine = object->add<BuildingStateMachine>();
  }
  object->SetStateMachine(machine);
  // The machine must be set before this, because the message is meant for it. Troops and pets act
  // from the moment they are created; the others get no such message here.
  if (starts) Start(*object);
}

// Defending heroes stroll until their post or rally point lets them fight, or the events of a
// replay.
void HighLimitSceneManger::AttachHeroMachine(QELObject* object) {
  auto* hero = dynamic_cast<Hero*>(object);
  if (!hero) return;
  // Old state is cleared before the new machine is added, as a hero may get either of two kinds.
  hero->ClearOldState();
  const bool fights = hero->friend_() || hero->InRecordEventMode();
  QELStateMachine* machine = fights ? static_cast<QELStateMachine*>(hero->add<HeroStateMachine>())
                                    : hero->add<ArmyStateMachine_BuildMode>();
  hero->SetStateMachine(machine);
  // A defending hero in a replay has the fighting machine too, but gets no message here.
  if (hero->friend_()) Start(*hero);
}

void HighLimitSceneManger::Start(const QELObject& object) {
  // A unit created after the end still has its machine, but is not told to begin.
  if (mBattleEnd) return;
  MessageRouter::instance()->SendMessage(MSG_RESERVED_Enter, object.uID, object.uID, 0);
}

// EndBattle has already dropped the effect pool when mBattleEnd is set, so the pool is dropped
// here just for a battle that was left without an end.
void HighLimitSceneManger::Exit() {
  // Nobody ends the raid on the village, with which the tutorial begins.
  if (!mBattleEnd) ForgetEffects();
  SceneManager::Exit();
  ClearFollowPets();
  QelPet::PetArrowManager::Close();  // what still flies must not hit the next city
}

void HighLimitSceneManger::onStep() { FixedUpdateFollowPets(); }

// Ten units of one kind and five of another give 15 left to put down and none alive. TakeUnit then
// moves them over one by one.
void HighLimitSceneManger::CalculateArmyCount() {
  mTotalArmyCount = mAliveArmyCount = 0;
  for (const auto& [id, count] : mDictMilitary) mTotalArmyCount += count;
}

bool HighLimitSceneManger::RecordBirthPosition(Vec3 hitPos) {
  const MapPos touched = QELUtility::WorldPosToMapPos(hitPos, OT_Avatar);
  // A spell may land on buildings, so it takes the touched cell without a test of occupancy or
  // walkability.
  if (isSpell(mCurArmyID)) {
    mBirthPos = touched;
    return true;
  }
  const auto area = BuildingAreaManager::instance();
  const auto& pet = PlayerManager::instance()->battleData->SelPet;
  const MapPos lot = QELUtility::WorldPosToMapPos(hitPos, OT_Building);
  // A pet that has an owner and can be controlled is tested against an occupancy of its own. A
  // refused place leaves mBirthPos as it was.
  const bool steered = pet && pet->Owner() && pet->CanControl();
  if (steered ? area->IsPetOccupancy(lot) : area->IsOccupancy(lot)) {
    showRedTip(Conf::LangMappingKeys::SCM_INVALIDLOCTION());
    area->AnimGraphBattle();
    return false;
  }
  mBirthPos = onMap(touched);
  const auto paths = AStarPath::instance();
  // The lot may be free while the exact cell cannot be walked on, so the unit is moved to a
  // walkable cell nearby.
  if (!paths->IsWalkable(mBirthPos)) mBirthPos = paths->GetWalkableSurround(mBirthPos);
  if (mConCraeteArmy) SpreadBirthPosition();
  return true;
}

// The place travels in the record of the unit, so chance need not be repeated.
void HighLimitSceneManger::SpreadBirthPosition() {
  // The square reaches two cells each way, 5 by 5 or 25 cells with the centre. Around {0, 0} at
  // most 9 of them lie on the map. If none is free, the chosen cell stays.
  const auto free = FreeCells(mBirthPos, -RANGDOM_RANGE, RANGDOM_RANGE, true);
  if (!free.empty()) mBirthPos = free[Random::below(0, static_cast<int>(free.size()))];
}

// Around a cell, by columns. Units of the defender may stand anywhere.
std::vector<MapPos> HighLimitSceneManger::FreeCells(const MapPos& centre, int from, int to,
                                                    bool ofAttacker) const {
  const auto area = BuildingAreaManager::instance();
  const auto paths = AStarPath::instance();
  std::vector<MapPos> free;
  for (int i = from; i <= to; ++i) {
    for (int j = from; j <= to; ++j) {
      const MapPos cell = centre + MapPos{i, j};
      constexpr int lot = QELUtility::SubTileCount;
      // Comes before the other tests, so that occupancy and walkability are never asked for a cell
      // outside the grid.
      if (cell != onMap(cell)) continue;
      if (ofAttacker &&
          (area->IsOccupancy({cell.x / lot, cell.y / lot}) || !paths->IsWalkable(cell))) {
        continue;
      }
      free.push_back(cell);
    }
  }
  return free;
}

MapPos HighLimitSceneManger::WalkableNear(Vec3 place) {
  // The place is brought onto the grid first, so the path map is asked about a valid cell even for
  // a place beyond the edge.
  const MapPos cell = onMap(QELUtility::WorldPosToMapPos(place, OT_Avatar));
  const auto paths = AStarPath::instance();
  return paths->IsWalkable(cell) ? cell : paths->GetWalkableSurround(cell);
}

// Puts down one unit, or lets mMagHero cast his spell when no unit is chosen. The callback runs
// only when a unit was created, not after a spell of the hero or an early return.
void HighLimitSceneManger::RushToBattleField(const Action& done) {
  if (mCreateArmyCount < 1) return;
  if (mCurArmyID == ID_None) {
    // Returns before the queue is lowered, so the tap stays queued until there is a hero.
    if (!mMagHero) return;
    --mCreateArmyCount;
    mMagHero->PlayMagic(QELUtility::MapPosToWorldPos(mBirthPos, OT_Avatar));
    return;
  }
  --mCreateArmyCount;
  // A reference into the dictionary, so lowering it changes the stock itself, and the card below
  // shows the new number. The queue has already gone down, so surplus taps are used up without
  // effect.
  int& left = mDictMilitary[mCurArmyID];
  if (left < 1) return;  // more taps than units
  --left;
  const std::shared_ptr<AvatarData> data = TakeUnit();
  if (!data)
    return Log::error("{} fights without a record: the unit is left out", enumText(mCurArmyID));
  ++mDictConsume[mCurArmyID];
  const auto& screen = QuvGameManager::instance()->battleUI;
  guarded("the unit's card", [&] {
    if (screen) screen->OnCreateSoldier(mCurArmyID, mDictMilitary[mCurArmyID]);
  });
  // The battle starts before the unit is created, and mBattleStart keeps later units from starting
  // it again.
  if (!mBattleStart) BeginByFirstUnit();
  // TakeUnit replaces its own record with the stored one for a hero, so the side has to be set on
  // whatever record came back.
  data->friend_ = true;
  const Ref<QELObject> unit = SceneManager::OnCreate(data);
  RecordData(data);
  // Comes after the unit is created, so that defenders who are seeking a target choose again with
  // it on the field.
  UpdateAI();
  auto* const hero = dynamic_cast<Hero*>(unit.get());
  guarded("the hero's skills", [&] {
    if (hero && screen) screen->SetHeroMagicCard(hero);
  });
  done();
}

void HighLimitSceneManger::BeginByFirstUnit() {
  // Attacks made in the tutorial, or in kinds of battle that do not count as attacks, leave the
  // achievement alone.
  if (!TutRoot::sTutorialMode() && BattleKind::now().countsAsAttack) {
    AddAchievement(Achievement::Attacks);
  }
  StartBattle();
  BuildingAreaManager::instance()->AnimGraphBattle();
}

void HighLimitSceneManger::AddAchievement(int id) { home::addToAchievement(id, 1); }

// The record of the unit that comes next, with what its owner loses by it.
std::shared_ptr<AvatarData> HighLimitSceneManger::TakeUnit() {
  const int cell = QELUtility::TwoDimenToOneDimen(mBirthPos, OT_Avatar);
  const auto& player = ::player();
  auto data = std::make_shared<AvatarData>();
  data->objectID = mCurArmyID;
  data->leftTopPos = cell;
  data->friend_ = true;
  if (mCurArmyID == BID_SmallCastle) {
    data->level = player.GuildInfo->BannerId;
    // The castle returns early and enters neither counter. This flag alone stands for it in
    // CheckAliveArmy, which cannot end the battle while the castle waits.
    mHasFriendAlied = false;
    return data;
  }
  auto* lent = QuvData::SkinDungeonArmyHelper::Instance();
  const auto lentArmy = lent->IsSkinArmy() ? lent->FindSkinArmy(mCurArmyID) : nullptr;
  if (isSpell(mCurArmyID)) {
    // A lent spell keeps the level that a new record has, since the player's own level does not
    // apply to it.
    if (!lentArmy) data->level = player.GetSoldierLevel(mCurArmyID);
    if (IsConsumed(!lentArmy)) {
      QELCamera::instance()->buildSceneManager()->DestoryMagic(mCurArmyID);
    }
  } else if (isHero(mCurArmyID)) {
    // The hero's stored record takes the place of the new one, so the cell must be written into it
    // again. A hero without a record yields null, and the caller leaves him out.
    data = GetBattleHeroData(mCurArmyID);
    if (!data) return nullptr;
    data->leftTopPos = cell;
  } else if (lentArmy) {
    data->level = lentArmy->level;
  } else {
    data->level = GetBattleAvatarLevel(mCurArmyID);
    // Must be set before the next call, which reads it to decide whether the troop leaves the
    // village now.
    data->trainRes = PlayerManager::instance()->GetArmyTrainResource(mCurArmyID, data->level);
    RemoveArmyFromBuildScene(data);
  }
  // With 15 left and none alive, the first unit makes it 14 and 1. Spells pass through both
  // counters as well.
  ++mAliveArmyCount;
  --mTotalArmyCount;
  if (!isSpell(mCurArmyID)) CheckAliveArmy();
  return data;
}

// Seasons of the championship say themselves whether units are lost.
bool HighLimitSceneManger::IsConsumed(bool usually) {
  // In a kind of battle with seasons the argument is ignored, and without a current season nothing
  // is lost.
  if (!BattleKind::now().hasSeason) return usually;
  const auto* season = Championship::ChampionshipManager::Current();
  return season && season->ConsumeArmy();
}

bool HighLimitSceneManger::UsesTroopsUp() {
  return IsConsumed(!QuvData::SkinDungeonArmyHelper::Instance()->IsSkinArmy());  // those are lent
}

std::shared_ptr<HeroData> HighLimitSceneManger::GetBattleHeroData(QELObjectID hid) {
  return player().heroDict.get(hid);
}

void HighLimitSceneManger::RecordData(const std::shared_ptr<AvatarData>& /*data*/) {
  // In edit mode nothing is reported as a real battle.
  if (!SnsGlobal::instance()->isEditMode) SnsGameManager::instance()->StartRealyBattle();
}

int HighLimitSceneManger::GetBattleAvatarLevel(QELObjectID id) {
  return player().GetSoldierLevel(id);
}

// With the setting, only troops that iron has paid for go at once; the others go when they die.
void HighLimitSceneManger::RemoveArmyFromBuildScene(const std::shared_ptr<AvatarData>& data) {
  const bool whenDead = Conf::GameplayConfManager::Instance()->GetConfField(cKeyRemovedArmy) >= 1;
  // Lent troops are not the player's own, and outside the seasons this keeps them from being taken
  // out of his village.
  if (!UsesTroopsUp()) return;
  if (whenDead && data->trainRes != RESOURCE_Iron) return;
  QELCamera::instance()->buildSceneManager()->DestroyArmy(mCurArmyID);
}

void HighLimitSceneManger::StartBattle() {
  // A battle that nobody ended has left its pool.
  const auto pools = SpawnPoolManager::Instance();
  // A pool that is still there is used again, so there is never a second one beside it.
  if (hasEffectPool() && !pools->HasSpawnPool()) pools->CreateSpwanPool();
  mBattleStart = true;
  MessageRouter& router = *MessageRouter::instance();
  for (const auto& [uid, object] : mDictNpc) {
    auto* villager = dynamic_cast<NPC*>(object.get());
    // Villagers who are hidden or already in battle are passed over, so a second start does not
    // send them seeking again.
    if (!villager || !villager->node().activeInScene() || villager->inBattle()) continue;
    villager->inBattle(true);
    router.SendNpcSetStateMessage(STATE_Seek, villager->uID, villager->uID, 0);
    // Drops what was still waiting for the villager, so that no message from before the battle
    // reaches him during it.
    router.RemoveDelayedMessage(villager->uID);
  }
  RecordHeroUids();
}

void HighLimitSceneManger::ForgetEffects() {
  // Asks for mBattleStart because the pool is created in StartBattle; before that there is nothing
  // of this battle to drop.
  if (mBattleStart && hasEffectPool()) SpawnPoolManager::Instance()->DestorySpawnPool();
}

void HighLimitSceneManger::EndBattle() {
  ForgetEffects();
  // Set before the armies are told to stop, so from here on Start sends nothing and
  // ObjectDestroyed counts nothing.
  mBattleEnd = true;
  for (const ObjectDict* dict :
       {&mDictArmy, &mDictEnemyArmy, &mDictBattleArmy, &mDictBattleEnemyArmy}) {
    ClearArmies(*dict);
  }
  for (const auto& [uid, tower] : mDictDefense) {
    // A destroyed or upgrading tower keeps its state; going idle would bring it back from either.
    if (!tower || tower->State() == STATE_Destroy || tower->State() == STATE_Upgrade) continue;
    tell(*tower, STATE_Idle);
    tower->attackComponent()->Stop();
  }
}

void HighLimitSceneManger::ClearArmies(const ObjectDict& dict) {
  for (const auto& [uid, unit] : dict) {
    if (!unit) continue;
    // Attacks stop even for units that are destroyed, but just the remaining ones are sent to
    // idle, so that no fallen unit stands up again.
    unit->StopAttack();
    if (unit->State() == STATE_Destroy || unit->State() == STATE_ReplayDestroy) continue;
    tell(*unit, STATE_Idle);
    if (const auto attack = unit->attackComponent()) attack->Stop();
  }
}

void HighLimitSceneManger::CheckAliveArmy() {
  // All three must be exhausted: with nothing left to put down but one unit alive, the battle goes
  // on. The screen is then asked to end it, so without a screen nothing happens.
  if (mHasFriendAlied || mTotalArmyCount >= 1 || mAliveArmyCount >= 1) return;
  guarded("the end of the battle", [] {
    if (const auto& screen = QuvGameManager::instance()->battleUI)
      screen->ReadyEndBattle("no unit is left");
  });
}

void HighLimitSceneManger::SubtractionAliveCont(Army* army) {
  const auto* pet = dynamic_cast<const QelPet::UIQelPet*>(army);
  // A dummy pet does not lower the count; any other pet and every ordinary unit does.
  if (!pet || !pet->Data()->IsDummy()) --mAliveArmyCount;
}

void HighLimitSceneManger::AddBattlePetCount() { ++mAliveArmyCount; }

// A star each for the town centre, half of the base and the whole of it. What falls after the end,
// by a spell or a shot on its way, changes no result that has been sent.
void HighLimitSceneManger::ObjectDestroyed(QELObject* obj) {
  // Take a town centre of weight 50 and two buildings of 30 and 20. If the centre falls first, the
  // share is 50 percent at once, and this one call gives two stars. The third comes when the last
  // building falls. The flags for half and whole keep later calls from giving those stars again.
  if (obj->objectID == BID_Wall || mBattleEnd) return;
  mDestroyedRate += destroyWeight(*obj);
  if (obj->objectID == BID_TownCenter) {
    UpdateAchievementState();
    UpdateStarCount(++mBattleStar);
    // Set after the calls above, so an override of them still finds the flag false.
    mTownCenterDestroyed = true;
  }
  const int percent = overallDamageRatio();
  UpdateDamagePercent(percent);
  if (percent >= 50 && !mHalfDestroyed) {
    UpdateAchievementState();
    UpdateStarCount(++mBattleStar);
    mHalfDestroyed = true;
  }
  if (percent == 100 && !mTotalDestroyed) {
    UpdateStarCount(++mBattleStar);
    mTotalDestroyed = true;
    TotalDestroyedEvent();
  }
}

int HighLimitSceneManger::overallDamageRatio() const {
  // Guards the division when no building has a weight. Nothing destroyed also gives 1, by the
  // lower bound at the end; a weight of 30 out of 120 gives 25.
  if (mBuildingTotalDestoryRate < 1) return 1;
  const float share =
      static_cast<float>(mDestroyedRate) / static_cast<float>(mBuildingTotalDestoryRate);
  const int percent = num::toInt(share * 100);
  if (percent > 100) {
    Log::error("mDestroyedRate={},mBuildingTotalDestoryRate={}", mDestroyedRate,
               mBuildingTotalDestoryRate);
  }
  return std::max(percent, 1);
}

int HighLimitSceneManger::score() const {
  // The town centre outweighs every ordinary percentage: 40 percent with it scores 1040, while 100
  // percent without it could score just 100.
  return overallDamageRatio() + (mTownCenterDestroyed ? 1000 : 0);
}

void HighLimitSceneManger::UpdateAI() {
  for (const ObjectDict* dict : {&mDictEnemyArmy, &mDictBattleEnemyArmy}) {
    for (const auto& [uid, unit] : *dict) {
      // Sending the same state again makes the unit search anew. Units that are already fighting
      // are not disturbed.
      if (unit && unit->State() == STATE_Seek) tell(*unit, STATE_Seek);
    }
  }
}

void HighLimitSceneManger::UpdateSameLineAI(QelPet::UIQelPet* pet) {
  UpdateDictAI(RealArmyDict(), pet);
  UpdateDictAI(RealEnemyArmyDict(), pet);
}

void HighLimitSceneManger::UpdateDictAI(const ObjectDict& dict, QelPet::UIQelPet* pet) {
  if (!pet) return;
  for (const auto& [uid, object] : dict) {
    auto* one = dynamic_cast<QelPet::UIQelPet*>(object.get());
    // Only pets with the same eMode as the given one are woken, on both sides when called through
    // UpdateSameLineAI. The given pet is not excluded, so it is woken too if it is in the
    // dictionary.
    if (!one || one->Data()->eMode != pet->Data()->eMode) continue;
    if (!one->CanAttackTgt() || !one->CanBeAttack()) continue;
    one->State(STATE_Seek);
    MessageRouter::instance()->SendMessage(MSG_RESERVED_Enter, one->uID, one->uID, 0);
  }
}

void HighLimitSceneManger::AddFollowPet(const std::shared_ptr<QelPet::PetData>& pet) {
  // Must look at the list before the pet is added, so the camera is switched for the first pet
  // alone.
  if (mFollowPets.empty()) QELCamera::instance()->SetPetEffectCamera(true);
  // A pet that already follows is not added twice, which would update it twice a step and recover
  // its skill time again.
  if (std::ranges::find(mFollowPets, pet) != mFollowPets.end()) return;
  mFollowPets.push_back(pet);
  pet->RecoverySkillTime();
}

void HighLimitSceneManger::FixedUpdateFollowPets() {
  // Works on a copy, so a pet's update may add to or clear mFollowPets without breaking the loop,
  // and the pets stay alive until it ends.
  const auto pets = mFollowPets;
  for (const auto& pet : pets) pet->FixedUpdate(pet->autoSkill);
}

void HighLimitSceneManger::ClearFollowPets() { mFollowPets.clear(); }

std::vector<Ref<QelPet::UIQelPet>> HighLimitSceneManger::GetBattlePets(bool friendly) {
  std::vector<Ref<QelPet::UIQelPet>> pets;
  for (const auto& [uid, object] : friendly ? RealArmyDict() : RealEnemyArmyDict()) {
    if (auto* pet = dynamic_cast<QelPet::UIQelPet*>(object.get())) pets.emplace_back(pet);
  }
  return pets;
}

Ref<QelPet::UIQelPet> HighLimitSceneManger::GetMinCdPet(bool friendly) {
  Ref<QelPet::UIQelPet> found;
  // Pets whose skill is as good as ready fall below this bound and are skipped. With 0, 4, 7 and 7
  // seconds left, the first pet with 7 is returned; if nobody is waiting, the result is null.
  float longest = 0.001f;
  for (const Ref<QELAvatar>& unit : friendly ? GetArmyList() : GetEnemyArmyList()) {
    auto* pet = dynamic_cast<QelPet::UIQelPet*>(unit.get());
    if (!pet || !pet->CanBeAttack() || !pet->Data()->RuntimeData().EnableSkill()) continue;
    const float left = pet->Data()->SkillLeftTime();
    if (left < longest || (found && left == longest)) continue;
    found = pet;
    longest = left;
  }
  return found;
}

Ref<QELAvatar> HighLimitSceneManger::GetWeakestTarget(bool friendly,
                                                      const Conf::RangeDataConf* excluded) {
  Ref<QELAvatar> weakest;
  // Compares shares of health, not points: 300 of 1000 is 0.3 and comes before 100 of 200, which
  // is 0.5. Starting at 1 leaves out unhurt units, so the result is null when nobody is hurt. Of
  // equal shares the first stays.
  float least = 1;
  for (const Ref<QELAvatar>& unit : friendly ? GetArmyList() : GetEnemyArmyList()) {
    if (!unit->CanBeAttack() || (excluded && excluded->HasId(unit->objectID))) continue;
    const float health = static_cast<float>(unit->curHP()) / static_cast<float>(unit->totalHP());
    if (health >= least) continue;
    weakest = unit;
    least = health;
  }
  return weakest;
}

std::vector<std::vector<int>> HighLimitSceneManger::BattleMapNodes() const {
  std::vector<std::vector<int>> nodes;
  for (const auto& column : MapManager::instance()->arrayMap()) {
    auto& cells = nodes.emplace_back();
    for (const auto& building : column) {
      const auto* wall = dynamic_cast<const Wall*>(building.get());
      // Buildings other than walls give 0, just like empty cells.
      cells.push_back(!wall ? 0 : wall->Corners() > 0 ? 2 : 1);
    }
  }
  return nodes;
}

// RushToBattleField turns to this hero only while mCurArmyID is ID_None.
void HighLimitSceneManger::MagicHero(Hero* hero) { mMagHero = hero; }
