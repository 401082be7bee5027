#include "pets/PandoraBuySingleEvent.h"

namespace QelPet {

DESCRIBE(GetPandoraShopDataEvent, ZVSnsEvent) {}

DESCRIBE(GetPandoraShopDataEvent::ServerData) {}

DESCRIBE(GetPandoraStatusEvent, ZVSnsEvent) {}

DESCRIBE(GetPandoraStatusEvent::ServerStatus) {}

DESCRIBE(GetPandoraStatusEvent_ServerData) {}

DESCRIBE(PandoraBuyExtraKeyEvent, ZVSnsEvent) {}

DESCRIBE(PandoraBuySingleEvent, ZVSnsEvent) {}

DESCRIBE(PandoraBuySingleEvent::TenRewards) {}

DESCRIBE(PandoraBuyFreeEvent, PandoraBuySingleEvent) {}

DESCRIBE(PandoraBuyResLotteryEvent, PandoraBuySingleEvent) {}

DESCRIBE(PandoraBuySingleEvent_ServerData, QuvData::BaseServerData) {}

DESCRIBE(PandoraBuyTenEvent, PandoraBuySingleEvent) {}

}  // namespace QelPet
