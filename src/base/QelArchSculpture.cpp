#include "base/QelArchSculpture.h"

namespace MimicWar {

DESCRIBE(QelArchSculpture, QELBuilding) {}

}  // namespace MimicWar
