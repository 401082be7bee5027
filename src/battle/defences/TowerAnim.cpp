#include "battle/defences/TowerAnim.h"

DESCRIBE(TowerAnim, ObjectAnim) { PARTS(AttackEffect, AttackCoolDownTime); }

void TowerAnim::SetIdle() { NOT_BUILT(); }

void TowerAnim::SetDestory() { NOT_BUILT(); }

void TowerAnim::SetInUpdate() { NOT_BUILT(); }

void TowerAnim::onStep() { NOT_BUILT(); }

void TowerAnim::SetAttack() { NOT_BUILT(); }

void TowerAnim::NextAttck() { NOT_BUILT(); }

void TowerAnim::PlayAttackEffects() { NOT_BUILT(); }

void TowerAnim::OnAttackFrame() { NOT_BUILT(); }
