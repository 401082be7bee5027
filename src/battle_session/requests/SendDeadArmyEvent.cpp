#include "battle_session/requests/SendDeadArmyEvent.h"

namespace Pvp {

DESCRIBE(SendDeadArmyEvent) {}

void SendDeadArmyEvent::AddDeadArmyData(int /*step*/, int /*uid*/, int /*cell*/) { NOT_BUILT(); }

void SendDeadArmyEvent::Clear() { NOT_BUILT(); }

std::shared_ptr<JsonMap> SendDeadArmyEvent::NewDeadArmyLog() { NOT_BUILT(); }

}  // namespace Pvp
