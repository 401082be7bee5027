/*
 * Keeps a typed pointer to the marker's record and changes it in place for the buttons, marking
 * the building dirty after each change.
 */
#include "pets/towers_and_posts/QelPetRally.h"

#include "config/core/GameplayConfManager.h"
#include "game/buildings/OperateType.h"
#include "pets/towers_and_posts/PetRallyData.h"

namespace QelPet {

DESCRIBE(QelPetRally, QELBuilding) {}

void QelPetRally::Init(const std::shared_ptr<ObjectData>& data) {
  mData = std::dynamic_pointer_cast<PetRallyData>(data);
  QELBuilding::Init(data);
}

void QelPetRally::ConfirmBuild() {
  QELBuilding::ConfirmBuild();
  mData = std::dynamic_pointer_cast<PetRallyData>(BuildingData());
}

QELBuilding::OperateList QelPetRally::OperateCodes() {
  InitCodes();
  AddOperateCode(OPERATE_SetOrder);
  AddOperateCode(OPERATE_SetBoss);
  return mOps;
}

// Goes round from 0 to MaxSelectedPets inclusive: with a limit of 5 the order after 5 is 0. An
// order beyond the limit also returns to 0.
void QelPetRally::SetOrder() {
  const int last = Conf::GameplayConfManager::Instance()->GetConfField("MaxSelectedPets");
  mData->order = mData->order >= last ? 0 : mData->order + 1;
  Dirty(true);
}

void QelPetRally::SetBoss() {
  mData->boss = mData->boss == 0 ? 1 : 0;
  Dirty(true);
}

}  // namespace QelPet
