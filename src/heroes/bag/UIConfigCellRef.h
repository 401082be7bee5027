/*
 * Declares the component; its parts, field and handlers are listed in DESCRIBE.
 */
#pragma once

#include "engine/object/Component.h"

class UIConfigCellRef : public Component {
 public:
  DESCRIBED(UIConfigCellRef)
};
