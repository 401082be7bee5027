#include "battle/defences/SlimeTower.h"

DESCRIBE(SlimeTower, Defence, IConsumer) { PARTS(mFullEffect, mTopFireEffect); }

Ref<QELObject> SlimeTower::target() const { NOT_BUILT(); }

void SlimeTower::target(QELObject* /*target*/) { NOT_BUILT(); }

void SlimeTower::onWake() { NOT_BUILT(); }

void SlimeTower::InitWithPredefinedData() { NOT_BUILT(); }

void SlimeTower::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void SlimeTower::FindTarget() { NOT_BUILT(); }

void SlimeTower::StateSeek() { NOT_BUILT(); }

void SlimeTower::StateAttacked(AttackMsg* /*message*/) { NOT_BUILT(); }

void SlimeTower::StateDestory(int /*senderID*/) { NOT_BUILT(); }

void SlimeTower::StateReplayDestroy(QELMessage* /*message*/) { NOT_BUILT(); }

void SlimeTower::onStart() { NOT_BUILT(); }

void SlimeTower::ConfirmBuild() { NOT_BUILT(); }

void SlimeTower::Select() { NOT_BUILT(); }

QELBuilding::OperateList SlimeTower::OperateCodes() { NOT_BUILT(); }

void SlimeTower::onStep() { NOT_BUILT(); }

void SlimeTower::StateAttack() { NOT_BUILT(); }

void SlimeTower::AttackDelegate() { NOT_BUILT(); }

bool SlimeTower::AttackCompleteDelegate() { NOT_BUILT(); }

Resource SlimeTower::ReloadResType() const { NOT_BUILT(); }

int SlimeTower::NeedCost() const { NOT_BUILT(); }

void SlimeTower::Reload() { NOT_BUILT(); }

void SlimeTower::ShiftAttackMode() { NOT_BUILT(); }

void SlimeTower::SetReplayTargets(const ChangeMultiTargetsEvent& /*event*/) { NOT_BUILT(); }

void SlimeTower::SetVisible(bool /*show*/) { NOT_BUILT(); }

void SlimeTower::ScanOpponents() { NOT_BUILT(); }

void SlimeTower::CheckFireEnable() { NOT_BUILT(); }

DESCRIBE_ENUM(SlimeTower::BuildingSk) { MEMBERS(None, Invisible, Normal); }
