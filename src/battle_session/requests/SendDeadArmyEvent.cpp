#include "battle_session/requests/SendDeadArmyEvent.h"

namespace Pvp {

DESCRIBE(SendDeadArmyEvent) {}

}  // namespace Pvp
