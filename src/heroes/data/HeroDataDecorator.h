#pragma once

#include "core/QelObserverProxy.h"

namespace QuvData {

struct HeroDataDecorator : Gof::IQelObserver {
  DESCRIBED(HeroDataDecorator)
};

struct OctavianDecorator : HeroDataDecorator {
  DESCRIBED(OctavianDecorator)
};

}  // namespace QuvData
