/*
 * Describes GameInvSort with an empty field list, as it declares no data.
 */
#include "inventory/GameInvSort.h"

DESCRIBE(GameInvSort) {}

GameInvSort* GameInvSort::Instance() { NOT_BUILT(); }

void GameInvSort::sortBagRefs(const std::vector<std::shared_ptr<Inv::Item>>& /*bagIts*/) {
  NOT_BUILT();
}
