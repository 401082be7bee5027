#pragma once

#include "ui/NewEventDispatcher.h"

class NewChatSelect : public NewEventDispatcher {
 public:
  DESCRIBED(NewChatSelect)
};
