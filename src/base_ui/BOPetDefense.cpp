#include "base_ui/BOPetDefense.h"

DESCRIBE(BOFillProductive, BuildingOperate) {}

namespace QuvUI {

DESCRIBE(BOPetDefense, BuildingOperate) {}

}  // namespace QuvUI
