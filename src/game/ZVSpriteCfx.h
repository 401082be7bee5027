/*
 * Declares ZVSpriteCfx in namespace QuvUI with its DESCRIBED entry.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class ZVSpriteCfx : public Component {
 public:
  DESCRIBED(ZVSpriteCfx)
};

}  // namespace QuvUI
