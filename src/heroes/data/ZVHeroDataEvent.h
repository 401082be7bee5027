#pragma once

#include "net/BaseServerData.h"
#include "net/ZVSnsEvent.h"

namespace QuvData {

struct ServerHeroSoulData : BaseServerData {
  DESCRIBED(ServerHeroSoulData)
};

struct ZVHeroDataEvent : ZVSnsEvent {
  DESCRIBED(ZVHeroDataEvent)
};

struct ZVHeroCompoundEvent : ZVHeroDataEvent {
  DESCRIBED(ZVHeroCompoundEvent)
};

struct ZVHeroUpgradeStarEvent : ZVHeroDataEvent {
  DESCRIBED(ZVHeroUpgradeStarEvent)
};

}  // namespace QuvData
