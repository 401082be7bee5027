#include "modes/UIChampionshipCard.h"

namespace Championship {

DESCRIBE(UIChampionshipCard, Component) {}

}  // namespace Championship
