/*
 * Declares SnsGlobal as a Component, so it can be used wherever one is expected.
 */
#pragma once

#include "engine/object/Component.h"

class SnsGlobal : public Component {
 public:
  DESCRIBED(SnsGlobal)
};
