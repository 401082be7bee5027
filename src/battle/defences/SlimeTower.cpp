/*
 * A tower that shoots at up to multiAttackNum troops at once, with MultiTargets holding the set
 * and the attack components. In live play FindTarget picks and records a set, AttackDelegate fires
 * at it, and AttackCompleteDelegate decides between another cycle and a new search. In a replay
 * SetReplayTargets stores the recorded set and sends the tower to seek, where StateSeek takes it
 * over.
 */
#include "battle/defences/SlimeTower.h"

#include "battle/defences/AttackValues.h"
#include "battle/defences/SlimeTowerData.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "config/buildings/HellTowerConf.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "game/buildings/OperateType.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

DESCRIBE(SlimeTower, Defence, IConsumer) { PARTS(mFullEffect, mTopFireEffect); }

DESCRIBE_ENUM(SlimeTower::BuildingSk) { MEMBERS(None, Invisible, Normal); }

void SlimeTower::InitWithPredefinedData() {
  Defence::InitWithPredefinedData();
  mPredefinedData = std::dynamic_pointer_cast<Conf::SlimeTowerConf>(BuildConf());
  if (!mPredefinedData) {
    ZVTools::ZVGdb::L("error: predefined data not found by objectID " + enumText(objectID));
    return;
  }
  const Conf::SlimeTowerConf& row = *mPredefinedData;
  // Must come before prepare, which copies these values into the other attack components.
  readAttack(*mAttackComponent, row, mLevel);
  targets_.prepare(*this, AttackPoint, row.multiAttackNum);
  ScaleRange();
  BindAttackDelegates();
  multiAttackNum = row.multiAttackNum;
  ReadShots(row, mLevel);
}

void SlimeTower::Init(const std::shared_ptr<ObjectData>& data) {
  Defence::Init(data);
  CountIn<SlimeTowerData>(data);
  targets_.now.clear();
}

void SlimeTower::onStart() {
  Defence::onStart();
  mBldSk = BuildingSk::Normal;
  SetVisible(true);
  if (QELCamera::ActiveScene<HighLimitSceneManger>() && mCurState == STATE_Idle) {
    MessageRouter::instance()->SendSetStateMessage(STATE_Seek, uID, uID, 0);
  }
}

void SlimeTower::SetVisible(bool show) {
  for (const auto& part : {buildingRoot, buildingBG}) {
    if (part) part->active(show);
  }
}

void SlimeTower::ScanOpponents() {
  if (!mPredefinedData) return;
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  const auto near = [&](float range, ArmyType type) {
    return !scene->GetAreaTargetsV2(this, node().position(), range, type).empty();
  };
  // One troop in its own range is enough, on the ground or in the air; with nobody in either range
  // the state stays as it is.
  if (!near(mPredefinedData->senseGroundRange, AT_Ground) &&
      !near(mPredefinedData->senseAirRange, AT_Air)) {
    return;
  }
  SetVisible(true);
  PlayBuildAnim(cShowAnim);
  mBldSk = BuildingSk::Normal;
}

void SlimeTower::onStep() {
  Defence::onStep();
  CheckFireEnable();
}

void SlimeTower::CheckFireEnable() {
  // Asked anew on each step, so the effects go out as soon as the shots are used up.
  ShowEffects(Stands() && mBldSk == BuildingSk::Normal && HasShots());
}

void SlimeTower::ShowEffects(bool show) {
  for (const auto& effect : {mFullEffect, mTopFireEffect}) {
    if (effect) effect->active(show);
  }
}

void SlimeTower::StateAttacked(AttackMsg* message) {
  // Hits have no effect while the tower is invisible.
  if (mBldSk != BuildingSk::Invisible) Defence::StateAttacked(message);
}

void SlimeTower::FindTarget() {
  if (InRecordEventMode()) {
    targets_.takeRecorded(*this);
    return;
  }
  targets_.now = QELCamera::ActiveScene()->GetTargets(this, multiAttackNum);
  // The first of the set stands for the whole where Defence knows a single target. An empty result
  // is recorded too if the last set was not empty.
  if (!targets_.now.empty()) target(targets_.now.front());
  for (const Ref<QELObject>& one : targets_.now) one->AddAttacker(this);
  targets_.record(*this);
}

void SlimeTower::AttackDelegate() {
  if (mAttackComponent->IsPerfectFroze()) return;
  targets_.fire();
  // Taken once for the whole volley, however many targets it has. A frozen tower returns earlier
  // and uses up nothing.
  UseUp(mPredefinedData->consumeSpeedSingle);
  ClearCanotBeAttacks(targets_.now);
  LogShot();
}

bool SlimeTower::AttackCompleteDelegate() {
  if (InRecordEventMode()) return false;
  // A full set is kept for the next cycle unless a new search is asked for. With multiAttackNum 3,
  // three targets go on; two are dropped and sought again, so that a free attack finds somebody.
  if (!mNeedReseek && static_cast<int>(targets_.now.size()) >= multiAttackNum) return false;
  targets_.drop(*this);
  MessageRouter::instance()->SendSetStateMessage(STATE_Seek, uID, uID, 0);
  mNeedReseek = false;
  // True keeps TowerAnim from starting another cycle with the dropped set.
  return true;
}

void SlimeTower::SetReplayTargets(const ChangeMultiTargetsEvent& event) {
  targets_.replay(event);
  target(nullptr);
  mInReplayFindTarget = true;
  MessageRouter::instance()->SendSetStateMessage(STATE_Seek, uID, uID, 0);
}

void SlimeTower::StateSeek() {
  Defence::StateSeek();
  // Takes the set that SetReplayTargets stored. If none waits, the current targets stay.
  if (InRecordEventMode()) FindTarget();
}

void SlimeTower::StateDestory(int senderID) {
  Defence::StateDestory(senderID);
  ShowEffects(false);
}

void SlimeTower::StateReplayDestroy(QELMessage* message) {
  Defence::StateReplayDestroy(message);
  ShowEffects(false);
}

void SlimeTower::ConfirmBuild() {
  Defence::ConfirmBuild();
  CountIn<SlimeTowerData>(mBuildingData);
}

QELBuilding::OperateList SlimeTower::OperateCodes() {
  Defence::OperateCodes();
  // Shots can be reloaded only at home, and not during an upgrade.
  if (BuildMgr() && mCurState != STATE_Upgrade) AddOperateCode(OPERATE_Reload);
  return mOps;
}

void SlimeTower::ShiftAttackMode() { Dirty(true); }
