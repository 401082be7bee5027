/*
 * Describes the scene manager for pet battles between players, with a battle time, an end duration
 * and a boss camera as parts. Its method bodies consist of NOT_BUILT() alone.
 */
#include "pet_modes/PetPvpScenemanager.h"

namespace QelPet {

DESCRIBE(PetPvpScenemanager, HighLimitSceneManger) {
  PARTS(normal_battle_time, btlEndDuration, mBossCamera);
}

void PetPvpScenemanager::LateOnCreate() { NOT_BUILT(); }

void PetPvpScenemanager::Enter() { NOT_BUILT(); }

void PetPvpScenemanager::Exit() { NOT_BUILT(); }

void PetPvpScenemanager::onStep() { NOT_BUILT(); }

std::shared_ptr<HeroData> PetPvpScenemanager::GetBattleHeroData(QELObjectID /*hid*/) {
  NOT_BUILT();
}

void PetPvpScenemanager::SoldierDead(int /*id*/, Army* /*army*/) { NOT_BUILT(); }

void PetPvpScenemanager::StopBattle() { NOT_BUILT(); }

}  // namespace QelPet
