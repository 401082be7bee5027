#include "base_ui/RequestArmyCard.h"

namespace QuvUI {

DESCRIBE(RequestArmyCard, Component) {}

}  // namespace QuvUI
