/*
 * Declares UITitleHelper as a described Component outside any namespace.
 */
#pragma once

#include "engine/object/Component.h"

class UITitleHelper : public Component {
 public:
  DESCRIBED(UITitleHelper)
};
