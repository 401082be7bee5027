#include "battle/magic/Stonebowler.h"

DESCRIBE(Stonebowler, QELSkill) { PARTS(pfbShoot); }

void Stonebowler::Init(Hero* /*hero*/) { NOT_BUILT(); }

void Stonebowler::InitWithPredefinedData() { NOT_BUILT(); }

void Stonebowler::Trigger() { NOT_BUILT(); }

void Stonebowler::TriggerCheck() { NOT_BUILT(); }

float Stonebowler::Duration() const { NOT_BUILT(); }

float Stonebowler::Interval() const { NOT_BUILT(); }

int Stonebowler::AttackVal() const { NOT_BUILT(); }

float Stonebowler::AttackRange() const { NOT_BUILT(); }

float Stonebowler::PatrolRange() const { NOT_BUILT(); }

DESCRIBE(StonebowlerShoot, QELShootEffectBase) {
  PARTS(m_HorizontalSpeed, m_AdditionalBulletHeight);
}

void StonebowlerShoot::Shoot(QELObject* /*owner*/) { NOT_BUILT(); }

void StonebowlerShoot::Shoot(QELObject* /*owner*/, QELObject* /*target*/) { NOT_BUILT(); }

void StonebowlerShoot::Hit() { NOT_BUILT(); }

void StonebowlerShoot::onStep() { NOT_BUILT(); }
