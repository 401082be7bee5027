/*
 * Defines a pet projectile with hooks for entering, shooting, fixed updates and exiting, along
 * with its target position, damage and hit effect. StraightArrow and BlazeArrow each define their
 * own Shoot and take the rest from the base; BlazeArrow also has a burn buff call.
 */
#include "pets/QelPetArrow.h"

namespace QuvData {

// The receiver's field is spelled recever; other code must use the same spelling.
DESCRIBE(QelPetArrow) { FIELDS(recever, hasTrace, damage, flySpeed); }

void QelPetArrow::SetArrow(Node* /*flying*/, const std::shared_ptr<Conf::PetEffectConf>& /*row*/) {
  NOT_BUILT();
}

void QelPetArrow::Enter() { NOT_BUILT(); }

void QelPetArrow::Exit() { NOT_BUILT(); }

void QelPetArrow::Shoot() { NOT_BUILT(); }

void QelPetArrow::FixedUpdate() { NOT_BUILT(); }

void QelPetArrow::UpdatePosition() { NOT_BUILT(); }

Ref<Node> QelPetArrow::PlayHittedEffect(const std::string& /*name*/) { NOT_BUILT(); }

Vec3 QelPetArrow::TargetPos() const { NOT_BUILT(); }

int QelPetArrow::RealDamage() const { NOT_BUILT(); }

// Gets the damage dealt as an argument, separate from the value RealDamage returns.
void QelPetArrow::OnAttackDamage(int /*dealt*/) { NOT_BUILT(); }

void QelPetArrow::AutoSetAttackPoses() { NOT_BUILT(); }

DESCRIBE(StraightArrow, QelPetArrow) {}

void StraightArrow::Shoot() { NOT_BUILT(); }

DESCRIBE(BlazeArrow, QelPetArrow) {}

void BlazeArrow::Shoot() { NOT_BUILT(); }

void BlazeArrow::AddBurnBuff(QELObject* /*target*/) { NOT_BUILT(); }

}  // namespace QuvData
