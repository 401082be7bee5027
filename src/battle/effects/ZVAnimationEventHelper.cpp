#include "battle/effects/ZVAnimationEventHelper.h"

namespace QuvUI {

DESCRIBE(ZVAnimationEventHelper, Component) {}

DESCRIBE(ZVAnimationEventHelper::KeyAnimEventConf) {}

}  // namespace QuvUI
