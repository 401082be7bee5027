#pragma once

#include "ui/NewEventDispatcher.h"

class ChangeFramePanel : public NewEventDispatcher {
 public:
  DESCRIBED(ChangeFramePanel)
};
