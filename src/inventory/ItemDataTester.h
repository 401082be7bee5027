/*
 * Declares ItemDataTester as a plain struct, neither a Component nor an event dispatcher.
 */
#pragma once

struct ItemDataTester {
  DESCRIBED(ItemDataTester)
};
