#include "battle/defences/BallistaAnim.h"

DESCRIBE(BallistaAnim, TowerAnim) { PARTS(attackAnimControl); }

void BallistaAnim::onStart() { NOT_BUILT(); }

void BallistaAnim::SetLevel(int /*level*/) { NOT_BUILT(); }

void BallistaAnim::SetIdle() { NOT_BUILT(); }

void BallistaAnim::SetDestory() { NOT_BUILT(); }

void BallistaAnim::SetInUpdate() { NOT_BUILT(); }

void BallistaAnim::SetAttack() { NOT_BUILT(); }

void BallistaAnim::SetDirect(Vec3 /*direction*/) { NOT_BUILT(); }
