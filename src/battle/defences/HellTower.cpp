#include "battle/defences/HellTower.h"

DESCRIBE(HellTower, Defence, IConsumer) {
  PARTS(mBuildingHeadSingle, mBuildingHeadMulti, mTopFireEffect);
}

Ref<QELObject> HellTower::target() const { NOT_BUILT(); }

void HellTower::target(QELObject* /*target*/) { NOT_BUILT(); }

void HellTower::InitWithPredefinedData() { NOT_BUILT(); }

void HellTower::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void HellTower::FindTarget() { NOT_BUILT(); }

void HellTower::StateSeek() { NOT_BUILT(); }

void HellTower::StateDestory(int /*senderID*/) { NOT_BUILT(); }

void HellTower::StateReplayDestroy(QELMessage* /*message*/) { NOT_BUILT(); }

void HellTower::SetInstantAtk(int /*value*/) { NOT_BUILT(); }

void HellTower::StateUpgrade() { NOT_BUILT(); }

void HellTower::ConfirmBuild() { NOT_BUILT(); }

void HellTower::CompleteUpgrade() { NOT_BUILT(); }

void HellTower::Select() { NOT_BUILT(); }

QELBuilding::OperateList HellTower::OperateCodes() { NOT_BUILT(); }

void HellTower::CheckTargetStealth() { NOT_BUILT(); }

void HellTower::onStep() { NOT_BUILT(); }

void HellTower::StateAttack() { NOT_BUILT(); }

void HellTower::AttackDelegate() { NOT_BUILT(); }

bool HellTower::AttackCompleteDelegate() { NOT_BUILT(); }

Resource HellTower::ReloadResType() const { NOT_BUILT(); }

int HellTower::NeedCost() const { NOT_BUILT(); }

void HellTower::Reload() { NOT_BUILT(); }

void HellTower::ShiftAttackMode() { NOT_BUILT(); }

void HellTower::ChangeAttackMode(HellTowerMode /*mode*/) { NOT_BUILT(); }

void HellTower::SetReplayTargets(const ChangeMultiTargetsEvent& /*event*/) { NOT_BUILT(); }

bool HellTower::IsListEquals(const std::vector<Ref<QELObject>>& /*list1*/,
                             const std::vector<Ref<QELObject>>& /*list2*/) {
  NOT_BUILT();
}

void HellTower::CheckFireEnable() { NOT_BUILT(); }

void HellTower::ClearReplayTargets() { NOT_BUILT(); }
