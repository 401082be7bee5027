#include "boot/Blo.h"

namespace Blo {

DESCRIBE(Blo) {}

std::string Blo::Get(Bundle* /*bundle*/) { NOT_BUILT(); }

}  // namespace Blo
