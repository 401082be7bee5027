#include "pets/UpgradeItemConf.h"

namespace QelPet {

DESCRIBE(PetCompoundConf) {}

DESCRIBE(PetLevelConf) {}

DESCRIBE(PetLevelUpgradeConf) {}

DESCRIBE(PetMagicConf) {}

DESCRIBE(UpgradeItemConf) {}

DESCRIBE(PetMagicUpgradeConf, UpgradeItemConf) {}

DESCRIBE(PetMoshenCompoundConf, PetCompoundConf) {}

DESCRIBE(PetMoshenLevelConf) {}

DESCRIBE(PetMoshenLevelUpgradeConf, UpgradeItemConf) {}

DESCRIBE(PetMoshenStarConf) {}

DESCRIBE(PetMoshenStarUpgradeConf, UpgradeItemConf) {}

DESCRIBE(PetStarConf) {}

DESCRIBE(PetStarUpgradeConf, UpgradeItemConf) {}

}  // namespace QelPet
