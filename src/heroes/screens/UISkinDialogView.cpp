#include "heroes/screens/UISkinDialogView.h"

namespace QuvUI {

DESCRIBE(UISkinDialogView, Component) {}

}  // namespace QuvUI
