#include "heroes/data/SmithingItemEvent.h"

namespace QuvData {

DESCRIBE(SmithingItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SmithingItemEvent::SetCustomData(const std::string& /*target_guid*/,
                                      int /*target_smithing_level*/,
                                      const std::vector<std::string>& /*item_guids*/) {
  NOT_BUILT();
}

std::shared_ptr<SmithingItemEvent::SmithServerData> SmithingItemEvent::Data() { NOT_BUILT(); }

DESCRIBE(SmithingItemEvent::SmithServerData, Sns::BaseServerData) {
  FIELDS(res, use_items, smithing_item_list);
}

DESCRIBE(UpgradeSmithingItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void UpgradeSmithingItemEvent::SetCustomData(const std::string& /*target_guid*/,
                                             int /*target_smithing_level*/) {
  NOT_BUILT();
}

std::shared_ptr<UpgradeSmithingItemEvent::SmithServerData> UpgradeSmithingItemEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(UpgradeSmithingItemEvent::SmithServerData, Sns::BaseServerData) {
  FIELDS(smithing_item_list);
}

DESCRIBE(GetSmithingItemListEvent, ZVSnsEvent) { CONSTANTS(api_name); }

}  // namespace QuvData
