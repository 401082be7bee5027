#pragma once

#include "ui/NewEventDispatcher.h"

class PlayerAvatarTitle : public NewEventDispatcher {
 public:
  DESCRIBED(PlayerAvatarTitle)
};
