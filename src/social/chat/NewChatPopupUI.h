/*
 * Declares the popup as a Component that carries a description.
 */
#pragma once

#include "engine/object/Component.h"

class NewChatPopupUI : public Component {
 public:
  DESCRIBED(NewChatPopupUI)
};
