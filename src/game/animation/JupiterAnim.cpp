/*
 * Hides the idle sprites again after the base's SetIdle while the flag is set.
 */
#include "game/animation/JupiterAnim.h"

DESCRIBE(JupiterAnim, TowerAnim) {}

void JupiterAnim::SetIdle() {
  TowerAnim::SetIdle();
  if (hide) Show(IdleAnimList, false);
}
