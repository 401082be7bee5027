#include "heroes/data/UIHeroSoulDialogBox.h"

namespace QuvUI {

DESCRIBE(UIHeroSoulDialogBox, Component) {}

}  // namespace QuvUI
