#pragma once

#include "ui/NewEventDispatcher.h"

class ChangeAvatarPanel : public NewEventDispatcher {
 public:
  DESCRIBED(ChangeAvatarPanel)
};
