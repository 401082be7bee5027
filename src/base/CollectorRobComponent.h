/*
 * Declares CollectorRobComponent as an engine Component and marks it as a described type.
 */
#pragma once

#include "engine/object/Component.h"

class CollectorRobComponent : public Component {
 public:
  DESCRIBED(CollectorRobComponent)
};
