/*
 * Runs a recorded battle on the defender's base. OnCreate() builds the scene, spreads the
 * opponent's resources over the storages and switches the script side to replay mode; onStep()
 * then has ReplayManager create units and give orders. Star and damage figures go to ReplayUI,
 * capped by the stored result if there is one. HideHeros() and FixedHeroUids() work on the same
 * dictionary of defending units, which is keyed by uid.
 */
#include "battle_session/scenes/ReplaySceneManager.h"

#include "base/buildings/Shrine.h"
#include "battle/units/Hero.h"
#include "battle_session/replay/BattleResult.h"
#include "battle_session/replay/RecordEvent.h"
#include "battle_session/replay/ReplayManager.h"
#include "battle_session/replay/ReplayUI.h"
#include "engine/object/Node.h"
#include "game/map/BFSManager.h"
#include "game/objects/QELObject.h"
#include "game/player/PlayerData.h"
#include "game/player/Resource.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "scripting/QelCsProxy.h"

DESCRIBE(ReplaySceneManager, HighLimitSceneManger) {}

namespace {

ReplayUI& screen() { return *QuvGameManager::instance()->ReplayUI->get<::ReplayUI>(); }

}  // namespace

void ReplaySceneManager::OnCreate(const std::vector<std::shared_ptr<ObjectData>>& records) {
  HighLimitSceneManger::OnCreate(records);
  SetBattleBuildTotalDestroy();
  AssignResourceToStorages(RESOURCE_Gold, mOpponentData->GetGold(), true);
  AssignResourceToStorages(RESOURCE_Food, mOpponentData->GetFood(), true);
  AssignResourceToStorages(RESOURCE_Iron, mOpponentData->GetIron(), true);
  auto* walls = Algorithm::BFSManager::Instance();
  const auto* crossing = walls->CrossConf();
  // The map is set up only if there is a crossing configuration and its canTrojanCrossWall is
  // above 0.
  if (crossing && crossing->canTrojanCrossWall > 0) walls->InitMap(BattleMapNodes());
  QuvLua::QelCsProxy::Instance()->EnterReplayMode();
}

void ReplaySceneManager::LateOnCreate() {
  HighLimitSceneManger::LateOnCreate();
  CreateDefensePets(false);
}

void ReplaySceneManager::onStep() {
  ReplayManager& replay = *ReplayManager::instance();
  // Units are created before orders are given, and both happen before the base class takes its
  // step. A scene that QELCamera does not name as active leaves the record alone.
  if (replay.isReplay && QELCamera::ActiveScene() == this) {
    replay.CreateRecordedUnits(true);
    replay.GiveOrders();
  }
  HighLimitSceneManger::onStep();
}

void ReplaySceneManager::Exit() { HighLimitSceneManger::Exit(); }

void ReplaySceneManager::UpdateStarCount(int star) {
  // With a stored result of 2 stars, 3 is shown as 2 and 1 stays 1; without a result the figure
  // passes unchanged.
  screen().UpdateOverallDamageStars(replayResult ? std::min(star, replayResult->star) : star);
}

void ReplaySceneManager::UpdateDamagePercent(int percent) {
  screen().UpdateOverallDamagePercent(replayResult ? std::min(percent, replayResult->damageRatio)
                                                   : percent);
}

// The result's own figures pass the caps of both setters unchanged, since each is compared with
// itself.
void ReplaySceneManager::FixedReplayResult() {
  if (!replayResult) return;
  UpdateStarCount(replayResult->star);
  UpdateDamagePercent(replayResult->damageRatio);
}

// Nothing would bring them back without recorded events: then they fight as they did.
void ReplaySceneManager::HideHeros() {
  if (!ReplayManager::instance()->hasRcEvents) return;
  for (const auto& [uid, unit] : RealEnemyArmyDict()) {
    // The cast gives null for units that are not heroes, so those stay as they are.
    if (auto* hero = dynamic_cast<Hero*>(unit.get())) hero->SetReplayHero(false);
  }
}

// Until then it goes by its kind.
void ReplaySceneManager::FixedHeroUids(const RenameHeroEvent& evt) {
  // This Ref is held apart from the dictionary, so the unit can still be reached after its entry
  // is removed.
  const Ref<QELObject> unit = RealEnemyArmyDict().get(evt.recvier);
  if (!unit) {
    // With no unit under the old uid, the shrine creates the hero, provided the base has a shrine.
    if (const auto temple = shrine()) temple->CreateReplayHero(evt.recvier, evt.newUid);
    return;
  }
  RealEnemyArmyDict().remove(evt.recvier);
  if (auto* hero = dynamic_cast<Hero*>(unit.get())) {
    hero->SetReplayHero(true);
    hero->StateIdle();
  }
  // Key and uID change together: a unit renamed from 7 to 42 has left key 7, takes uID 42 and is
  // stored under 42. Changing just one of them would make later lookups miss it.
  unit->uID = evt.newUid;
  RealEnemyArmyDict()[evt.newUid] = unit;
}
