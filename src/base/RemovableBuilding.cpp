/*
 * Shared behaviour for buildings that can be cleared away: offer the operations that fit the
 * current state, call off a running removal, or take the object out of the scene.
 */
#include "base/RemovableBuilding.h"

#include "base/BuildSceneManager.h"
#include "base/HomeBase.h"
#include "engine/object/Node.h"
#include "game/MessageRouter.h"
#include "game/OperateType.h"
#include "game/UpgradeBar.h"
#include "ui/BriefInfo.h"

DESCRIBE(RemovableBuilding, QELBuilding) {}

void RemovableBuilding::CancelUpgrade() {
  if (mUpgradeBar) mUpgradeBar->Clear();
  // With no scene manager the worker step is skipped, but the state change below is still sent.
  if (const Ref<BuildSceneManager> scene = BuildMgr()) scene->MakeWorkerBackHut(uID);
  // Both IDs are this building's own, so it sends the message to itself.
  MessageRouter::instance()->SendMessage(MSG_ChangeState, uID, uID, 0);
}

void RemovableBuilding::AddRemoveCodes() {
  // A building in STATE_Upgrade gets Cancel and then FinishNow; in another state it gets Remove
  // alone.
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
  home::unselect(node());
  // Comes last because the steps above still use this object's bar, brief info and node.
  QELCamera::instance()->activeSceneManager()->DestroyObject(this);
}
