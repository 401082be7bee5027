#include "battle/units/IHeroState.h"

namespace Gof {

DESCRIBE(IHeroState) {}

}  // namespace Gof

namespace ZVTools {

DESCRIBE(BattleHeroState, Gof::IHeroState) {}

DESCRIBE(IdleHeroState, Gof::IHeroState) {}

DESCRIBE_ENUM(IdleHeroState::IdleSk) { MEMBERS(); }

}  // namespace ZVTools
