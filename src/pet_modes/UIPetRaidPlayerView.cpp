#include "pet_modes/UIPetRaidPlayerView.h"

namespace QelPet {

DESCRIBE(UIPetRaidPlayerCard, ZVTools::ScrollItem) {}

DESCRIBE(UIPetRaidPlayerView, Component) {}

}  // namespace QelPet
