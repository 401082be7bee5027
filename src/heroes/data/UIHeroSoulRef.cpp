#include "heroes/data/UIHeroSoulRef.h"

namespace QuvUI {

DESCRIBE(UIHeroSoulRef, UIItemRef) {}

}  // namespace QuvUI
