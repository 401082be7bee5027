/*
 * Passes each press on to the Slider and writes to the error log on release.
 */
#include "unmade/ui/lists/CustomScrollBar.h"

namespace QuvUI {

DESCRIBE(CustomScrollBar, Slider) { HANDLERS(OnPress); }

void CustomScrollBar::OnPress(bool down) {
  Slider::OnPress(down);
  if (!down) Log::error("OnPointerUp");
}

}  // namespace QuvUI
