#include "pets/SendPetChampionStartEvent.h"

namespace QelPet {

DESCRIBE(SendPetChampionCmdcallsEvent, ZVSnsEvent) {}

DESCRIBE(SendPetChampionEnterEvent, ZVSnsEvent) {}

DESCRIBE(SendPetChampionResultEvent, ZVSnsEvent) {}

DESCRIBE(SendPetChampionStartEvent, ZVSnsEvent) {}

DESCRIBE(SendPetCrossChampionCmdcallsEvent, SendPetChampionCmdcallsEvent) {}

DESCRIBE(SendPetCrossChampionEnterEvent, SendPetChampionEnterEvent) {}

DESCRIBE(SendPetCrossChampionResultEvent, SendPetChampionResultEvent) {}

DESCRIBE(SendPetCrossChampionStartEvent, SendPetChampionStartEvent) {}

DESCRIBE(SendQualifierPrepareEvent, ZVSnsEvent) {}

}  // namespace QelPet
