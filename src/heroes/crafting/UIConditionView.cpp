#include "heroes/crafting/UIConditionView.h"

namespace QuvUI {

DESCRIBE(UIConditionView) {}

}  // namespace QuvUI
