#include "battle/units/Hercules.h"

DESCRIBE(Hercules, Hero) {}

void Hercules::onDestroy() { NOT_BUILT(); }

void Hercules::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void Hercules::FindTarget() { NOT_BUILT(); }

void Hercules::StateSeek() { NOT_BUILT(); }

void Hercules::StateReplayTarget(QELMessage* /*message*/) { NOT_BUILT(); }

void Hercules::onStep() { NOT_BUILT(); }

void Hercules::StateMove() { NOT_BUILT(); }

void Hercules::ArriveAtDestination() { NOT_BUILT(); }

void Hercules::StateAttack() { NOT_BUILT(); }

void Hercules::AttackDelegate() { NOT_BUILT(); }

void Hercules::AttackCompleteDelegate() { NOT_BUILT(); }

void Hercules::ShootAttackHit(Node* /*shot*/) { NOT_BUILT(); }

void Hercules::SetDefensePost(DefensePost* /*post*/) { NOT_BUILT(); }

bool Hercules::StandDefensePost() const { NOT_BUILT(); }

bool Hercules::InHome() const { NOT_BUILT(); }

void Hercules::SetAttackMode(int /*mode*/) { NOT_BUILT(); }

float Hercules::StonebowlerDuration() const { NOT_BUILT(); }

int Hercules::StoneAttackVal() const { NOT_BUILT(); }

int Hercules::GetStoneAttackVal(int /*objectId*/) const { NOT_BUILT(); }

int Hercules::GetStoneBlessHpPercent(int /*objectId*/) const { NOT_BUILT(); }

int Hercules::GetStoneBlessAtkPercent(int /*objectId*/) const { NOT_BUILT(); }

void Hercules::LoadStoneHitCfx() { NOT_BUILT(); }

Ref<Army> Hercules::FindArmyInRange(float /*range*/) const { NOT_BUILT(); }

bool Hercules::CanAttackAtOnce(QELObject* /*army*/) const { NOT_BUILT(); }

void Hercules::RecordAttackMode() { NOT_BUILT(); }

void Hercules::ThrowStone() { NOT_BUILT(); }

DESCRIBE_ENUM(Hercules::AtkMode) { MEMBERS(Attack, Stoneblower); }
