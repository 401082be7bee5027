/*
 * Declares the championship pop-up as an engine Component.
 */
#pragma once

#include "engine/object/Component.h"

namespace Championship {

class UIChampionshipPopupView : public Component {
 public:
  DESCRIBED(UIChampionshipPopupView)
};

}  // namespace Championship
