/*
 * Declares BalefireOfWallManager as a plain Component, not a building button.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class BalefireOfWallManager : public Component {
 public:
  DESCRIBED(BalefireOfWallManager)
};

}  // namespace QuvUI
