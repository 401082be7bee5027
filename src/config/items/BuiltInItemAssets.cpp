/*
 * Loads the built-in coins as a data asset and finds one by item code, for
 * ItemConfManager::getItemConfig to ask once its own, shop and pet rows have failed.
 */
#include "config/items/BuiltInItemAssets.h"

#include "config/items/ConsumableConf.h"
#include "engine/store/Resources.h"

namespace Conf {

DESCRIBE(BuiltInItemAssets, DataAsset) { FIELDS(cnf_builtin_coins); }

Ref<BuiltInItemAssets> BuiltInItemAssets::Instance() {
  return Resources::load<BuiltInItemAssets>("Datas/BuiltInItemAssets");
}

std::shared_ptr<BuiltInCoinConf> BuiltInItemAssets::GetConf(const std::string& item_code) const {
  return FirstRow(cnf_builtin_coins, &BuiltInCoinConf::item_code, item_code);
}

}  // namespace Conf
