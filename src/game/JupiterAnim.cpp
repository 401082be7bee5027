/*
 * Describes JupiterAnim with TowerAnim as its parent and no parts of its own.
 */
#include "game/JupiterAnim.h"

DESCRIBE(JupiterAnim, TowerAnim) {}

void JupiterAnim::SetIdle() { NOT_BUILT(); }
