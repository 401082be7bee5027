#include "alliance/EWarIntro.h"

namespace EWar {

DESCRIBE(EWarIntro, Component) {}

}  // namespace EWar
