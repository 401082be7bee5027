#include "battle/units/AttackComponent.h"

DESCRIBE_ENUM(AttackComponent_AttackType) { MEMBERS(Fight, Shoot, Spring); }

DESCRIBE(AttackComponent::HellTowerMultiConf) { FIELDS(FixedHellTowerMultiAttack); }

DESCRIBE(AttackComponent, Component) {
  PARTS(mFavoriteTarget, mTargets, mDamageType, mAttackRange, mForbidRange, mAreaAttackRange,
        mAttackInterval, mAttackValue, mAdditionalEffect, mShakeCamera, mAntiArmor, mImmunityID);
}

void AttackComponent::Init(QELObject* /*owner*/, AttackType /*type*/, Node* /*attackTrans*/) {
  NOT_BUILT();
}

void AttackComponent::Attack() { NOT_BUILT(); }

void AttackComponent::PetAttack(const PetCalculateDamage& /*dlg*/) { NOT_BUILT(); }

void AttackComponent::AttackTarget(QELObject* /*target*/) { NOT_BUILT(); }

void AttackComponent::Damage(Vec3 /*pos*/) { NOT_BUILT(); }

std::vector<Ref<QELObject>> AttackComponent::GetAttackTargets(Vec3 /*hitPos*/) { NOT_BUILT(); }

void AttackComponent::SpringTargets() { NOT_BUILT(); }

void AttackComponent::Stop() { NOT_BUILT(); }

void AttackComponent::Hit() { NOT_BUILT(); }

void AttackComponent::StartFroze(int /*rate*/) { NOT_BUILT(); }

void AttackComponent::StopFroze() { NOT_BUILT(); }

void AttackComponent::OnAttackDamage(int /*damage*/) { NOT_BUILT(); }

int AttackComponent::damagePerSec() const { NOT_BUILT(); }

int AttackComponent::damagePerSecMax() const { NOT_BUILT(); }

bool AttackComponent::IsCustomFavoriteType(QELObjectID /*tid*/) const { NOT_BUILT(); }

void AttackComponent::AttachPetAttack() { NOT_BUILT(); }

DESCRIBE_ENUM(AttackComponent::FrozeSk) { MEMBERS(None, Froze, ReduceSpeed); }
