/*
 * Declares the data manager as a Component.
 */
#pragma once

#include "engine/object/Component.h"

class QELDataManager : public Component {
 public:
  DESCRIBED(QELDataManager)
};
