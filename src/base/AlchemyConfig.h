/*
 * Declares AlchemyConfig as a kind of ItemConfig and marks it as a described type.
 */
#pragma once

#include "inventory/ItemConfig.h"

struct AlchemyConfig : ItemConfig {
  DESCRIBED(AlchemyConfig)
};
