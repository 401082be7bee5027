/*
 * Describes one type of namespace ZVTools, without base or fields.
 */
#include "channels/StoreKitCashCodeManager.h"

namespace ZVTools {

DESCRIBE(StoreKitCashCodeManager) {}

}  // namespace ZVTools
