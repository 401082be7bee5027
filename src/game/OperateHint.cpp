#include "game/OperateHint.h"

DESCRIBE(OperateHint, QELObjectUI) {}

namespace QuvUI {

DESCRIBE(TextEffectHint, QELObjectUI) {}

}  // namespace QuvUI
