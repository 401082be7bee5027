/*
 * Declares RefUIRoot and gives the class its description.
 */
#pragma once

#include "engine/object/Component.h"

class RefUIRoot : public Component {
 public:
  DESCRIBED(RefUIRoot)
};
