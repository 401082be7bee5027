#include "config/items/BuiltInItemAssets.h"

namespace Conf {

DESCRIBE(BuiltInItemAssets, DataAsset) { FIELDS(cnf_builtin_coins); }

Ref<BuiltInItemAssets> BuiltInItemAssets::Instance() { NOT_BUILT(); }

std::shared_ptr<BuiltInCoinConf> BuiltInItemAssets::GetConf(
    const std::string& /*item_code*/) const {
  NOT_BUILT();
}

}  // namespace Conf
