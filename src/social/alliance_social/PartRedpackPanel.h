#pragma once

#include "ui/NewEventDispatcher.h"

class PartRedpackPanel : public NewEventDispatcher {
 public:
  DESCRIBED(PartRedpackPanel)
};
