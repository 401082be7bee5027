#include "pet_modes/UIPetBattleManager.h"

namespace QelPet {

DESCRIBE(UIPetBattleManager, Component, IPetCardLister, SoldierCard_Camp_ISoldierCardSelect,
         PetDungeonScenemanager_IArmyDispatch) {}

}  // namespace QelPet
