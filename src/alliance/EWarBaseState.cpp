#include "alliance/EWarBaseState.h"

namespace EWar {

DESCRIBE(EWarBaseState, Component) {}

DESCRIBE_ENUM(EWarBaseState::EWarSK) { MEMBERS(); }

}  // namespace EWar
