#include "config/items/BuiltInItemAssets.h"

namespace Conf {

DESCRIBE(BuiltInItemAssets, DataAsset) {}

}  // namespace Conf
