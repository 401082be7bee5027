/*
 * Describes the score board types, with PetQualifierScoreBoardData as a kind of
 * ChampionshipScoreBoardData.
 */
#include "modes/ChampionshipScoreBoardData.h"

namespace Championship {

DESCRIBE(ChampionshipScoreBoardData) {}

DESCRIBE(CustomIconInfo) {}

DESCRIBE(IconInfo) {}

DESCRIBE(PetQualifierPlayerScore) {}

DESCRIBE(PetQualifierScoreBoardData, ChampionshipScoreBoardData) {}

}  // namespace Championship
