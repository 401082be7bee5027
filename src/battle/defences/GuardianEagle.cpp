#include "battle/defences/GuardianEagle.h"

#include "battle/defences/AttackValues.h"
#include "battle/defences/GuardianEagleData.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/HellTowerConf.h"
#include "engine/object/Node.h"
#include "game/animation/AnimControl.h"
#include "game/buildings/OperateType.h"
#include "l10n/LangMappingKeys.h"

DESCRIBE(GuardianEagle, RotateDefence, IConsumer) { PARTS(animControl, Flare); }

const Conf::GuaridianEagleUpgradeConf& GuardianEagle::LevelRow(int level) const {
  return Conf::nearestRow(mPredefinedData->upgradeData, level);
}

void GuardianEagle::InitWithPredefinedData() {
  RotateDefence::InitWithPredefinedData();
  mPredefinedData = std::dynamic_pointer_cast<Conf::GuaridianEagleConf>(BuildConf());
  if (!mPredefinedData) {
    Log::error("error: predefined data not found by objectID {}", enumText(objectID));
    return;
  }
  const Conf::GuaridianEagleConf& row = *mPredefinedData;
  const int highest = Conf::BuildingConfManager::Instance()->GetMaxLevel(objectID);
  const auto &now = LevelRow(mLevel), &most = LevelRow(highest);
  readAttack(*mAttackComponent, row);
  mAttackComponent->targets(mAttackMode);
  mAttackComponent->range(row.attackRangeGroundAir);
  mAttackComponent->interval(row.attackInterval);
  mAttackComponent->damage(now.attackValue);
  mAttackComponent->damageMax(most.attackValue);
  ScaleRange();
  BindAttackDelegates();
  activeTimes = row.activeTimes;
  reloadCost = now.reloadCost;
  reloadCostMax = most.reloadCost;
  reloadCostNext = LevelRow(std::min(mLevel + 1, highest)).reloadCost;
}

// A record of another kind counts as a new one.
void GuardianEagle::Init(const std::shared_ptr<ObjectData>& data) {
  RotateDefence::Init(data);
  mHTData = std::dynamic_pointer_cast<GuardianEagleData>(data);
  if (!mHTData) {
    mHTData = std::make_shared<GuardianEagleData>();
    mHTData->attackMode = TARGETS_GroundAndAir;
    mHTData->activeTimesLeft = activeTimes;
  }
  activeTimesLeft = mHTData->activeTimesLeft;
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
  mHTData->attackMode = mAttackMode;
  Dirty(true);
}

void GuardianEagle::onStep() {
  RotateDefence::onStep();
  CheckFireEnable();
}

void GuardianEagle::CheckFireEnable() {
  const bool stands = mCurState != STATE_Destroy && mCurState != STATE_Build &&
                      mCurState != STATE_Upgrade && mCurState != STATE_ReplayDestroy;
  if (Flare) Flare->active(stands && activeTimesLeft > 0);
}

void GuardianEagle::StateAttack() {
  if (activeTimesLeft > 0) RotateDefence::StateAttack();
}

// Each attack at a target uses up a shot, even when it came too late.
void GuardianEagle::AttackDelegate() {
  RotateDefence::AttackDelegate();
  LogShot();
  if (!target()) return;
  activeTimesLeft = mHTData->activeTimesLeft = std::max(0, activeTimesLeft - 1);
  Dirty(true);
}

void GuardianEagle::StateDestory(int senderID) {
  RotateDefence::StateDestory(senderID);
  if (Flare) Flare->active(false);
}

void GuardianEagle::ConfirmBuild() {
  RotateDefence::ConfirmBuild();
  mHTData = std::dynamic_pointer_cast<GuardianEagleData>(mBuildingData);
}

QELBuilding::OperateList GuardianEagle::OperateCodes() {
  RotateDefence::OperateCodes();
  if (!BuildMgr() || mCurState == STATE_Upgrade) return mOps;
  AddOperateCode(OPERATE_Reload);
  AddOperateCode(OPERATE_Shifter);
  return mOps;
}

std::string GuardianEagle::Intro() const {
  return text::format(Conf::LangMappingKeys::GetString("INTRO_" + enumText(objectID)),
                      {activeTimes});
}

Resource GuardianEagle::ReloadResType() const { return LevelRow(mLevel).reloadType; }

int GuardianEagle::NeedCost() const { return PriceOf(activeTimesLeft, activeTimes, reloadCost); }

void GuardianEagle::Reload() {
  activeTimesLeft = mHTData->activeTimesLeft = activeTimes;
  Dirty(true);
}
