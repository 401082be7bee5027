/*
 * Derives a described popup type from UIPopupBaseBattleView and adds no members of its own.
 */
#pragma once

#include "modes/UIPopupBaseBattleView.h"

namespace Championship {

class UIPopupMyBattleView : public UIPopupBaseBattleView {
 public:
  DESCRIBED(UIPopupMyBattleView)
};

}  // namespace Championship
