#pragma once

#include "ui/NewEventDispatcher.h"

class ChangeNamePanel : public NewEventDispatcher {
 public:
  DESCRIBED(ChangeNamePanel)
};
