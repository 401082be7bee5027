#include "battle_session/hud/ResultUI.h"

DESCRIBE(ResultUI, QuvUIBase) {}

DESCRIBE(ResultUI::UIChestAwards) {}
