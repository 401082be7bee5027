#include "pets/PetChallengeData.h"

namespace QelPet {

DESCRIBE(PetAwardItem) {}

DESCRIBE(PetBuyEnergyEvent, ZVSnsEvent) {}

DESCRIBE(PetChallengeData) {}

DESCRIBE(PetBuyEnergyEvent_BuyEnergyServerData, PetChallengeData) {}

DESCRIBE(PetBuyRaidDungeonEvent, ZVSnsEvent) {}

DESCRIBE(PetBuyRaidDungeonEvent_BuyRainServerData, PetChallengeData) {}

DESCRIBE(PetBuyRaidNumEvent, ZVSnsEvent) {}

DESCRIBE(PetRaidDungeonEvent, ZVSnsEvent) {}

DESCRIBE(PetSetChallengeLevelDataEvent, ZVSnsEvent) {}

DESCRIBE(PetSetRaidDataEvent, ZVSnsEvent) {}

}  // namespace QelPet
