/*
 * Shared steps for clearing an object: which buttons to offer, how to call the work off, and how
 * to take the object out of the scene.
 */
#include "base/nature/RemovableBuilding.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "engine/object/Node.h"
#include "game/buildings/OperateType.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "ui/above_objects/BriefInfo.h"
#include "ui/above_objects/UpgradeBar.h"

DESCRIBE(RemovableBuilding, QELBuilding) {}

void RemovableBuilding::CancelUpgrade() {
  if (mUpgradeBar) mUpgradeBar->Clear();
  // The builder is found by this object's uID, and is released only where there is a home scene.
  if (const Ref<BuildSceneManager> scene = BuildMgr()) scene->MakeWorkerBackHut(uID);
  MessageRouter::instance()->SendMessage(MSG_ChangeState, uID, uID, 0);
}

void RemovableBuilding::AddRemoveCodes() {
  if (State() == STATE_Upgrade) {
    AddOperateCode(OPERATE_Cancel);
    AddOperateCode(OPERATE_FinishNow);
  } else {
    AddOperateCode(OPERATE_Remove);
  }
}

void RemovableBuilding::TakeAway() {
  if (mUpgradeBar) mUpgradeBar->Clear();
  if (mBriefInfo) mBriefInfo->Clear();
  // The selection is dropped while the node still exists; destroying the object has to be the last
  // step.
  home::unselect(node());
  QELCamera::ActiveScene()->DestroyObject(this);
}
