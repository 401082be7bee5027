/*
 * Declares the battle page, a Component that also implements three interfaces, so the same object
 * can list pet cards, respond to soldier card selection and follow army dispatch in the dungeon
 * scene.
 */
#pragma once

#include "base_ui/SoldierCard_Camp.h"
#include "engine/object/Component.h"
#include "pet_modes/PetDungeonScenemanager.h"
#include "pet_modes/UIPetCard.h"

namespace QelPet {

class UIPetBattleManager : public Component,
                           public IPetCardLister,
                           public SoldierCard_Camp_ISoldierCardSelect,
                           public PetDungeonScenemanager_IArmyDispatch {
 public:
  DESCRIBED(UIPetBattleManager)
};

}  // namespace QelPet
