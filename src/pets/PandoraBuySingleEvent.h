/*
 * Declares the Pandora status, shop and purchase events with their data types.
 * PandoraBuySingleEvent must stay above the three purchases that derive from it, since a base
 * class has to be complete.
 */
#pragma once

#include "net/BaseServerData.h"
#include "net/ZVSnsEvent.h"

namespace QelPet {

// Both names are needed early for the ServerData aliases inside the events; their bodies follow
// further down.
struct GetPandoraStatusEvent_ServerData;
struct PandoraBuySingleEvent_ServerData;

struct GetPandoraShopDataEvent : ZVSnsEvent {
  struct ServerData {
    DESCRIBED(ServerData)
  };
  DESCRIBED(GetPandoraShopDataEvent)
};

struct GetPandoraStatusEvent : ZVSnsEvent {
  using ServerData = GetPandoraStatusEvent_ServerData;
  struct ServerStatus {
    DESCRIBED(ServerStatus)
  };
  DESCRIBED(GetPandoraStatusEvent)
};

struct GetPandoraStatusEvent_ServerData {
  DESCRIBED(GetPandoraStatusEvent_ServerData)
};

struct PandoraBuyExtraKeyEvent : ZVSnsEvent {
  DESCRIBED(PandoraBuyExtraKeyEvent)
};

struct PandoraBuySingleEvent : ZVSnsEvent {
  using ServerData = PandoraBuySingleEvent_ServerData;
  struct TenRewards {
    DESCRIBED(TenRewards)
  };
  DESCRIBED(PandoraBuySingleEvent)
};

struct PandoraBuyFreeEvent : PandoraBuySingleEvent {
  DESCRIBED(PandoraBuyFreeEvent)
};

struct PandoraBuyResLotteryEvent : PandoraBuySingleEvent {
  DESCRIBED(PandoraBuyResLotteryEvent)
};

// Its body must come after BaseServerData's, which the include supplies.
struct PandoraBuySingleEvent_ServerData : QuvData::BaseServerData {
  DESCRIBED(PandoraBuySingleEvent_ServerData)
};

struct PandoraBuyTenEvent : PandoraBuySingleEvent {
  DESCRIBED(PandoraBuyTenEvent)
};

}  // namespace QelPet
