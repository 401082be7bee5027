/*
 * Declares one plain described type in namespace ZVTools.
 */
#pragma once

namespace ZVTools {

struct StoreKitCashCodeManager {
  DESCRIBED(StoreKitCashCodeManager)
};

}  // namespace ZVTools
