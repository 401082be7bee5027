/*
 * Sets up troops that need nothing beyond an attack type. Each Init runs Army::Init and then
 * InitAttack, with Shoot for Archer and Imperial and Fight for the others.
 */
#include "battle/units/Footman.h"

#include "battle/units/AttackComponent.h"

using AttackType = AttackComponent::AttackType;

DESCRIBE(Archer, Army) {}

void Archer::Init(const std::shared_ptr<ObjectData>& data) {
  Army::Init(data);
  // With Shoot the damage waits until the projectile arrives.
  InitAttack(AttackType::Shoot);
}

DESCRIBE(Centaur, Army) {}

void Centaur::Init(const std::shared_ptr<ObjectData>& data) {
  Army::Init(data);
  InitAttack(AttackType::Fight);
  // Comes after Army::Init so that nothing set there can override it.
  mThroughWall = true;
}

DESCRIBE(Footman, Army) {}

void Footman::Init(const std::shared_ptr<ObjectData>& data) {
  Army::Init(data);
  // With Fight the damage falls at once, around the troop's own position.
  InitAttack(AttackType::Fight);
}

DESCRIBE(Imperial, Army) {}

void Imperial::Init(const std::shared_ptr<ObjectData>& data) {
  Army::Init(data);
  InitAttack(AttackType::Shoot);
}

DESCRIBE(Knight, Army) {}

void Knight::Init(const std::shared_ptr<ObjectData>& data) {
  Army::Init(data);
  InitAttack(AttackType::Fight);
}

DESCRIBE(Thief, Army) {}

void Thief::Init(const std::shared_ptr<ObjectData>& data) {
  Army::Init(data);
  InitAttack(AttackType::Fight);
}

DESCRIBE(Titan, Army) {}

void Titan::Init(const std::shared_ptr<ObjectData>& data) {
  Army::Init(data);
  InitAttack(AttackType::Fight);
}

namespace Pvp {

DESCRIBE(HellKnight, Army) {}

void HellKnight::Init(const std::shared_ptr<ObjectData>& data) {
  Army::Init(data);
  InitAttack(AttackType::Fight);
}

}  // namespace Pvp
