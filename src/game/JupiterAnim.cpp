#include "game/JupiterAnim.h"

DESCRIBE(JupiterAnim, TowerAnim) {}
