/*
 * Declares the camera component and the touch record that GetTouch returns.
 */
#pragma once

#include "engine/object/Component.h"

struct MouseOrTouch {
  DESCRIBED(MouseOrTouch)
};

class QELCamera : public Component {
 public:
  DESCRIBED(QELCamera)
};
