/*
 * Declares the inbox refresh button as a plain Component.
 */
#pragma once

#include "engine/object/Component.h"

class InboxRefreshButton : public Component {
 public:
  DESCRIBED(InboxRefreshButton)
};
