#include "modes/UIChampionshipPopupView.h"

namespace Championship {

DESCRIBE(UIChampionshipPopupView, Component) {}

}  // namespace Championship
