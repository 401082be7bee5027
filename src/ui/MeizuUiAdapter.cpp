/*
 * Describes a component with a per-frame hook and no parts.
 */
#include "ui/MeizuUiAdapter.h"

namespace QuvUI {

DESCRIBE(MeizuUiAdapter, Component) {}

void MeizuUiAdapter::onFrame() { NOT_BUILT(); }

}  // namespace QuvUI
