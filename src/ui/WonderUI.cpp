#include "ui/WonderUI.h"

namespace QuvUI {

DESCRIBE(WonderUI, Component, Gof::IQelObserver) {}

}  // namespace QuvUI
