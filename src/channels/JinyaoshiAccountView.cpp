#include "channels/JinyaoshiAccountView.h"

namespace QuvSP {

DESCRIBE(JinyaoshiAccountView, Component) {}

DESCRIBE(JinyaoshiAccountView::CustomUserView) {}

DESCRIBE(JinyaoshiAccountView::CustomRegisterView, JinyaoshiAccountView::CustomUserView) {}

}  // namespace QuvSP
