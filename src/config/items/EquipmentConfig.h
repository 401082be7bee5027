#pragma once

#include "inventory/ItemConfig.h"

struct CoinConfig : ItemConfig {
  DESCRIBED(CoinConfig)
};

struct CompoundsConfig : ItemConfig {
  DESCRIBED(CompoundsConfig)
};

struct ConsumableConfig : ItemConfig {
  DESCRIBED(ConsumableConfig)
};

struct DecompositionConfig : ItemConfig {
  DESCRIBED(DecompositionConfig)
};

struct EnergyConfig : ItemConfig {
  DESCRIBED(EnergyConfig)
};

struct EquipmentConfig : ItemConfig {
  DESCRIBED(EquipmentConfig)
};

struct NoviceShieldConfig : ItemConfig {
  DESCRIBED(NoviceShieldConfig)
};

struct ResExchangeConfig : ItemConfig {
  DESCRIBED(ResExchangeConfig)
};

struct ResShieldConfig : ItemConfig {
  DESCRIBED(ResShieldConfig)
};
