#include "modes/UIChampionshipVs4.h"

namespace Championship {

DESCRIBE(UIChampionshipVs4, UIChampionshipVsView) {}

}  // namespace Championship
