/*
 * Declares three events and their data records. The ladder event nests its records, while the
 * other two keep theirs at namespace level and reach them through a ServerData alias.
 */
#pragma once

#include "alliance/LadderData.h"
#include "net/BaseServerData.h"
#include "net/ZVSnsEvent.h"

namespace QelPet {

// The aliases below name these records before their definitions, which an incomplete type allows.
// Without the forward declarations the using lines would not compile.
struct SendPetPvpResultEvent_ServerData;
struct SendQueryResultEvent_ServerData;

struct SendGetPetLadderEvent : ZVSnsEvent {
  struct PetLadderRankData : LadderRankData {
    DESCRIBED(PetLadderRankData)
  };
  struct ServerData {
    DESCRIBED(ServerData)
  };
  DESCRIBED(SendGetPetLadderEvent)
};

struct SendPetPvpResultEvent : ZVSnsEvent {
  using ServerData = SendPetPvpResultEvent_ServerData;
  DESCRIBED(SendPetPvpResultEvent)
};

// This is the same type as SendPetPvpResultEvent::ServerData, the name used in the .cpp.
struct SendPetPvpResultEvent_ServerData {
  DESCRIBED(SendPetPvpResultEvent_ServerData)
};

struct SendQueryResultEvent : ZVSnsEvent {
  using ServerData = SendQueryResultEvent_ServerData;
  DESCRIBED(SendQueryResultEvent)
};

struct SendQueryResultEvent_ServerData : QuvData::BaseServerData {
  DESCRIBED(SendQueryResultEvent_ServerData)
};

}  // namespace QelPet
