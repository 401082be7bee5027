/*
 * Runs a tower with two attack modes on one attack component. ChangeAttackMode loads the damage
 * and interval of a mode, and FindTarget fills targets_.now, whose first entry is also target() in
 * multi mode. In single mode onStep raises the damage with the time spent on a target.
 * AttackDelegate fires and uses up shots, then AttackCompleteDelegate decides whether to seek
 * again. In record event mode the targets come from recorded events instead of the scene.
 */
#include "battle/defences/HellTower.h"

#include "battle/defences/AttackValues.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "config/buildings/HellTowerConf.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/QELUtility.h"
#include "game/buildings/OperateType.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

DESCRIBE(HellTower, Defence, IConsumer) {
  PARTS(mBuildingHeadSingle, mBuildingHeadMulti, mTopFireEffect);
}

namespace {

void show(const Ref<Node>& part, bool on) {
  if (part) part->active(on);
}

}  // namespace

Ref<QELObject> HellTower::target() const { return Defence::target(); }

void HellTower::target(QELObject* target) {
  // Setting the same target again keeps the count, so the damage reached is not lost; another
  // target, or null, starts it from 0. The damage itself follows in the next onStep.
  if (target != mTarget) singleModeSecondsCount = 0;
  Defence::target(target);
}

void HellTower::InitWithPredefinedData() {
  Defence::InitWithPredefinedData();
  mPredefinedData = std::dynamic_pointer_cast<Conf::HellTowerConf>(BuildConf());
  if (!mPredefinedData) {
    Log::error("error: predefined data not found by objectID {}", enumText(objectID));
    return;
  }
  const Conf::HellTowerConf& row = *mPredefinedData;
  const Conf::HellTowerUpgradeConf& now = *row.upgradeData.level(mLevel);
  readAttack(*mAttackComponent, row);
  mAttackComponent->targets(row.targets);
  mAttackComponent->range(row.attackRange);
  mAttackComponent->interval(row.attackIntervalMultMode);
  mAttackComponent->damage(now.multiAttackValue);
  mAttackComponent->damageMax(row.upgradeData.back()->multiAttackValue);
  // The component carries the multi mode's interval and damage while prepare runs; the interval of
  // the single mode is set only afterwards.
  targets_.prepare(*this, AttackPoint, row.multiAttackNum);
  mAttackComponent->interval(row.attackIntervalSingleMode);
  ScaleRange();
  BindAttackDelegates();
  multiAttackNum = row.multiAttackNum;
  ReadShots(row, mLevel);
  // Copies of this level's damage, which onStep and ChangeAttackMode read instead of the row; this
  // lets SetInstantAtk replace them.
  singleAttackValue0 = now.singleAttackValue_0;
  singleAttackValue2 = now.singleAttackValue_2;
  singleAttackValue5 = now.singleAttackValue_5;
  multiAttackValue = now.multiAttackValue;
}

void HellTower::Init(const std::shared_ptr<ObjectData>& data) {
  Defence::Init(data);
  mHTData = CountIn<HellTowerData>(data);
  targets_.now.clear();
  // The saved number is cast unchecked. As the modes are told apart by comparing with
  // SingleAttack, a number other than 0 acts as multi mode.
  ChangeAttackMode(HellTowerMode(mHTData->attackMode));
}

void HellTower::ChangeAttackMode(HellTowerMode mode) {
  mAttackMode = mode;
  const bool single = mode == HellTowerMode::SingleAttack;
  show(mBuildingHeadSingle, single);
  show(mBuildingHeadMulti, !single);
  // The heads are switched even without a config row, but damage and interval cannot be set
  // without one.
  if (!mPredefinedData) return;
  const Conf::HellTowerUpgradeConf& most = *mPredefinedData->upgradeData.back();
  // This also happens when the present mode is set again, so selecting a standing tower or
  // completing an upgrade brings the damage back to its first value.
  if (single) singleModeSecondsCount = 0;
  mAttackComponent->damage(single ? singleAttackValue0 : multiAttackValue);
  mAttackComponent->damageMax(single ? most.singleAttackValue_0 : most.multiAttackValue);
  mAttackComponent->interval(single ? mPredefinedData->attackIntervalSingleMode
                                    : mPredefinedData->attackIntervalMultMode);
  // Comes after the interval has been changed for the mode.
  CalculateAttackCoolDownTime();
}

void HellTower::ShiftAttackMode() {
  const bool single = mAttackMode == HellTowerMode::SingleAttack;
  ChangeAttackMode(single ? HellTowerMode::MultiAttack : HellTowerMode::SingleAttack);
  mHTData->attackMode = static_cast<int>(mAttackMode);
  Dirty(true);
}

void HellTower::onStep() {
  Defence::onStep();
  // Time counts only in this scene; elsewhere the damage stays as ChangeAttackMode set it. With
  // steps of 0.5 s the count is 2 after four steps, which gives singleAttackValue2, and 5 after
  // ten, which gives singleAttackValue5. It runs on without a target too, but taking one resets
  // it.
  if (mAttackMode == HellTowerMode::SingleAttack &&
      QELCamera::ActiveScene<HighLimitSceneManger>()) {
    singleModeSecondsCount += Clock::stepTime();
    mAttackComponent->damage(singleModeSecondsCount < 2   ? singleAttackValue0
                             : singleModeSecondsCount < 5 ? singleAttackValue2
                                                          : singleAttackValue5);
  }
  CheckFireEnable();
}

void HellTower::CheckFireEnable() { show(mTopFireEffect, Stands() && HasShots()); }

void HellTower::FindTarget() {
  if (InRecordEventMode()) {
    // Returns before the scene is asked and before record is called, so replayed targets are not
    // recorded again.
    targets_.takeRecorded(*this);
    return;
  }
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  if (mAttackMode == HellTowerMode::SingleAttack) {
    target(scene->GetTarget(this));
    if (target()) targets_.now = {target()};
  } else {
    targets_.now = scene->GetTargets(this, multiAttackNum);
    // The first of several also serves as the single target, for code that knows only target().
    if (!targets_.now.empty()) target(targets_.now.front());
  }
  for (const Ref<QELObject>& one : targets_.now) {
    if (one) one->AddAttacker(this);
  }
  targets_.record(*this);
}

void HellTower::AttackDelegate() {
  // A fully frozen tower neither fires nor uses up shots, and the same holds for single mode
  // without a target.
  if (mAttackComponent->IsPerfectFroze()) return;
  const bool single = mAttackMode == HellTowerMode::SingleAttack;
  if (single && !target()) return;
  if (single) {
    mAttackComponent->Attack();
  } else {
    targets_.fire();
  }
  // Paid once for each attack, not for each target: with consumeSpeedMulti at 2, firing at three
  // targets costs 2 shots. UseUp stops at 0, so 1 shot left also ends as 0.
  UseUp(single ? mPredefinedData->consumeSpeedSingle : mPredefinedData->consumeSpeedMulti);
  ClearCanotBeAttacks(targets_.now);
  LogShot();
}

bool HellTower::AttackCompleteDelegate() {
  // In a replay the tower does not choose anew when an attack ends; it only lets go of targets out
  // of reach.
  if (InRecordEventMode()) {
    ClearReplayTargets();
    return false;
  }
  if (mAttackMode == HellTowerMode::SingleAttack) return Defence::AttackCompleteDelegate();
  // Multi mode keeps its targets only while the list is full and no new search is asked for. With
  // multiAttackNum at 5 and four targets held, 4 >= 5 fails, so all are dropped and sought again.
  if (!mNeedReseek && static_cast<int>(targets_.now.size()) >= multiAttackNum) return false;
  targets_.drop(*this);
  MessageRouter::instance()->SendSetStateMessage(STATE_Seek, uID, uID, 0);
  mNeedReseek = false;
  return true;
}

void HellTower::ClearReplayTargets() {
  if (!target() || targets_.now.empty()) return;
  using Gameplay = Conf::GameplayConfManager;
  // The setting is in hundredths: 50 widens the reach by 0.5. A negative one counts as 0.
  const float margin =
      static_cast<float>(
          std::max(0, Gameplay::Instance()->GetConfField(Gameplay::cAddCheckRangeInReplayKey))) /
      100;
  const Vec3 own = node().position();
  std::erase_if(targets_.now, [&](const Ref<QELObject>& one) {
    // An entry that is null is measured at the tower's own place, so no node is needed, and
    // RemoveAttacker is skipped for it below.
    const Vec3 place = one ? one->node().position() : own;
    // Kept are targets beyond the forbidden range and within the widened one. With a forbidden
    // range of 2, a range of 6 and a margin of 0.5, a target at 6.3 stays, while those at 1 and 7
    // go.
    const bool reached = !QELUtility::InAttackRange(place, own, mAttackComponent->forbidRange()) &&
                         QELUtility::InAttackRange(place, own, RuntimeAttackRange() + margin);
    if (one && !reached) one->RemoveAttacker(this);
    return !reached;
  });
  // As long as one target remains the tower stays with it; only an empty list sends it back to
  // Seek.
  if (!targets_.now.empty()) return;
  target(nullptr);
  MessageRouter::instance()->SendSetStateMessage(STATE_Seek, uID, uID, 0);
}

void HellTower::CheckTargetStealth() {
  if (mAttackMode == HellTowerMode::SingleAttack) return Defence::CheckTargetStealth();
  // Despite its name, this holds the number of targets removed, as std::erase_if returns it.
  const auto left = std::erase_if(targets_.now, [this](const Ref<QELObject>& one) {
    if (!CheckOneTargetStealth(one)) return false;
    // The main target is cleared through target(), which also resets the count of seconds; the
    // others only lose this tower as an attacker.
    if (one == target()) {
      target(nullptr);
    } else {
      one->RemoveAttacker(this);
    }
    return true;
  });
  // One removed target is enough for a new search, even if others remain in the list.
  if (left == 0) return;
  State(STATE_Seek);
  MessageRouter::instance()->SendMessage(MSG_RESERVED_Enter, uID, uID, 0);
}

void HellTower::SetReplayTargets(const ChangeMultiTargetsEvent& event) {
  // The event is stored and the flag set before Seek is requested, because StateSeek then calls
  // FindTarget, which takes the targets from what was stored here.
  targets_.replay(event);
  target(nullptr);
  mInReplayFindTarget = true;
  MessageRouter::instance()->SendSetStateMessage(STATE_Seek, uID, uID, 0);
}

void HellTower::StateSeek() {
  Defence::StateSeek();
  if (InRecordEventMode()) FindTarget();
}

void HellTower::SetInstantAtk(int value) {
  Defence::SetInstantAtk(value);
  // All four are set alike, so the value outlasts a change of mode and the steps at 2 and 5 s:
  // with 50, onStep sets 50 each time.
  singleAttackValue0 = singleAttackValue2 = singleAttackValue5 = multiAttackValue = value;
}

void HellTower::HideParts() {
  for (const auto& part : {mTopFireEffect, mBuildingHeadSingle, mBuildingHeadMulti}) {
    show(part, false);
  }
}

void HellTower::StateDestory(int senderID) {
  Defence::StateDestory(senderID);
  HideParts();
}

void HellTower::StateReplayDestroy(QELMessage* message) {
  Defence::StateReplayDestroy(message);
  HideParts();
}

void HellTower::StateUpgrade() {
  Defence::StateUpgrade();
  // Only a tower at level 0 loses its heads while being built; from level 1 on they stay during an
  // upgrade.
  if (mLevel > 0) return;
  show(mBuildingHeadSingle, false);
  show(mBuildingHeadMulti, false);
}

void HellTower::ConfirmBuild() {
  Defence::ConfirmBuild();
  // Binds the mode and the shots to the record in mBuildingData; until a record is bound, the
  // tower counts as having 0 shots.
  mHTData = CountIn<HellTowerData>(mBuildingData);
}

void HellTower::CompleteUpgrade() {
  Defence::CompleteUpgrade();
  ChangeAttackMode(mAttackMode);  // with the values of the new level
}

void HellTower::Select() {
  Defence::Select();
  if (Stands()) ChangeAttackMode(mAttackMode);
}

QELBuilding::OperateList HellTower::OperateCodes() {
  Defence::OperateCodes();
  // Reloading and shifting need the build manager and are not offered during an upgrade; the
  // base's operations stay in the list.
  if (!BuildMgr() || mCurState == STATE_Upgrade) return mOps;
  AddOperateCode(OPERATE_Reload);
  AddOperateCode(OPERATE_Shifter);
  return mOps;
}
