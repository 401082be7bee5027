#include "base/EquipDefenseItem.h"

namespace QuvData {

DESCRIBE(EquipDefenseItem) {}

}  // namespace QuvData
