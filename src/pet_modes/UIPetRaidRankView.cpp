#include "pet_modes/UIPetRaidRankView.h"

namespace QelPet {

DESCRIBE_ENUM(PetRankViewState) { MEMBERS(MainView, SubView); }

DESCRIBE(UIPetRaidRankView, Component) {}

}  // namespace QelPet
