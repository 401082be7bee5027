#include "heroes/crafting/BOOpenSmithTemple.h"

namespace QuvUI {

DESCRIBE(BOOpenSmithTemple, BuildingOperate) {}

void BOOpenSmithTemple::OnClick() { NOT_BUILT(); }

}  // namespace QuvUI
