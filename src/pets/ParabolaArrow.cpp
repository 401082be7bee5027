/*
 * Defines two arrow kinds with the same set of methods: entering, shooting, moving, and working
 * out flight time and position from two speeds.
 */
#include "pets/ParabolaArrow.h"

namespace QuvData {

DESCRIBE(ParabolaArrow, QelPetArrow) {}

void ParabolaArrow::Enter() { NOT_BUILT(); }

void ParabolaArrow::Shoot() { NOT_BUILT(); }

void ParabolaArrow::UpdatePosition() { NOT_BUILT(); }

void ParabolaArrow::SetParabolaArgs(float /*speedX*/, float /*speedY*/) { NOT_BUILT(); }

// Const, so asking for the time leaves the arrow's own fields alone.
float ParabolaArrow::CalculateParabolaTime() const { NOT_BUILT(); }

Vec3 ParabolaArrow::CalculateBulletPos() const { NOT_BUILT(); }

// Built on QelPetArrow, not ParabolaArrow, so changes there do not carry over.
DESCRIBE(FallRockArrow, QelPetArrow) {}

void FallRockArrow::Enter() { NOT_BUILT(); }

void FallRockArrow::Shoot() { NOT_BUILT(); }

void FallRockArrow::UpdatePosition() { NOT_BUILT(); }

void FallRockArrow::SetParabolaArgs(float /*speedX*/, float /*speedY*/) { NOT_BUILT(); }

float FallRockArrow::CalculateParabolaTime() const { NOT_BUILT(); }

Vec3 FallRockArrow::CalculateBulletPos() const { NOT_BUILT(); }

}  // namespace QuvData
