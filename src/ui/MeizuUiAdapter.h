/*
 * Declares the Meizu adapter component in the QuvUI namespace.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class MeizuUiAdapter : public Component {
 public:
  DESCRIBED(MeizuUiAdapter)
};

}  // namespace QuvUI
