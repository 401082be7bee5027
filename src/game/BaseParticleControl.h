/*
 * Declares two independent Components, BaseParticleControl and BaseParticleScript; neither derives
 * from the other.
 */
#pragma once

#include "engine/object/Component.h"

class BaseParticleControl : public Component {
 public:
  DESCRIBED(BaseParticleControl)
};

class BaseParticleScript : public Component {
 public:
  DESCRIBED(BaseParticleScript)
};
