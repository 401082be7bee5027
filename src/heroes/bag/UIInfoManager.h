/*
 * Declares two engine components whose classes hold only their DESCRIBED entry.
 */
#pragma once

#include "engine/object/Component.h"

class BagSlot : public Component {
 public:
  DESCRIBED(BagSlot)
};

class UIInfoManager : public Component {
 public:
  DESCRIBED(UIInfoManager)
};
