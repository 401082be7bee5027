// Limits as the program brings them along. The game reads them from the gameplay constants
// (Conf::GameplayConfManager::NormalConfig).
#pragma once

#include "engine/store/DataAsset.h"

struct NormalConfigData : DataAsset {
  static constexpr const char* RES_NAME = "NormalConfigData";

  int unionMaxLevel = 0;
  int ChatTownLvLimit = 5;
  int VipShipLimitVipLv = 11;

  static Ref<NormalConfigData> Instance();
  DESCRIBED(NormalConfigData)
};
