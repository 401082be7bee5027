/*
 * Declares a component that adds nothing to Component but its DESCRIBED entry.
 */
#pragma once

#include "engine/object/Component.h"

class TutWidgetReference : public Component {
 public:
  DESCRIBED(TutWidgetReference)
};
