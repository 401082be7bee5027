/*
 * Declares AbstractManager as a Component that reflection can describe.
 */
#pragma once

#include "engine/object/Component.h"

class AbstractManager : public Component {
 public:
  DESCRIBED(AbstractManager)
};
