/*
 * Ties one worker unit to the building it works on. The tie is upgradeBuildingID in the hut's
 * record, 0 while idle: SendWorker sets it, ReceiveWorker clears it, and both send a visible unit
 * to STATE_Seek and let the scene count its workers again. Init and ConfirmBuild make the unit,
 * hidden unless there is work. A building may be made later than the hut that names it, so
 * CheckWork has to run once they stand.
 */
#include "base/buildings/Hut.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "battle/units/NPC.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/TownCenterConf.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/buildings/HutData.h"
#include "game/objects/AvatarData.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/QELAchievementData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

DESCRIBE(Hut, QELBuilding) {}

void Hut::Init(const std::shared_ptr<ObjectData>& data) {
  QELBuilding::Init(data);
  mHutData = std::dynamic_pointer_cast<HutData>(data);
  if (!mHutData) throw std::runtime_error("the record of a hut is of another kind");
  if (mHutData->IsWrong()) {
    mHutData->IsWrong(false);
    Dirty(true);
  }
  // A site that is not in the scene yet counts as none here: the worker is made hidden at the hut,
  // and CheckWork brings it out later.
  const Ref<QELBuilding> site = workSite();
  CreateWorker(site ? site->GetBuildPosition(objectID) : birthPoint(), site);
}

void Hut::CreateWorker(const MapPos& cell, bool works) {
  const auto record = std::make_shared<AvatarData>(AID_Worker, 1, cell, true);
  const Ref<QELObject> made = QELCamera::ActiveScene()->OnCreate(record);
  mWorker = dynamic_cast<Worker*>(made.get());
  if (!mWorker) return;  // the hut serves as well, only nobody is seen
  mWorker->hut(this);
  if (works) {
    MessageRouter::instance()->SendMessage(MSG_RESERVED_Enter, mWorker->uID, mWorker->uID, 0);
  } else {
    mWorker->node().active(false);
  }
}

void Hut::Reset() {
  QELBuilding::Reset();
  SetWorkerSeek();
}

MapPos Hut::GetBuildPosition(int /*objectID*/) { return birthPoint(); }

int Hut::PriceOfNext(int present) {
  // A price of 0 or more in the player's record goes before the table. Beyond the table's end the
  // last price holds: with 5 prices and 7 huts, entry 4 is taken.
  if (player().hut_price >= 0) return player().hut_price;
  const std::vector<int>& prices = Conf::BuildingConfManager::Instance()->hut->CnfGemNeed();
  return prices.empty() ? 0 : prices[std::min(present, static_cast<int>(prices.size()) - 1)];
}

void Hut::Build(const MapPos& leftTop) {
  QELBuilding::Build(leftTop);
  // This one stands in no list of the scene yet.
  mUpgradeCost = PriceOfNext(QELCamera::ActiveScene()->GetBuildingCount(BID_Hut));
}

void Hut::ConfirmBuild() {
  QELBuilding::ConfirmBuild();
  // SendWorker and ReceiveWorker write through mHutData, so it has to point to the new record
  // before work is given out.
  mHutData = std::dynamic_pointer_cast<HutData>(mBuildingData);
  CreateWorker(birthPoint(), false);
}

void Hut::CompleteUpgrade() {
  // Asked before the base call, so that a call in another state leaves the player's price and the
  // achievement alone.
  if (State() != STATE_Upgrade) return;
  QELBuilding::CompleteUpgrade();
  player().hut_price = -1;
  if (const Ref<BuildSceneManager> scene = BuildMgr()) {
    scene->UpdateWorkerNum();
    home::raiseAchievement(Achievement::Huts, scene->GetBuildingCount(BID_Hut));
  }
}

QELBuilding::OperateList Hut::OperateCodes() {
  InitBaseCode();
  if (BuildMgr()) InitUpgradeCode();
  return mOps;
}

void Hut::SendWorker(QELBuilding* building) {
  if (building->upgradeTime() == 0) return;
  mHutData->upgradeBuildingID = building->uID;
  Dirty(true);
  // A hidden worker starts from the hut; one already about keeps its position. It must be active
  // before SetWorkerSeek, which passes over hidden units.
  if (mWorker && !mWorker->node().active()) {
    mWorker->node().position(QELUtility::MapPosToWorldPos(birthPoint(), OT_Avatar));
    mWorker->node().active(true);
  }
  SetWorkerSeek();
  if (const Ref<BuildSceneManager> scene = BuildMgr()) scene->UpdateWorkerNum();
}

// The shrine of heroes is made after the huts: only now is it known whether somebody works there.
void Hut::CheckWork() {
  if (isIdle()) return;
  const Ref<QELBuilding> site = workSite();
  // The building is gone or no longer in STATE_Upgrade. Unless the id is cleared, the hut stays
  // busy.
  if (!site) {
    ReceiveWorker();
  } else if (mWorker && !mWorker->node().active()) {
    SendWorker(site);
  }
}

void Hut::ReceiveWorker() {
  mHutData->upgradeBuildingID = 0;
  Dirty(true);
  SetWorkerSeek();
  if (const Ref<BuildSceneManager> scene = BuildMgr()) scene->UpdateWorkerNum();
}

int Hut::upgradeBuildingID() const { return mHutData ? mHutData->upgradeBuildingID : 0; }

Ref<QELBuilding> Hut::upgradeBuilding() const {
  if (isIdle()) return nullptr;
  const Ref<QELObject> object =
      QELCamera::ActiveScene()->GetObjectFromID(upgradeBuildingID(), false);
  return dynamic_cast<QELBuilding*>(object.get());
}

Ref<QELBuilding> Hut::workSite() const {
  const Ref<QELBuilding> site = upgradeBuilding();
  return site && site->State() == STATE_Upgrade ? site : nullptr;
}

MapPos Hut::birthPoint() const { return mOldColliderRect.leftTop + MapPos{4, 1}; }

void Hut::SetWorkerSeek() {
  if (!mWorker || !mWorker->node().active()) return;
  // Drops what is still waiting for the worker, or an older message could change its state after
  // this one.
  MessageRouter::instance()->RemoveDelayedMessage(mWorker->uID);
  MessageRouter::instance()->SendNpcSetStateMessage(STATE_Seek, mWorker->uID, mWorker->uID, 0);
}
