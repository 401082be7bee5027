/*
 * Describes the scene manager for replays, with a boss camera and an end duration as parts. Its
 * method bodies consist of NOT_BUILT() alone.
 */
#include "pet_modes/PetReplayScenemanager.h"

namespace QelPet {

DESCRIBE(PetReplayScenemanager, HighLimitSceneManger) { PARTS(mBossCamera, btlEndDuration); }

void PetReplayScenemanager::LateOnCreate() { NOT_BUILT(); }

void PetReplayScenemanager::Enter() { NOT_BUILT(); }

void PetReplayScenemanager::Exit() { NOT_BUILT(); }

void PetReplayScenemanager::onStep() { NOT_BUILT(); }

void PetReplayScenemanager::StopBattle() { NOT_BUILT(); }

void PetReplayScenemanager::ClearPets() { NOT_BUILT(); }

}  // namespace QelPet
