/*
 * Declares the four defense item events on top of ZVSnsEvent and their two reply types on top of
 * BaseServerData, so requests and replies stay separate families.
 */
#pragma once

#include "net/BaseServerData.h"
#include "net/ZVSnsEvent.h"

namespace QuvData {

struct ApplyDefenseItemEvent : ZVSnsEvent {
  DESCRIBED(ApplyDefenseItemEvent)
};

struct RemoveDefenseItemEvent : ZVSnsEvent {
  DESCRIBED(RemoveDefenseItemEvent)
};

struct RepairDefenseItemsEvent : ZVSnsEvent {
  DESCRIBED(RepairDefenseItemsEvent)
};

struct SendDefenseProductiveEvent : ZVSnsEvent {
  DESCRIBED(SendDefenseProductiveEvent)
};

struct ServerDefenseItemData : BaseServerData {
  DESCRIBED(ServerDefenseItemData)
};

struct ServerDefenseProductiveData : BaseServerData {
  DESCRIBED(ServerDefenseProductiveData)
};

}  // namespace QuvData
