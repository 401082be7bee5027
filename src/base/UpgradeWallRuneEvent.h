/*
 * Declares the two events on top of ZVSnsEvent; the upgrade event carries its reply type,
 * ServerData, inside it.
 */
#pragma once

#include "net/ZVSnsEvent.h"

namespace QuvData {

struct GetWallRuneShopDataEvent : ZVSnsEvent {
  DESCRIBED(GetWallRuneShopDataEvent)
};

struct UpgradeWallRuneEvent : ZVSnsEvent {
  struct ServerData {
    DESCRIBED(ServerData)
  };
  DESCRIBED(UpgradeWallRuneEvent)
};

}  // namespace QuvData
