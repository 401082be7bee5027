#include "heroes/bag/UIItemDesc.h"

namespace QuvUI {

DESCRIBE(UIItemDesc, Component) {}

}  // namespace QuvUI
