#include "heroes/screens/UICosplayView.h"

namespace QuvUI {

DESCRIBE(UICosplayView, Component) {}

}  // namespace QuvUI
