#include "config/units/HeroPartsConf.h"

namespace Conf {

DESCRIBE(HeroPartsConf, ItemConfig) { FIELDS(requiredPartsNum); }

const Type* HeroPartsConf::ItemType() const { NOT_BUILT(); }

}  // namespace Conf
