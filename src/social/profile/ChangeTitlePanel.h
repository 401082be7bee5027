#pragma once

#include "ui/NewEventDispatcher.h"

class ChangeTitlePanel : public NewEventDispatcher {
 public:
  DESCRIBED(ChangeTitlePanel)
};
