/*
 * Describes SpringAnim as a TowerAnim with one part, and names the SpringSk values.
 */
#include "game/SpringAnim.h"

DESCRIBE(SpringAnim, TowerAnim) { PARTS(AttackDelayTime); }

void SpringAnim::onStep() { NOT_BUILT(); }

void SpringAnim::SetAttack() { NOT_BUILT(); }

DESCRIBE_ENUM(SpringAnim::SpringSk) { MEMBERS(None, Waiting, Normal); }
