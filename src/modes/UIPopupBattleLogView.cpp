#include "modes/UIPopupBattleLogView.h"

namespace Championship {

DESCRIBE(UIPopupBattleLogView, UIPopupBaseBattleView) {}

}  // namespace Championship
