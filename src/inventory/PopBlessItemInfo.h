/*
 * Declares the pop-up as a Component and nests its sell event, a ZVSnsEvent, inside it.
 */
#pragma once

#include "engine/object/Component.h"
#include "net/ZVSnsEvent.h"

class PopBlessItemInfo : public Component {
 public:
  struct SellBagBlessEvent : ZVSnsEvent {
    DESCRIBED(SellBagBlessEvent)
  };
  DESCRIBED(PopBlessItemInfo)
};
