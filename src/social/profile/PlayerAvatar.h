#pragma once

#include "ui/NewEventDispatcher.h"

class PlayerAvatar : public NewEventDispatcher {
 public:
  DESCRIBED(PlayerAvatar)
};
