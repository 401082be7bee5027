#include "pet_modes/PetChampionRankUI.h"

namespace QelPet {

DESCRIBE(PetChampionRankData) {}

DESCRIBE(PetChampionRankUI, Component) {}

DESCRIBE(PetChampionRankUI::SendGetLastLeaderBoard, ZVSnsEvent) {}

}  // namespace QelPet
