#include "alliance/EWarMemberData.h"

namespace EWarData {

DESCRIBE(EWarArmy, ReinforceArmy) {}

DESCRIBE(EWarMemberData, Gof::ASubject) {}

DESCRIBE(EWarReward) {}

}  // namespace EWarData
