/*
 * Declares the confirm popup as a plain Component.
 */
#pragma once

#include "engine/object/Component.h"

class NewConfirmPopupUI : public Component {
 public:
  DESCRIBED(NewConfirmPopupUI)
};
