/*
 * Declares the common base of the championship battle pop-ups.
 */
#pragma once

#include "engine/object/Component.h"

namespace Championship {

class UIPopupBaseBattleView : public Component {
 public:
  DESCRIBED(UIPopupBaseBattleView)
};

}  // namespace Championship
