/*
 * Declares the item component and nests its server event inside it.
 */
#pragma once

#include "engine/object/Component.h"
#include "net/ZVSnsEvent.h"

class BOAccItem : public Component {
 public:
  struct UseAccItemEvent : ZVSnsEvent {
    DESCRIBED(UseAccItemEvent)
  };
  DESCRIBED(BOAccItem)
};
