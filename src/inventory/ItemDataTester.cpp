#include "inventory/ItemDataTester.h"

DESCRIBE(ItemDataTester) {}
