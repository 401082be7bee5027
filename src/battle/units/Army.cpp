#include "battle/units/Army.h"

DESCRIBE_ENUM(Army_SEType) { MEMBERS(None, Put, Attack, Hit, Dead); }

DESCRIBE(Army, QELAvatar) { PARTS(SP_shadow); }

void Army::RelocateTarget(QELObject* /*target*/) { NOT_BUILT(); }

bool Army::needReseek() const { NOT_BUILT(); }

void Army::needReseek(bool /*need*/) { NOT_BUILT(); }

void Army::onWake() { NOT_BUILT(); }

void Army::InitWithPredefinedData() { NOT_BUILT(); }

void Army::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void Army::FindTarget() { NOT_BUILT(); }

void Army::StateIdle() { NOT_BUILT(); }

void Army::StateSeek() { NOT_BUILT(); }

void Army::StateAttacked(AttackMsg* /*message*/) { NOT_BUILT(); }

void Army::StateDestory(int /*senderID*/) { NOT_BUILT(); }

void Army::SetReplayTarget(ReplayChangedTargetMsg* /*message*/) { NOT_BUILT(); }

void Army::SetReplayTarget(QELObject* /*target*/) { NOT_BUILT(); }

void Army::StateReplayDestroy(QELMessage* /*message*/) { NOT_BUILT(); }

void Army::AddBattleBuff(const std::shared_ptr<QuvData::BattleBuffData>& /*buff*/) { NOT_BUILT(); }

void Army::FixedUpdateBattleBuffs() { NOT_BUILT(); }

void Army::StopAttack() { NOT_BUILT(); }

bool Army::UseFSM() const { NOT_BUILT(); }

void Army::onFrame() { NOT_BUILT(); }

void Army::onStep() { NOT_BUILT(); }

void Army::StateMove() { NOT_BUILT(); }

void Army::ArriveAtDestination() { NOT_BUILT(); }

void Army::StateAttack() { NOT_BUILT(); }

void Army::AttackDelegate() { NOT_BUILT(); }

void Army::AttackCompleteDelegate() { NOT_BUILT(); }

void Army::PlaySE(SEType /*tp*/) { NOT_BUILT(); }

int Army::ArmyIdleTime() const { NOT_BUILT(); }

void Army::SetConsumeArmy() { NOT_BUILT(); }

bool Army::CanStrikeback() const { NOT_BUILT(); }

void Army::friend_(bool /*attacker*/) { NOT_BUILT(); }

void Army::LevelChange(int /*level*/) { NOT_BUILT(); }

void Army::PlayStandByAnim() { NOT_BUILT(); }

bool Army::StandInWall(Vec3 /*pos*/) const { NOT_BUILT(); }

void Army::MoveToOrAttackTarget(const std::vector<Ref<QELObject>>& /*potentialList*/,
                                bool /*bSetToTop*/) {
  NOT_BUILT();
}

void Army::MoveToOrAttackTarget(bool /*bSetToTop*/) { NOT_BUILT(); }

void Army::SetSlimeAttack(float /*delay*/, QELObject* /*attacker*/) { NOT_BUILT(); }

void Army::SetSlow(float /*delay*/, int /*reduceSpeed*/, int /*reduceAttackSpeed*/) { NOT_BUILT(); }

void Army::SetAeroliteAttack(float /*duration*/) { NOT_BUILT(); }

void Army::InitBaseProperties(const Conf::AvatarConf& /*conf*/) { NOT_BUILT(); }

void Army::InitUpgradeProperties(const Conf::AvatarUpgradeConfig& /*cfg*/,
                                 const Conf::AvatarUpgradeConfig& /*maxCfg*/) {
  NOT_BUILT();
}

bool Army::CheckStrikeBack(QELObject* /*sender*/, const AttackMsg& /*message*/) const {
  NOT_BUILT();
}

void Army::StateReseek() { NOT_BUILT(); }

void Army::SetUnreachablyTarget(QELObject* /*tgt*/) { NOT_BUILT(); }

void Army::SetUnreachablyTargets(const std::vector<Ref<QELObject>>& /*tgts*/) { NOT_BUILT(); }

void Army::ClearUnreachablyTargets(std::vector<Ref<QELObject>>& /*tgts*/) const { NOT_BUILT(); }
