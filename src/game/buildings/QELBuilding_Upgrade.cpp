// Building and upgrading, which take server time, and speed-ups bought for some time.
#include "base/nature/QELNatural.h"
#include "base/resources/ProductiveManager.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/training/Barracks.h"
#include "base/training/IntegratedTrainingData.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "battle/effects/EffectManager.h"
#include "channels/platform/ZVSdkAdapter.h"
#include "config/buildings/ProductiveConfManager.h"
#include "config/units/ArmoyTalentAssets.h"
#include "config/units/RatioAttribute.h"
#include "engine/anim/Particles.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/animation/ObjectAnim.h"
#include "game/buildings/BuildingData.h"
#include "game/buildings/QELBuilding.h"
#include "game/objects/AccelerateData.h"
#include "game/objects/MessageRouter.h"
#include "game/player/PlayerData.h"
#include "game/player/Purse.h"
#include "game/player/StatisticsLog.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "net/session/SnsGlobal.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerPetData.h"
#include "tutorial/QelTutorialManager.h"
#include "ui/above_objects/BriefInfo.h"
#include "ui/above_objects/UpgradeBar.h"

namespace {

void goOn(const QELObject& object) {
  MessageRouter::instance()->SendMessage(MSG_ChangeState, object.uID, object.uID, 0);
}

}  // namespace

// mCurState is set first because CompleteUpgrade returns at once in any other state. An end time
// still ahead shows the bar; one reached or past finishes the work here, except that a QELNatural
// in edit mode goes idle without a new level.
void QELBuilding::StateUpgrade() {
  mCurState = STATE_Upgrade;
  SaveState();
  if (mAnim) mAnim->SetInUpdate();
  if (!BuildMgr()) return;
  if (SnsGlobal::instance()->GetServerTime() < mBuildingData->updateEndTime) {
    RefreshUpgradeBar();
  } else if (SnsGlobal::instance()->isEditMode && dynamic_cast<QELNatural*>(this)) {
    InitWithPredefinedData();
    StateIdle();
  } else {
    CompleteUpgrade();
  }
}

void QELBuilding::RefreshUpgradeBar() {
  if (!mUpgradeBar) mUpgradeBar = add<UpgradeBar>();
  mUpgradeBar->Init(mUIYOffset, mBuildingData->updateEndTime, mUpgradeTime);
}

int QELBuilding::upgradeLeftTime() const { return mUpgradeBar ? mUpgradeBar->leftTime() : 0; }

int QELBuilding::levelByNow() const {
  // CompleteUpgrade may not have run yet, so an upgrade whose time is up is counted here: level 3
  // ending at 100 gives 4 from 100 on.
  const bool finished = mCurState == STATE_Upgrade && mBuildingData->updateEndTime <= serverNow();
  return finished ? mLevel + 1 : mLevel;
}

// Help may come when the building stands already.
void QELBuilding::UpgradeEndsAt(int time) {
  if (mCurState != STATE_Upgrade) return;
  // Runs before the old end time is overwritten, as the shift is measured from it. The shift
  // reaches back no further than now: with an end of 1000 and now 900, a new end of 700 shifts by
  // -100, not -300.
  Postpone(std::max(time, serverNow()) - mBuildingData->updateEndTime);
  mBuildingData->updateEndTime = time;
  Dirty(true);  // with the time at which waiting spells and soldiers begin
  RefreshUpgradeBar();
}

// What is left of the time when the work is ended or stopped early.
static int unspent(const BuildingData& site) {
  // Never negative, so work past its end gives nothing back: an end of 500 leaves 120 at 380 and 0
  // at 600.
  return std::max(site.updateEndTime - serverNow(), 0);
}

void QELBuilding::Upgrade() {
  // The whole duration is added now and the unspent part taken back later: 300 seconds ended after
  // 100 make 300 - 200 = 100.
  Postpone(mUpgradeTime);
  mBuildingData->updateEndTime = mUpgradeTime + serverNow();
  Dirty(true);
}

void QELBuilding::CompleteUpgrade() {
  if (mCurState != STATE_Upgrade) return;
  const Ref<BuildSceneManager> home = QELCamera::instance()->buildSceneManager();
  home->MakeWorkerBackHut(uID);
  // Has to come before updateEndTime is set to now, or nothing would be left to give back.
  Postpone(-unspent(*mBuildingData));
  // Object and record rise together, before the steps below that read mLevel.
  mBuildingData->level = ++mLevel;
  mBuildingData->updateEndTime = serverNow();
  Dirty(true);
  Purse::log({mUpgradeResource, 0},
             {.action = StatisticsLog::USE_RESOURCE_WHERE_LIST::CompleteUpgrade,
              .building = objectID,
              .uid = uID,
              .buildingLevel = mLevel});
  TellPlayerLevel();
  InitWithPredefinedData();
  goOn(*this);
  if (mUpgradeBar) mUpgradeBar->Clear();
  const bool wall = objectID == BID_Wall;
  if (QELCamera::ActiveScene()->Selected() == &node()) {
    if (!home->isSelectVol()) ShowBriefInfo();
    if (!wall) home->UpdateBuildingOperate();
  }
  SetLevelUp();
  if (!wall) ShowAccEffect();
  QelTut::QelTutorialManager::Instance()->SetBuildingMission(objectID, mLevel);
  LoadMeshMats();
}

// Towers give experience.
void QELBuilding::TellPlayerLevel() {
  const auto talents = ArmoyTalentAssets::Instance();
  if (!talents || talents->GetTowerValue(objectID, mLevel) <= 0) return;
  PlayerData& player = ::player();
  player.UpdateExp();
  // The cast gives null on another platform, which is then skipped. UpdateExp comes first, so that
  // the level is read after it; it is reported even if it did not rise.
  if (auto* sdk = dynamic_cast<QuvSP::ZVSdkAdapter*>(QuvSP::IPlatform::Current().get())) {
    sdk->QuvRoleLevelup(player.GetLevel());
  }
}

void QELBuilding::CancelUpgrade() {
  if (mUpgradeBar) mUpgradeBar->Clear();
  const Ref<BuildSceneManager> scene = QELCamera::instance()->buildSceneManager();
  scene->MakeWorkerBackHut(uID);
  Postpone(-unspent(*mBuildingData));
  goOn(*this);
  // A building with a level stays and merely loses the upgrade. At level 0 its guard pet, its
  // record and the object itself go too.
  if (mLevel > 0) return;
  if (const auto guard = QelPet::PetManager::Instance()->GetDefensePetByBuildId(uID)) {
    scene->ClearDefensePet(guard);
    std::erase(*QelPet::PetManager::Instance()->GetPlayerPetData()->pet_defense_list, guard);
  }
  home::removeForGood(*this);
  scene->Selected(nullptr);
  // Last, as the steps above still use this object.
  QELCamera::ActiveScene()->DestroyObject(this);
}

void QELBuilding::ShowAccEffect() {
  if (mAnim) mAnim->EffectCompleteUpgrade(mWidth);
}

void QELBuilding::PlayFastBuildCfx() {
  EffectManager::instance()->EffectFastBuild(node().position(), mWidth);
}

void QELBuilding::PlayUpgradeEffect() {
  // mAnim is tested here too, or the camera would move to a building that shows no effect.
  if (!mAnim || objectID == BID_Wall) return;
  QELCamera::instance()->Reset(1);
  QELCamera::instance()->MoveToBuilding(mBuildingRect.leftTop);
  ShowAccEffect();
}

bool QELBuilding::CanAccelerate() const {
  return mAccType != Conf::ProType::None &&
         Conf::ProductiveConfManager::Instance()->GetAccCostConfig(mAccType, mLevel);
}

void QELBuilding::LoadAccelerateItem() {
  if (!CanAccelerate()) return;
  // Barracks take the training queue's boost; other buildings look theirs up by uID. Without a
  // build scene or queue data, barracks get null.
  if (!dynamic_cast<Barracks*>(this)) {
    SetAccelerateData(ProductiveManager::Instance()->GetAccelerateItem(uID));
    return;
  }
  const auto& queue = IntegratedTrainingManager::Instance()->Data();
  SetAccelerateData(BuildMgr() && queue ? queue->acc_data : nullptr);
}

std::shared_ptr<Conf::AccelerateData> QELBuilding::AccData() const { return mAccData; }

void QELBuilding::SetAccelerateData(const std::shared_ptr<Conf::AccelerateData>& data) {
  if (mAccType == Conf::ProType::None) return;
  mAccData = data;
  if (data) {
    // Cleared first, so that setting the same data again adds no second listener. On shared data
    // the building set last is the one told.
    data->sDataChanged.clear();
    data->sDataChanged += {this, &QELBuilding::SetAccState};
  }
  SetAccState(true);  // without one of its own it may have one that all such buildings share
}

void QELBuilding::SetAccState(bool /*on*/) {}

// Some buildings share a boost, which counts like one of their own.
int QELBuilding::GetAccRatio(int startTime) const {
  const auto boost = AccData();
  // At endTime itself the ratio is already 1, while IsAccInTime still holds: for an end of 500 the
  // two differ at 500 alone.
  return boost && startTime < boost->endTime ? Conf::RatioAttribute::GetRatio(mAccType) : 1;
}

int QELBuilding::CurAccRatio() const { return GetAccRatio(serverNow()); }

bool QELBuilding::IsAccInTime(int startTime) const {
  const auto boost = AccData();
  return boost && boost->endTime >= startTime;
}

bool QELBuilding::HasAcc() const { return IsAccInTime(serverNow()); }

void QELBuilding::UpdateAccStatus() {
  // Only switches off; SetAccelerateData switches on.
  if (!IsAccInTime(serverNow())) SetAccState(false);
}

bool QELBuilding::PlayAccParticle(Particles* particles, bool isPlay) {
  const bool play = isPlay && IsAccInTime(serverNow());
  // The parent is switched, so whatever else hangs below it goes along. Without data play is
  // false, so the parent is already inactive at the early return.
  particles->node().parent()->active(play);
  if (!AccData()) return false;
  play ? particles->play() : particles->stop();
  return play;
}
