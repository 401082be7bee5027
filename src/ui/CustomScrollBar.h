/*
 * Declares CustomScrollBar in QuvUI, with its description in the source file.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class CustomScrollBar : public Component {
 public:
  DESCRIBED(CustomScrollBar)
};

}  // namespace QuvUI
