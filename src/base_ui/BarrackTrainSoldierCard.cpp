#include "base_ui/BarrackTrainSoldierCard.h"

namespace QuvUI {

DESCRIBE(BarrackTrainSoldierCard, ACustomCard) {}

}  // namespace QuvUI
