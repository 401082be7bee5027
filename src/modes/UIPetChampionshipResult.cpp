#include "modes/UIPetChampionshipResult.h"

namespace Championship {

DESCRIBE(UIPetChampionshipResult, Component) {}

}  // namespace Championship
