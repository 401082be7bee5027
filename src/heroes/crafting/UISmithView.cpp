#include "heroes/crafting/UISmithView.h"

namespace QuvUI {

DESCRIBE_ENUM(UISmithView_eTabSk) { MEMBERS(); }

DESCRIBE(UISmithView, Component) {}

}  // namespace QuvUI
