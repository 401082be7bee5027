/*
 * Runs a trap by a deadline in server seconds instead of using it up when it fires. Confirming the
 * build or recovering the trap writes a new deadline into its record, and UpdateState compares
 * that with the clock on Init and, where there is a build manager, each frame. Once nothing is
 * left, an idle trap is told to enter the destroyed state, and the icon is shown when that state
 * is reached. Recovery starts only from there.
 */
#include "battle/defences/TrapTime.h"

#include "base/scene/BuildSceneManager.h"
#include "battle/defences/TrapTimeData.h"
#include "battle/effects/EffectManager.h"
#include "config/buildings/TrapConf.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/animation/ObjectAnim.h"
#include "game/buildings/OperateType.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "net/session/SnsGlobal.h"

DESCRIBE(TrapTime, TrapBase) {
  PARTS(Icon_TimeOver);
  HANDLERS(Recover);
}

void TrapTime::onWake() {
  TrapBase::onWake();
  ShowTimeOver(false);
}

void TrapTime::ShowTimeOver(bool over) {
  isTimeOver = over;
  if (Icon_TimeOver) Icon_TimeOver->active(over);
}

void TrapTime::InitWithPredefinedData() {
  TrapBase::InitWithPredefinedData();
  const auto row = std::dynamic_pointer_cast<Conf::TrapTimeConf>(BuildConf());
  // Without a matching row the working time keeps its value, 0 at first, and Renew would then set
  // a deadline that is already reached.
  if (!row) return;
  mLastEffectTime =
      QELUtility::ConvertToSec(row->LastTimeDay, row->LastTimeHour, row->LastTimeMinute, 0);
}

void TrapTime::Init(const std::shared_ptr<ObjectData>& data) {
  TrapBase::Init(data);
  mTTData = std::dynamic_pointer_cast<TrapTimeData>(data);
  UpdateState();
}

int TrapTime::EffectEndTime() const { return mTTData ? mTTData->effectEndTime : 0; }

// In a replay it works as long as it did in the battle.
int TrapTime::effectLeftTime() const {
  // Clamped so that an expired trap reads 0: an end of 1000 at a clock of 1030 gives -30, hence 0.
  return std::max(EffectEndTime() - SnsGlobal::instance()->GetIntServerTimeEx(true), 0);
}

bool TrapTime::effective() const { return effectLeftTime() > 0; }

void TrapTime::onFrame() {
  TrapBase::onFrame();
  if (BuildMgr()) UpdateState();
}

void TrapTime::UpdateState() {
  if (!mTTData || effective()) return;
  if (mCurState == STATE_Idle) {
    MessageRouter::instance()->SendSetStateMessage(STATE_Destroy, uID, uID, 0);
    if (const auto home = BuildMgr()) home->UpdateBuildingOperate();
  }
  // The flag keeps the icon from being switched on again each frame.
  if (!isTimeOver && mCurState == STATE_Destroy) ShowTimeOver(true);
}

// It stays where it is, spent.
void TrapTime::StateDestory(int /*senderID*/) {
  mCurState = STATE_Destroy;
  SaveState();
  mAnim->SetIdle();
}

void TrapTime::ConfirmBuild() {
  TrapBase::ConfirmBuild();
  // Renew writes the deadline only into mTTData, so the record has to be picked up first.
  mTTData = std::dynamic_pointer_cast<TrapTimeData>(mBuildingData);
  Renew();
}

void TrapTime::Renew() {
  if (mTTData) mTTData->effectEndTime = serverNow() + mLastEffectTime;
  Dirty(true);
}

void TrapTime::Recover() {
  if (mCurState != STATE_Destroy) return;
  // The new deadline must be in place before the state changes, or UpdateState could find the trap
  // idle but expired and end it again.
  Renew();
  MessageRouter::instance()->SendMessage(MSG_ChangeState, uID, uID, 0);
  if (const auto home = BuildMgr()) home->UpdateBuildingOperate();
  ShowTimeOver(false);
}

QELBuilding::OperateList TrapTime::OperateCodes() {
  InitBaseCode();
  const auto home = BuildMgr();
  if (!home) return mOps;
  AddOperateCode(OPERATE_Info);
  AddOperateCode(OPERATE_Sell);
  if (!effective()) AddOperateCode(OPERATE_Repair);
  if (!home->GetNeedRepairTrap().empty()) AddOperateCode(OPERATE_RepairAll);
  return mOps;
}

// The defender keeps it.
bool TrapTime::AttackCompleteDelegate() {
  QELCamera::ActiveScene()->DestroyObject(this);
  return true;
}

DESCRIBE(BombTime, TrapTime) {}

void BombTime::AttackDelegate() {
  TrapTime::AttackDelegate();
  EffectManager::instance()->EffectBombHit(node().position());
}

DESCRIBE(TrapperTime, TrapTime) {}
