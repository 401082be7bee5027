/*
 * Declares the required soul card and its data record, which is defined outside the class and
 * reached through an alias.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

// Declared ahead because the alias inside the class names it before its definition.
struct UIRequiredSoulCard_RequiredSoulData;

class UIRequiredSoulCard : public Component {
 public:
  struct CheckSoulExp {
    DESCRIBED(CheckSoulExp)
  };
  using RequiredSoulData = UIRequiredSoulCard_RequiredSoulData;
  DESCRIBED(UIRequiredSoulCard)
};

struct UIRequiredSoulCard_RequiredSoulData {
  DESCRIBED(UIRequiredSoulCard_RequiredSoulData)
};

}  // namespace QelPet
