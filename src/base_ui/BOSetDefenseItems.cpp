#include "base_ui/BOSetDefenseItems.h"

namespace QuvUI {

DESCRIBE(BOSetDefenseItems, BuildingOperate) {}

}  // namespace QuvUI
