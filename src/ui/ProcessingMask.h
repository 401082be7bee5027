/*
 * Declares ProcessingMask as a component, so it lives on a node.
 */
#pragma once

#include "engine/object/Component.h"

class ProcessingMask : public Component {
 public:
  DESCRIBED(ProcessingMask)
};
