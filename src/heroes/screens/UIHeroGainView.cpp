#include "heroes/screens/UIHeroGainView.h"

namespace QuvUI {

DESCRIBE(UIHeroGainView, Component) {}

}  // namespace QuvUI
