#include "modes/UIPopupMyBattleView.h"

namespace Championship {

DESCRIBE(UIPopupMyBattleView, UIPopupBaseBattleView) {}

}  // namespace Championship
