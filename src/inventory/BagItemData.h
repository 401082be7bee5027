/*
 * Declares BagItemData, whose DESCRIBED line pairs with the DESCRIBE block in the .cpp.
 */
#pragma once

struct BagItemData {
  DESCRIBED(BagItemData)
};
