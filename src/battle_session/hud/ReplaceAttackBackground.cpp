#include "battle_session/hud/ReplaceAttackBackground.h"

DESCRIBE(ReplaceAttackBackground, Component) {}
