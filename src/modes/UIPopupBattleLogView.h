/*
 * Declares the battle log pop-up on top of the shared battle view.
 */
#pragma once

#include "modes/UIPopupBaseBattleView.h"

namespace Championship {

class UIPopupBattleLogView : public UIPopupBaseBattleView {
 public:
  DESCRIBED(UIPopupBattleLogView)
};

}  // namespace Championship
