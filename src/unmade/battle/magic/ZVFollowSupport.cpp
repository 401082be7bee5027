/*
 * Registers a skill whose loading and triggering do nothing themselves.
 */
#include "unmade/battle/magic/ZVFollowSupport.h"

namespace QuvUI {

DESCRIBE(ZVFollowSupport, QELSkill) {}

}  // namespace QuvUI
