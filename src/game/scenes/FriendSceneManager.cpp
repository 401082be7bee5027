/*
 * Sets up a visit to another base and answers presses there. OnCreate builds the objects, spreads
 * the owner's resources over the storages and switches to friend mode; LateOnCreate then adds the
 * troops in the camps and the pets. Presses change the selection, and UpdateBuildingOperate brings
 * the selected building to the HUD.
 */
#include "game/scenes/FriendSceneManager.h"

#include "base/training/IntegratedCampManager.h"
#include "base/training/IntegratedTrainingData.h"
#include "battle_session/replay/BattleData.h"
#include "engine/camera/Layers.h"
#include "engine/object/Node.h"
#include "game/buildings/QELBuilding.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "scripting/QelCsProxy.h"
#include "ui/hud/CommomUI.h"

DESCRIBE(FriendSceneManager, LowLimitSceneManager) {}

void FriendSceneManager::OnCreate(const std::vector<std::shared_ptr<ObjectData>>& records) {
  // Comes first, since the amounts below are spread over storages that these records create.
  SceneManager::OnCreate(records);
  AssignResourceToStorages(RESOURCE_Gold, mOpponentData->GetGold(), true);
  AssignResourceToStorages(RESOURCE_Food, mOpponentData->GetFood(), true);
  AssignResourceToStorages(RESOURCE_Iron, mOpponentData->GetIron(), true);
  QuvLua::QelCsProxy::Instance()->EnterFriendMode();
  constexpr float wholeBase = 2;
  // The camera is left where it is when there is build info.
  if (!QuvGameManager::instance()->HasBuildInfo()) QELCamera::instance()->Reset(wholeBase);
}

void FriendSceneManager::LateOnCreate() {
  SceneManager::LateOnCreate();
  // Without a training queue in the battle data the camps get no temporary troops.
  if (const auto& queue = PlayerManager::instance()->battleData->trainingQueue) {
    QuvData::IntegratedCampManager::Instance()->CreateTempCampArmys(queue->camp_military_list);
  }
  CreateDefensePets(false);
}

void FriendSceneManager::OnPress(Node* object, Vec3 /*point*/) {
  // Remembered before UnSelect, so that pressing the selected object again only deselects it. A
  // press on the ground or on nothing does the same.
  const Ref<Node> selected = Selected();
  UnSelect();
  if (object && object->layer != Layers::Ground && selected != object) Select(object);
}

void FriendSceneManager::Exit() {
  UnSelect();
  SceneManager::Exit();
}

void FriendSceneManager::UpdateBuildingOperate() {
  const Ref<CommomUI>& hud = QuvGameManager::instance()->commomUI;
  QELBuilding* building = mSelected ? mSelected->get<QELBuilding>() : nullptr;
  auto codes = building ? building->OperateCodes() : nullptr;
  // Covers three cases: nothing selected, an object that is no building, and a building that
  // offers no list.
  if (!codes) {
    hud->OnUnSelect();
    return;
  }
  // Without build info the list is emptied but still handed on, so the building counts as selected
  // with nothing to do on it.
  if (!QuvGameManager::instance()->HasBuildInfo()) codes->clear();
  hud->OnSelect(codes, building);
}
