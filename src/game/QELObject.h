/*
 * Declares the common base of QELBuilding and QELAvatar.
 */
#pragma once

#include "engine/object/Component.h"

class QELObject : public Component {
 public:
  DESCRIBED(QELObject)
};
