#include "core/LocalStorageUtility.h"

namespace ZVTools {

DESCRIBE(LocalStorageUtility) {}

DESCRIBE_ENUM(LocalStorageUtility::KCEnum) { MEMBERS(); }

}  // namespace ZVTools
