#pragma once

struct EquipmentPredefinedData {
  DESCRIBED(EquipmentPredefinedData)
};

struct RequiredConfig {
  DESCRIBED(RequiredConfig)
};

struct Resouce_BreakdownConfig {
  DESCRIBED(Resouce_BreakdownConfig)
};
