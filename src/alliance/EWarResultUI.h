/*
 * Declares the result screen and its resource label group as namespace-level types.
 */
#pragma once

#include "engine/object/Component.h"

namespace EWar {

// Declared ahead so that the alias inside EWarResultUI can name the struct before its definition.
struct EWarResultUI_UIResRef;

class EWarResultUI : public Component {
 public:
  using UIResRef = EWarResultUI_UIResRef;
  DESCRIBED(EWarResultUI)
};

struct EWarResultUI_UIResRef {
  DESCRIBED(EWarResultUI_UIResRef)
};

}  // namespace EWar
