#include "core/DataAsyncHelper.h"

namespace ZVTools {

DESCRIBE(DataAsyncAssets, DataAsset) {}

DESCRIBE(DataAsyncConf) {}

DESCRIBE(DataAsyncHelper) {}

}  // namespace ZVTools
