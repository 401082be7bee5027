#include "heroes/data/UIHeroSoulGifts.h"

namespace QuvUI {

DESCRIBE(UIHeroSoulGifts, Component) {}

}  // namespace QuvUI
