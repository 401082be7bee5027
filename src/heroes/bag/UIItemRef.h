#pragma once

#include "engine/object/Component.h"

struct CalculateUiPosition {
  DESCRIBED(CalculateUiPosition)
};

struct IFindItemRoot {
  DESCRIBED(IFindItemRoot)
};

class UIItemRef : public Component {
 public:
  DESCRIBED(UIItemRef)
};
