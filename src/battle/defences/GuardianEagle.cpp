#include "battle/defences/GuardianEagle.h"

DESCRIBE(GuardianEagle, RotateDefence, IConsumer) { PARTS(animControl, Flare); }

void GuardianEagle::InitWithPredefinedData() { NOT_BUILT(); }

void GuardianEagle::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void GuardianEagle::StateDestory(int /*senderID*/) { NOT_BUILT(); }

void GuardianEagle::ConfirmBuild() { NOT_BUILT(); }

QELBuilding::OperateList GuardianEagle::OperateCodes() { NOT_BUILT(); }

std::string GuardianEagle::Intro() const { NOT_BUILT(); }

void GuardianEagle::onStep() { NOT_BUILT(); }

void GuardianEagle::StateAttack() { NOT_BUILT(); }

void GuardianEagle::AttackDelegate() { NOT_BUILT(); }

Resource GuardianEagle::ReloadResType() const { NOT_BUILT(); }

int GuardianEagle::NeedCost() const { NOT_BUILT(); }

void GuardianEagle::Reload() { NOT_BUILT(); }

void GuardianEagle::ShiftAttackMode() { NOT_BUILT(); }

void GuardianEagle::ChangeAttackMode(Targets /*targets*/) { NOT_BUILT(); }

void GuardianEagle::CheckFireEnable() { NOT_BUILT(); }
