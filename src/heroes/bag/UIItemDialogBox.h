#pragma once

#include "engine/object/Component.h"

class UIItemDialogBox : public Component {
 public:
  DESCRIBED(UIItemDialogBox)
};
