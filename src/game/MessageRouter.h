/*
 * Makes MessageRouter a component, so it lives on a node of the scene.
 */
#pragma once

#include "engine/object/Component.h"

class MessageRouter : public Component {
 public:
  DESCRIBED(MessageRouter)
};
