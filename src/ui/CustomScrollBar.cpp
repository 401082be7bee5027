/*
 * Describes CustomScrollBar with OnPress as its single handler.
 */
#include "ui/CustomScrollBar.h"

namespace QuvUI {

DESCRIBE(CustomScrollBar, Slider) { HANDLERS(OnPress); }

void CustomScrollBar::OnPress(bool /*down*/) { NOT_BUILT(); }

}  // namespace QuvUI
