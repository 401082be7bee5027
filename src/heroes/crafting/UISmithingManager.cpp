#include "heroes/crafting/UISmithingManager.h"

namespace QuvUI {

DESCRIBE(UISmithingManager, Component, QuvData::ISmithAdapter) {}

}  // namespace QuvUI
