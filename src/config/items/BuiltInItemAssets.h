// Coins that the program brings along instead of the item table.
#pragma once

#include "config/core/Rows.h"
#include "engine/store/DataAsset.h"

namespace Conf {

struct BuiltInCoinConf;

struct BuiltInItemAssets : DataAsset {
  Rows<BuiltInCoinConf> cnf_builtin_coins;

  static Ref<BuiltInItemAssets> Instance();
  std::shared_ptr<BuiltInCoinConf> GetConf(const std::string& item_code) const;
  DESCRIBED(BuiltInItemAssets)
};

}  // namespace Conf
