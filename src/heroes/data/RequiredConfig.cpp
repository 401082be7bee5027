#include "heroes/data/RequiredConfig.h"

DESCRIBE(RequiredConfig) { FIELDS(name, item_code, level, number); }

const RequiredConfig::ItemList& RequiredConfig::SetBagItems(const std::string& /*guid*/,
                                                            bool /*includeUpgrade*/) {
  NOT_BUILT();
}

DESCRIBE(Resouce_BreakdownConfig) { FIELDS(resouce_type, number); }

DESCRIBE(EquipmentPredefinedData) {
  FIELDS(name, requiredGold, requiredIron, rate, requirements, benefits);
}
