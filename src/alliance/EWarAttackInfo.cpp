#include "alliance/EWarAttackInfo.h"

namespace EWar {

DESCRIBE(EWarAttackInfo, Component) {}

DESCRIBE_ENUM(EWarAttackInfo::AtkInfoSK) { MEMBERS(); }

}  // namespace EWar
