/*
 * Declares BuildUI on two bases, Component and IEventMessage, the same two that its DESCRIBE
 * names.
 */
#pragma once

#include "core/ZVEventManager.h"
#include "engine/object/Component.h"

class BuildUI : public Component, public ZVTools::IEventMessage {
 public:
  DESCRIBED(BuildUI)
};
