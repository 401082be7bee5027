#include "heroes/crafting/BOOpenSmithTemple.h"

namespace QuvUI {

DESCRIBE(BOOpenSmithTemple, BuildingOperate) {}

}  // namespace QuvUI
