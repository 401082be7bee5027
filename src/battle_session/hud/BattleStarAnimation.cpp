#include "battle_session/hud/BattleStarAnimation.h"

DESCRIBE(BattleStarAnimation, Component) {}
