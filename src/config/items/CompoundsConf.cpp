#include "config/items/CompoundsConf.h"

namespace Conf {

DESCRIBE_ENUM(GiftSk) { MEMBERS(None, Legacy, PetRaid, Skin); }

DESCRIBE(CompoundsConf, ItemConfig) {}

DESCRIBE(DecompositionConf, ItemConfig) {}

DESCRIBE(GiftConf, ItemConfig) {}

}  // namespace Conf
