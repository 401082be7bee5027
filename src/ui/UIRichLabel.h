/*
 * Declares UIRichLabel as a Component that carries its own description.
 */
#pragma once

#include "engine/object/Component.h"

class UIRichLabel : public Component {
 public:
  DESCRIBED(UIRichLabel)
};
