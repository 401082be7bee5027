#include "pet_modes/UIPetResult.h"

namespace QelPet {

DESCRIBE(UIPetResult, Component) {}

DESCRIBE_ENUM(UIPetResult::NextPhase) { MEMBERS(); }

DESCRIBE_ENUM(UIPetResult::ResultSk) { MEMBERS(Victory, Award, Defeat); }

}  // namespace QelPet
