#include "config/items/EquipmentConfig.h"

DESCRIBE(CoinConfig, ItemConfig) {}

DESCRIBE(CompoundsConfig, ItemConfig) {}

DESCRIBE(ConsumableConfig, ItemConfig) {}

DESCRIBE(DecompositionConfig, ItemConfig) {}

DESCRIBE(EnergyConfig, ItemConfig) {}

DESCRIBE(EquipmentConfig, ItemConfig) {}

DESCRIBE(NoviceShieldConfig, ItemConfig) {}

DESCRIBE(ResExchangeConfig, ItemConfig) {}

DESCRIBE(ResShieldConfig, ItemConfig) {}
