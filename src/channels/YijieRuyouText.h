/*
 * Declares the text input component on the engine's Component.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvSP {

class YijieRuyouText : public Component {
 public:
  DESCRIBED(YijieRuyouText)
};

}  // namespace QuvSP
