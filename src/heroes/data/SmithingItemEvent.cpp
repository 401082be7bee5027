#include "heroes/data/SmithingItemEvent.h"

namespace QuvData {

DESCRIBE(GetSmithingItemListEvent, ZVSnsEvent) {}

DESCRIBE(SmithingItemEvent, ZVSnsEvent) {}

DESCRIBE(SmithingItemEvent::SmithServerData, Sns::BaseServerData) {}

DESCRIBE(UpgradeSmithingItemEvent, ZVSnsEvent) {}

DESCRIBE(UpgradeSmithingItemEvent::SmithServerData, Sns::BaseServerData) {}

}  // namespace QuvData
