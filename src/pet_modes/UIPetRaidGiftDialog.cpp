#include "pet_modes/UIPetRaidGiftDialog.h"

namespace QelPet {

DESCRIBE(UIPetRaidGiftDialog, Component) {}

}  // namespace QelPet
