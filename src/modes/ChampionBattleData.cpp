/*
 * Describes five championship data types, two of them on top of QuvData::BaseServerData.
 */
#include "modes/ChampionBattleData.h"

namespace Championship {

DESCRIBE(ChampionBattleData) {}

DESCRIBE(ChampionBuyData) {}

DESCRIBE(PetChampionResultData, QuvData::BaseServerData) {}

DESCRIBE(PetQualifierBattleData) {}

DESCRIBE(PetQualifierOppoData, QuvData::BaseServerData) {}

}  // namespace Championship
