#include "heroes/data/UIHeroSoulHintView.h"

namespace QuvUI {

DESCRIBE(UIHeroSoulHintView, Component) {}

}  // namespace QuvUI
