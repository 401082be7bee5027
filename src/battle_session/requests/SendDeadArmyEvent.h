// The attacker's dead of the current battle, for the tombstones on the defender's base.
#pragma once

#include "core/json/JsonValue.h"

namespace Pvp {

struct SendDeadArmyEvent {
  static void AddDeadArmyData(int step, int uid, int cell);
  static void Clear();
  static std::shared_ptr<JsonMap> NewDeadArmyLog();  // none while nobody has ever died
  DESCRIBED(SendDeadArmyEvent)
};

}  // namespace Pvp
