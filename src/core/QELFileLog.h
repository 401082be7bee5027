/*
 * Declares QELFileLog as a Component; its instance function hands out a pointer.
 */
#pragma once

#include "engine/object/Component.h"

class QELFileLog : public Component {
 public:
  DESCRIBED(QELFileLog)
};
