#include "pets/SendStartPetPvpEvent.h"

namespace QelPet {

DESCRIBE(SendBuyPvpEnergyEvent, ZVSnsEvent) {}

DESCRIBE(SendBuyPvpEnergyEvent_ServerData, QuvData::BaseServerData) {}

DESCRIBE(SendClearPvpCdEvent, ZVSnsEvent) {}

DESCRIBE(SendClearPvpCdEvent_ServerData, QuvData::BaseServerData) {}

DESCRIBE(SendGetPetPvpStatusEvent, ZVSnsEvent) {}

DESCRIBE(SendPetPvpEnterEvent, ZVSnsEvent) {}

DESCRIBE(SendSaveAttackListEvent, ZVSnsEvent) {}

DESCRIBE(SendSaveAttackListEvent::ServerData) {}

DESCRIBE(SendSaveDefenseListEvent, ZVSnsEvent) {}

DESCRIBE(SendSearchOpposEvent, ZVSnsEvent) {}

DESCRIBE(SendSearchOpposEvent::ServerData) {}

DESCRIBE(SendStartPetPvpEvent, ZVSnsEvent) {}

DESCRIBE(SendStartPetPvpEvent::ServerData, QuvData::BaseServerData) {}

}  // namespace QelPet
