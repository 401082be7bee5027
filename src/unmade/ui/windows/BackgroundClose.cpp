/*
 * Sends a chosen message to a target on the press, not the release, and destroys a node once it is
 * disabled.
 */
#include "unmade/ui/windows/BackgroundClose.h"

#include "engine/object/Node.h"

DESCRIBE(BackgroundClose, Component) {
  PARTS(CloseTarget, methodName);
  HANDLERS(OnPress);
}

void BackgroundClose::OnPress(bool pressed) {
  if (pressed && CloseTarget) CloseTarget->send(methodName, {}, true);
}

void DestroyOnDisable::onDisable() { node().destroy(); }

DESCRIBE(DestroyOnDisable, Component) {}

namespace QuvUI {

DESCRIBE(ZVAutoHideUisHelper, Component) {}

}  // namespace QuvUI
