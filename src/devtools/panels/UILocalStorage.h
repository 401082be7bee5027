// Shows the stored device id, or forgets it.
#pragma once

#include "engine/object/Component.h"

class Label;

class UILocalStorage : public Component {
 public:
  Ref<Label> txtDevice;
  void OnReadClick();
  void OnClearClick();
  DESCRIBED(UILocalStorage)
};
