/*
 * Declares ZVMovableItemViewOld directly on Component, apart from the ZVItemView family.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class ZVMovableItemViewOld : public Component {
 public:
  DESCRIBED(ZVMovableItemViewOld)
};

}  // namespace QuvUI
