/*
 * Declares CommomUI with its event nested inside, each with its own DESCRIBED entry.
 */
#pragma once

#include "engine/object/Component.h"
#include "net/ZVSnsEvent.h"

class CommomUI : public Component {
 public:
  struct UseAccItemEvent : ZVSnsEvent {
    DESCRIBED(UseAccItemEvent)
  };
  DESCRIBED(CommomUI)
};
