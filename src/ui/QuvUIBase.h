/*
 * Declares the QuvUIBase component and the states of its life cycle.
 */
#pragma once

#include "engine/object/Component.h"

class QuvUIBase : public Component {
 public:
  /* The numbers do not follow the life cycle: Closing (2) is less than Opened (3), so compare
     states by name, not by size. */
  enum class State : int { Unknown = 0, Opening = 1, Closing = 2, Opened = 3, Closed = 4 };
  DESCRIBED(QuvUIBase)
};
