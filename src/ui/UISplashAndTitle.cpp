#include "ui/UISplashAndTitle.h"

namespace QuvUI {

DESCRIBE(UISplashAndTitle, Component) {}

}  // namespace QuvUI
