/*
 * Describes three components that don't refer to one another: BackgroundClose has two parts and a
 * press handler, while DestroyOnDisable and ZVAutoHideUisHelper have empty descriptions.
 */
#include "ui/BackgroundClose.h"

DESCRIBE(BackgroundClose, Component) {
  PARTS(CloseTarget, methodName);
  HANDLERS(OnPress);
}

void BackgroundClose::OnPress(bool /*pressed*/) { NOT_BUILT(); }

DESCRIBE(DestroyOnDisable, Component) {}

void DestroyOnDisable::onDisable() { NOT_BUILT(); }

namespace QuvUI {

DESCRIBE(ZVAutoHideUisHelper, Component) {}

}  // namespace QuvUI
