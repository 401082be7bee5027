#include "modes/UIPopupBaseBattleView.h"

namespace Championship {

DESCRIBE(UIPopupBaseBattleView, Component) {}

}  // namespace Championship
