// Codes of the currencies in which purchases on iOS are accepted.
#pragma once

#include "core/patterns/Singleton.h"

namespace ZVTools {

class StoreKitCashCodeManager : public Gof::Singleton<StoreKitCashCodeManager> {
 public:
  std::vector<std::string> mWhiteList{"cny", "usd", "twd"};
  DESCRIBED(StoreKitCashCodeManager)
};

}  // namespace ZVTools
