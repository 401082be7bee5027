/*
 * Keeps the attack component, the animation and the saved record of the tower in step with its
 * attack mode. The config row supplies damage, interval and the two ranges, and the record
 * supplies the mode and the shots left. ChangeAttackMode applies a mode, and ShiftAttackMode also
 * saves it. Each step the flare is set again from whether the tower stands and has shots.
 */
#include "battle/defences/GuardianEagle.h"

#include "battle/defences/AttackValues.h"
#include "battle/defences/GuardianEagleData.h"
#include "config/buildings/HellTowerConf.h"
#include "engine/object/Node.h"
#include "game/animation/AnimControl.h"
#include "game/buildings/OperateType.h"
#include "l10n/LangMappingKeys.h"

DESCRIBE(GuardianEagle, RotateDefence, IConsumer) { PARTS(animControl, Flare); }

void GuardianEagle::InitWithPredefinedData() {
  RotateDefence::InitWithPredefinedData();
  // The cast gives null for a row of another type; the attack values, the delegates and the shots
  // are then left unset.
  mPredefinedData = std::dynamic_pointer_cast<Conf::GuaridianEagleConf>(BuildConf());
  if (!mPredefinedData) {
    Log::error("error: predefined data not found by objectID {}", enumText(objectID));
    return;
  }
  const Conf::GuaridianEagleConf& row = *mPredefinedData;
  readAttack(*mAttackComponent, row);
  mAttackComponent->targets(mAttackMode);
  mAttackComponent->range(row.attackRangeGroundAir);
  mAttackComponent->interval(row.attackInterval);
  mAttackComponent->damage(row.upgradeData.level(mLevel)->attackValue);
  mAttackComponent->damageMax(row.upgradeData.back()->attackValue);
  // Works on the range set above, so it has to come after it; ChangeAttackMode keeps the same
  // order.
  ScaleRange();
  BindAttackDelegates();
  ReadShots(row, mLevel);
}

void GuardianEagle::Init(const std::shared_ptr<ObjectData>& data) {
  RotateDefence::Init(data);
  mHTData = CountIn<GuardianEagleData>(data);
  // The mode is read from the record, so the record must be bound first. Nothing is marked dirty,
  // as the saved value does not change.
  ChangeAttackMode(Targets(mHTData->attackMode));
}

void GuardianEagle::ChangeAttackMode(Targets targets) {
  const bool both = targets == TARGETS_GroundAndAir;
  mAttackMode = targets;
  mAttackComponent->targets(targets);
  if (mPredefinedData) {
    mAttackComponent->range(both ? mPredefinedData->attackRangeGroundAir
                                 : mPredefinedData->attackRangeGround);
  }
  if (animControl) {
    animControl->SetactNamePlus(both ? "_up" : "_down");
    animControl->ActionChange(AnimationType::Idle, true);
  }
  ScaleRange();
}

void GuardianEagle::ShiftAttackMode() {
  ChangeAttackMode(mAttackMode == TARGETS_GroundAndAir ? TARGETS_Ground : TARGETS_GroundAndAir);
  // The record learns of a new mode only here; ChangeAttackMode by itself leaves the saved one as
  // it was.
  mHTData->attackMode = mAttackMode;
  Dirty(true);
}

void GuardianEagle::onStep() {
  RotateDefence::onStep();
  CheckFireEnable();
}

void GuardianEagle::CheckFireEnable() {
  if (Flare) Flare->active(Stands() && HasShots());
}

// Each attack at a target uses up a shot, even when it came too late.
void GuardianEagle::AttackDelegate() {
  RotateDefence::AttackDelegate();
  LogShot();
  // Without a target the stock stays as it is, though the base attack and the log have run.
  if (target()) UseUp(1);
}

void GuardianEagle::StateDestory(int senderID) {
  RotateDefence::StateDestory(senderID);
  // Puts the flare out at once instead of waiting for the check in the next step.
  if (Flare) Flare->active(false);
}

void GuardianEagle::ConfirmBuild() {
  RotateDefence::ConfirmBuild();
  // From here on shots are counted in the record held by mBuildingData; CountIn throws if that is
  // of another type.
  mHTData = CountIn<GuardianEagleData>(mBuildingData);
}

QELBuilding::OperateList GuardianEagle::OperateCodes() {
  RotateDefence::OperateCodes();
  // Without a build manager, or during an upgrade, only the base's operations are offered.
  if (!BuildMgr() || mCurState == STATE_Upgrade) return mOps;
  AddOperateCode(OPERATE_Reload);
  AddOperateCode(OPERATE_Shifter);
  return mOps;
}

std::string GuardianEagle::Intro() const {
  // The text is given the size of a full stock, not the shots left.
  return text::format(Conf::LangMappingKeys::GetString("INTRO_" + enumText(objectID)),
                      {ActiveTimes()});
}
