/*
 * Declares UIHints, a plain struct, and UIPopupDesc, a component, each with its own description.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

struct UIHints {
  DESCRIBED(UIHints)
};

class UIPopupDesc : public Component {
 public:
  DESCRIBED(UIPopupDesc)
};

}  // namespace QuvUI
