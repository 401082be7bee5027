#pragma once

#include "ui/NewEventDispatcher.h"

class PlayerAvatarFrame : public NewEventDispatcher {
 public:
  DESCRIBED(PlayerAvatarFrame)
};
