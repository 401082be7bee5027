/*
 * Declares BlessingItemData with its DESCRIBED line as sole content.
 */
#pragma once

struct BlessingItemData {
  DESCRIBED(BlessingItemData)
};
