#include "modes/UIChampionshipResult.h"

namespace Championship {

DESCRIBE(UIChampionshipResult, Component) {}

}  // namespace Championship
