/*
 * Declares the UI for objects as a Component, not a QELObject.
 */
#pragma once

#include "engine/object/Component.h"

class QELObjectUI : public Component {
 public:
  DESCRIBED(QELObjectUI)
};
