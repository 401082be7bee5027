/*
 * Declares the pet PvP events, all direct children of ZVSnsEvent, with the records that belong to
 * them. Records appear in two layouts: at namespace level behind a ServerData alias, or nested in
 * the event.
 */
#pragma once

#include "net/BaseServerData.h"
#include "net/ZVSnsEvent.h"

namespace QelPet {

// Needed by the using aliases in the two events below, which come before the full record
// definitions.
struct SendBuyPvpEnergyEvent_ServerData;
struct SendClearPvpCdEvent_ServerData;

struct SendBuyPvpEnergyEvent : ZVSnsEvent {
  using ServerData = SendBuyPvpEnergyEvent_ServerData;
  DESCRIBED(SendBuyPvpEnergyEvent)
};

// Defined after its event, so code that reads its members must come below this point; until then
// only pointers, references and aliases to it work.
struct SendBuyPvpEnergyEvent_ServerData : QuvData::BaseServerData {
  DESCRIBED(SendBuyPvpEnergyEvent_ServerData)
};

struct SendClearPvpCdEvent : ZVSnsEvent {
  using ServerData = SendClearPvpCdEvent_ServerData;
  DESCRIBED(SendClearPvpCdEvent)
};

struct SendClearPvpCdEvent_ServerData : QuvData::BaseServerData {
  DESCRIBED(SendClearPvpCdEvent_ServerData)
};

struct SendGetPetPvpStatusEvent : ZVSnsEvent {
  DESCRIBED(SendGetPetPvpStatusEvent)
};

struct SendPetPvpEnterEvent : ZVSnsEvent {
  DESCRIBED(SendPetPvpEnterEvent)
};

struct SendSaveAttackListEvent : ZVSnsEvent {
  // Nested and without a base, so it does not convert to QuvData::BaseServerData, unlike the
  // ServerData inside SendStartPetPvpEvent.
  struct ServerData {
    DESCRIBED(ServerData)
  };
  DESCRIBED(SendSaveAttackListEvent)
};

struct SendSaveDefenseListEvent : ZVSnsEvent {
  DESCRIBED(SendSaveDefenseListEvent)
};

struct SendSearchOpposEvent : ZVSnsEvent {
  struct ServerData {
    DESCRIBED(ServerData)
  };
  DESCRIBED(SendSearchOpposEvent)
};

struct SendStartPetPvpEvent : ZVSnsEvent {
  struct ServerData : QuvData::BaseServerData {
    DESCRIBED(ServerData)
  };
  DESCRIBED(SendStartPetPvpEvent)
};

}  // namespace QelPet
