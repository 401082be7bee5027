/*
 * Describes WallAnim as an ObjectAnim with two animation parts and the wall object, and groups its
 * methods around level, direction, rune, selection and attacked state.
 */
#include "game/WallAnim.h"

DESCRIBE(WallAnim, ObjectAnim) { PARTS(animRune, animAttacked, WallObject); }

void WallAnim::SetLevel(int /*level*/) { NOT_BUILT(); }

void WallAnim::SetDestory() { NOT_BUILT(); }

void WallAnim::SetInUpdate() { NOT_BUILT(); }

void WallAnim::SetDirect(int /*dir*/) { NOT_BUILT(); }

int WallAnim::CurrrentAnimLevel() const { NOT_BUILT(); }

// The const guards the shared_ptr and not the WallRuneData behind it, which other holders may
// still change.
void WallAnim::SetWallRuneData(const std::shared_ptr<QuvData::WallRuneData>& /*rdt*/) {
  NOT_BUILT();
}

void WallAnim::SetRuneDirect() { NOT_BUILT(); }

void WallAnim::LoadWallRuneRes() { NOT_BUILT(); }

void WallAnim::ShowWallRune() { NOT_BUILT(); }

void WallAnim::HideWallRune() { NOT_BUILT(); }

void WallAnim::PlayAppearAnim() { NOT_BUILT(); }

void WallAnim::PlayDisappearAnim() { NOT_BUILT(); }

void WallAnim::PlayWallRuneAnim(bool /*bReverse*/) { NOT_BUILT(); }

void WallAnim::ShowSelectedState() { NOT_BUILT(); }

void WallAnim::HideSelectedState() { NOT_BUILT(); }

void WallAnim::SetAttackedState() { NOT_BUILT(); }
