#include "pet_modes/UIPetRaidRankCard.h"

namespace QelPet {

DESCRIBE(UIPetRaidEmpireMemberCard, ZVTools::ScrollItem) {}

DESCRIBE(UIPetRaidRankCard, ZVTools::ScrollItem) {}

}  // namespace QelPet
