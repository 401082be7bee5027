#include "inventory/Equipment.h"

namespace Inv {

DESCRIBE(Equipment, Item) {}

DESCRIBE(Artifact, Equipment) {}

DESCRIBE(SkinData, Equipment) {}

}  // namespace Inv
