/*
 * Puts a gift's record to work as a building that can be cleared away but not moved. InitGift
 * needs leftTopPos and uniqueID filled in; Upgrade begins the removal and CompleteUpgrade ends it,
 * each telling LuaGiftFactory.
 */
#include "base/buildings/LuaGiftBuilding.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "game/QELUtility.h"
#include "game/objects/MessageRouter.h"

namespace QuvLua {

DESCRIBE(LuaGiftBuilding, RemovableBuilding) {
  PROPERTIES(GiftData);
  FUNCTIONS(ForceDestroy);
}

void LuaGiftBuilding::InitGift(const std::shared_ptr<LuaGiftFactory_GiftData>& data) {
  // The three pointers share one record. It must be in place before InitWithPredefinedData, which
  // reads size, cost and time from mGiftData.
  mBuildingData = mGiftData = data;
  mObjData = data;
  mLevel = 1;
  uID = data->uniqueID;
  State(QELStateID(data->buildingState));
  InitWithPredefinedData();
  home::putDown(*this, QELUtility::OneDimenToTwoDimen(data->leftTopPos, OT_Building));
}

void LuaGiftBuilding::InitWithPredefinedData() {
  ReadPlace(*mGiftData);
  mUpgradeResource = mGiftData->clearResource;
  mUpgradeCost = mGiftData->clearCost;
  mUpgradeTime = QELUtility::ConvertToSec(0, mGiftData->clearTimeHour, mGiftData->clearTimeMinute,
                                          mGiftData->clearTimeSecond);
  mCanMove = false;
}

// The scripts keep gifts, so no upload takes them along.
void LuaGiftBuilding::StateIdle() {
  QELBuilding::StateIdle();
  // Cleared after the base call, so that a mark set there does not stay.
  Dirty(false);
}

void LuaGiftBuilding::StateUpgrade() {
  QELBuilding::StateUpgrade();
  Dirty(false);
}

void LuaGiftBuilding::Upgrade() {
  QELBuilding::Upgrade();
  Dirty(false);
  LuaGiftFactory::Instance()->Upgrade(uID);
}

void LuaGiftBuilding::CompleteUpgrade() {
  // The worker is freed by the gift's uID before the gift is taken away; the scripts hear last.
  if (const Ref<BuildSceneManager> scene = BuildMgr()) scene->MakeWorkerBackHut(uID);
  ForceDestroy();
  LuaGiftFactory::Instance()->CompleteUpgrade(uID);
}

QELBuilding::OperateList LuaGiftBuilding::OperateCodes() {
  InitCodes();
  // Empties the list, so that it ends up with what AddRemoveCodes adds.
  ClearCodes();
  AddRemoveCodes();
  return mOps;
}

void LuaGiftBuilding::ForceDestroy() {
  MessageRouter::instance()->SendMessage(MSG_ChangeState, uID, uID, 0);
  TakeAway();
}

}  // namespace QuvLua
