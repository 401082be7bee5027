/*
 * Describes ItemDataTester, a plain struct, with an empty field list.
 */
#include "inventory/ItemDataTester.h"

DESCRIBE(ItemDataTester) {}

void ItemDataTester::saveData() { NOT_BUILT(); }

void ItemDataTester::loadData() { NOT_BUILT(); }

void ItemDataTester::checkProfile() { NOT_BUILT(); }

// Returns a reference to the pointer itself, so a caller can put another BagItemData in its place.
std::shared_ptr<BagItemData>& ItemDataTester::debugBagItemData() { NOT_BUILT(); }
