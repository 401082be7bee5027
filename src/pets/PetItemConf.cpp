/*
 * Registers six configuration types with empty descriptions and one enum with its names.
 */
#include "pets/PetItemConf.h"

namespace QelPet {

DESCRIBE(CsvPetItem) {}

DESCRIBE(CsvPetSoul) {}

DESCRIBE(PetCoinConf, ItemConfig) {}

DESCRIBE(PetItemConf, ItemConfig) {}

DESCRIBE(PetItemUpgradeConf) {}

DESCRIBE(PetSoulConf, ItemConfig) {}

// The order matches the header values, from None at 0 to Holy at 4.
DESCRIBE_ENUM(PetSoulConf::SoulSk) { MEMBERS(None, Chip, Essence, Manna, Holy); }

}  // namespace QelPet
