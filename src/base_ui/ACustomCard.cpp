#include "base_ui/ACustomCard.h"

namespace QuvUI {

DESCRIBE(ACustomCard, Component) {}

DESCRIBE(ITouchListener) {}

}  // namespace QuvUI
