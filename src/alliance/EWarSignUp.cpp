#include "alliance/EWarSignUp.h"

namespace EWar {

DESCRIBE(EWarSignUp, EWarBaseState) {}

}  // namespace EWar
