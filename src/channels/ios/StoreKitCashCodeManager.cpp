/*
 * Describes the manager's list of currency codes as its one field.
 */
#include "channels/ios/StoreKitCashCodeManager.h"

namespace ZVTools {

DESCRIBE(StoreKitCashCodeManager) { FIELDS(mWhiteList); }

}  // namespace ZVTools
