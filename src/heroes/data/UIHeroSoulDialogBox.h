#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class UIHeroSoulDialogBox : public Component {
 public:
  DESCRIBED(UIHeroSoulDialogBox)
};

}  // namespace QuvUI
