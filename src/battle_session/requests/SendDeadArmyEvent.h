#pragma once

namespace Pvp {

struct SendDeadArmyEvent {
  DESCRIBED(SendDeadArmyEvent)
};

}  // namespace Pvp
