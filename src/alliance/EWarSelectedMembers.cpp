#include "alliance/EWarSelectedMembers.h"

namespace EWar {

DESCRIBE(EWarMemberCard, Component) {}

DESCRIBE(EWarSelectedMembers, Component) {}

}  // namespace EWar
