#include "ui/UIPopupDesc.h"

namespace QuvUI {

DESCRIBE(UIHints) {}

DESCRIBE(UIPopupDesc, Component) {}

}  // namespace QuvUI
