/*
 * Describes BuildSceneManager, the scene manager of the home base, and covers its scene life
 * cycle, map and pet upkeep. The class is spread over several sources: building and repair,
 * resources, selection and training each have their own, and they share state such as mSelected
 * and the line selection lists. UpdateBuildingOperate in the selection part is where the current
 * selection turns into the operations shown by the UI.
 */
#include "base/BuildSceneManager.h"

#include "engine/time/Routine.h"
#include "game/QELBuilding.h"

// The FUNCTIONS list names members by hand, and the two vault functions in it are defined in
// BuildSceneManager_Resources.cpp, so a rename there has to be repeated here.
DESCRIBE(BuildSceneManager, LowLimitSceneManager) {
  PARTS(MaxCreateFrames);
  STATICS(sAddictionCmd);
  FUNCTIONS(UpdateHeroFashion, ChangeVaultCapacity, GetVaultCapacity);
}

// Selected is overloaded: the form without arguments returns a Ref, while the other takes a raw
// Node pointer.
Ref<Node> BuildSceneManager::Selected() const { NOT_BUILT(); }

void BuildSceneManager::Selected(Node* /*object*/) { NOT_BUILT(); }

void BuildSceneManager::OnCreate(const std::vector<std::shared_ptr<ObjectData>>& /*records*/) {
  NOT_BUILT();
}

void BuildSceneManager::LateOnCreate() { NOT_BUILT(); }

void BuildSceneManager::Enter() { NOT_BUILT(); }

void BuildSceneManager::Exit() { NOT_BUILT(); }

void BuildSceneManager::AddBuildToDict(QELBuilding* /*building*/) { NOT_BUILT(); }

void BuildSceneManager::AttachHomeStateMachine(QELObject* /*object*/) { NOT_BUILT(); }

void BuildSceneManager::onFrame() { NOT_BUILT(); }

void BuildSceneManager::CheckVipShipVisable() { NOT_BUILT(); }

void BuildSceneManager::InitMilitaryCampHint() { NOT_BUILT(); }

void BuildSceneManager::PlayAccelerateEffects() { NOT_BUILT(); }

void BuildSceneManager::ApplyLocalMap() { NOT_BUILT(); }

void BuildSceneManager::ReplacedBuildings() { NOT_BUILT(); }

Routine BuildSceneManager::AynscSetBuildingPosition(float /*delay*/) { NOT_BUILT(); }

void BuildSceneManager::AdjustWallDirections() { NOT_BUILT(); }

void BuildSceneManager::SetIronBar(bool /*show*/) { NOT_BUILT(); }

void BuildSceneManager::ClearOppoSoldiers() { NOT_BUILT(); }

void BuildSceneManager::ResetWallRuneAnim() { NOT_BUILT(); }

void BuildSceneManager::ClearGodPets() { NOT_BUILT(); }

void BuildSceneManager::NewGodPets() { NOT_BUILT(); }

void BuildSceneManager::ClearDefensePet(const std::shared_ptr<QelPet::DefensePet>& /*post*/) {
  NOT_BUILT();
}

void BuildSceneManager::UpdateHeroFashion(const std::shared_ptr<HeroData>& /*hero*/) {
  NOT_BUILT();
}

Ref<QELObject> BuildSceneManager::GetCustomPrefab(int /*objectID*/) { NOT_BUILT(); }

void BuildSceneManager::ClearInEditMode() { NOT_BUILT(); }

void BuildSceneManager::checkUnlockArch() { NOT_BUILT(); }

void BuildSceneManager::CheckAddiction() { NOT_BUILT(); }

Routine BuildSceneManager::DelayClose(float /*seconds*/) { NOT_BUILT(); }

void BuildSceneManager::ForceCloseGame(bool /*immediate*/) { NOT_BUILT(); }

// Overwrites the remembered building on each call, so only the latest one is kept, and passing
// null clears it.
void BuildSceneManager::lastestBuilding(QELBuilding* building) { mLastestBuilding = building; }
