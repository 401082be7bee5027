#include "boot/Blo.h"

namespace Blo {

DESCRIBE(Blo) {}

}  // namespace Blo
