#include "modes/GetChampionshipDataEvent.h"

namespace Championship {

DESCRIBE(ChampionshipBuyChallengeEvent, ZVSnsEvent) {}

DESCRIBE(ChampionshipBuyPetChallengeEvent, ZVSnsEvent) {}

DESCRIBE(ChampionshipChallengeEvent, ZVSnsEvent) {}

DESCRIBE(ChampionshipGetMapEvent, ZVSnsEvent) {}

DESCRIBE(CrossChampionBuyPetChallengeEvent, ChampionshipBuyPetChallengeEvent) {}

DESCRIBE(GetChampionshipDataEvent, ZVSnsEvent) {}

DESCRIBE(GetChampionshipMapSettingEvent, ZVSnsEvent) {}

DESCRIBE(GetPetQualifierLeaderBoardEvent, ZVSnsEvent) {}

DESCRIBE(GetPetCrossQualifierLeaderBoardEvent, GetPetQualifierLeaderBoardEvent) {}

DESCRIBE(SaveAndApplyChampionshipMapSettingEvent, ZVSnsEvent) {}

DESCRIBE(SaveChampionshipMapSettingEvent, ZVSnsEvent) {}

}  // namespace Championship
