#include "alliance/EWarNextSignUp.h"

namespace EWar {

DESCRIBE(EWarNextSignUp, Component) {}

}  // namespace EWar
