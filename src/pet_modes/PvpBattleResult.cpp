/*
 * Gives PvpBattleResult and PvpPlayerRank descriptions that list no fields.
 */
#include "pet_modes/PvpBattleResult.h"

namespace QelPet {

DESCRIBE(PvpBattleResult) {}

DESCRIBE(PvpPlayerRank) {}

}  // namespace QelPet
