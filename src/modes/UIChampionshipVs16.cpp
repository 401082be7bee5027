#include "modes/UIChampionshipVs16.h"

namespace Championship {

DESCRIBE(UIChampionshipVs16, UIChampionshipVsView) {}

}  // namespace Championship
