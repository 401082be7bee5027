#pragma once

#include "net/BaseServerData.h"
#include "net/ZVSnsEvent.h"

namespace QuvData {

struct GetSmithingItemListEvent : ZVSnsEvent {
  DESCRIBED(GetSmithingItemListEvent)
};

struct SmithingItemEvent : ZVSnsEvent {
  struct SmithServerData : Sns::BaseServerData {
    DESCRIBED(SmithServerData)
  };
  DESCRIBED(SmithingItemEvent)
};

struct UpgradeSmithingItemEvent : ZVSnsEvent {
  struct SmithServerData : Sns::BaseServerData {
    DESCRIBED(SmithServerData)
  };
  DESCRIBED(UpgradeSmithingItemEvent)
};

}  // namespace QuvData
