/*
 * Declares AutoRefreshCoolDown in QuvUI; its DESCRIBED entry pairs with DESCRIBE in the source
 * file.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class AutoRefreshCoolDown : public Component {
 public:
  DESCRIBED(AutoRefreshCoolDown)
};

}  // namespace QuvUI
