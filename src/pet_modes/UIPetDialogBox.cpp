#include "pet_modes/UIPetDialogBox.h"

namespace QelPet {

DESCRIBE(UIPetDialogBox, Component) {}

}  // namespace QelPet
