#include "pet_modes/UIStageNavigator.h"

namespace QelPet {

DESCRIBE(UIStageNavigator, Component) {}

}  // namespace QelPet
