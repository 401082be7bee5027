#pragma once

#include "ui/NewEventDispatcher.h"

class PartSoldierPanel : public NewEventDispatcher {
 public:
  DESCRIBED(PartSoldierPanel)
};
