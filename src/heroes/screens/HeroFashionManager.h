#pragma once

#include "net/ZVSnsEvent.h"

namespace QuvData {

struct GetFashionDataEvent : ZVSnsEvent {
  DESCRIBED(GetFashionDataEvent)
};

struct HeroFashionManager {
  struct FashionData {
    DESCRIBED(FashionData)
  };
  DESCRIBED(HeroFashionManager)
};

}  // namespace QuvData
