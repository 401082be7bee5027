#include "battle/effects/ProjectileShootEffectV2.h"

DESCRIBE(ProjectileShootEffectV2, QELShootEffectBase) {
  PARTS(m_HorizontalSpeed, m_AdditionalBulletHeight);
}

void ProjectileShootEffectV2::Shoot(QELObject* /*owner*/) { NOT_BUILT(); }

void ProjectileShootEffectV2::Shoot(QELObject* /*owner*/, QELObject* /*target*/) { NOT_BUILT(); }

void ProjectileShootEffectV2::onStep() { NOT_BUILT(); }

void ProjectileShootEffectV2::Launch() { NOT_BUILT(); }

DESCRIBE(ProjectileShootEffectV3, QELShootEffectBase) {
  PARTS(m_HorizontalSpeed, m_AdditionalBulletHeight);
}

void ProjectileShootEffectV3::Shoot(QELObject* /*owner*/) { NOT_BUILT(); }

void ProjectileShootEffectV3::Shoot(QELObject* /*owner*/, QELObject* /*target*/) { NOT_BUILT(); }

void ProjectileShootEffectV3::onStep() { NOT_BUILT(); }

void ProjectileShootEffectV3::Launch() { NOT_BUILT(); }

DESCRIBE(ProjectileShootEffectV4, QELShootEffectBase) {
  PARTS(m_HorizontalSpeed, m_AdditionalBulletHeight);
}

void ProjectileShootEffectV4::Shoot(QELObject* /*owner*/) { NOT_BUILT(); }

void ProjectileShootEffectV4::Shoot(QELObject* /*owner*/, QELObject* /*target*/) { NOT_BUILT(); }

void ProjectileShootEffectV4::onStep() { NOT_BUILT(); }

void ProjectileShootEffectV4::Launch() { NOT_BUILT(); }

DESCRIBE(QELShootEffect2D, QELShootEffectBase) {
  PARTS(m_HorizontalSpeed, m_AdditionalBulletHeight);
}

void QELShootEffect2D::Shoot(QELObject* /*owner*/) { NOT_BUILT(); }

void QELShootEffect2D::Shoot(QELObject* /*owner*/, QELObject* /*target*/) { NOT_BUILT(); }

void QELShootEffect2D::onStep() { NOT_BUILT(); }

void QELShootEffect2D::Launch() { NOT_BUILT(); }
