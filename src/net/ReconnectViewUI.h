/*
 * Declares the reconnect view as a component of the engine.
 */
#pragma once

#include "engine/object/Component.h"

class ReconnectViewUI : public Component {
 public:
  DESCRIBED(ReconnectViewUI)
};
