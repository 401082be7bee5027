#include "pet_modes/RaidPlayerInfo.h"

namespace QelPet {

DESCRIBE(RaidPlayerInfo) {}

}  // namespace QelPet
