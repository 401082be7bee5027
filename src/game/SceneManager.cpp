#include "game/SceneManager.h"

DESCRIBE_ENUM(GemEventType) {
  MEMBERS(None, Build, Upgrade, Train, Research, FreeUp, FindOpponent, Repair, RepairAll);
}

DESCRIBE(GemExchangeResDelegate) {}

DESCRIBE(SceneManager, Component) {}
