#include "modes/UIChampionshipBattleView.h"

namespace Championship {

DESCRIBE(UIChampionshipBattleView, Component) {}

}  // namespace Championship
