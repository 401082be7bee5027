/*
 * Declares PopBlessTip as a Component; its parts and handlers are listed in PopBlessTip.cpp.
 */
#pragma once

#include "engine/object/Component.h"

class PopBlessTip : public Component {
 public:
  DESCRIBED(PopBlessTip)
};
