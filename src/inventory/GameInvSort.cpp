#include "inventory/GameInvSort.h"

DESCRIBE(GameInvSort) {}

GameInvSort* GameInvSort::Instance() { NOT_BUILT(); }

void GameInvSort::sortBagRefs(std::vector<Ref<UIItemRef>>& /*bagIts*/) { NOT_BUILT(); }
