/*
 * Shows a recorded pet battle in its own scene. LateOnCreate gets the places for the pets, then
 * Begin opens the arena, starts the replay and sets up both sides from battleData. From then on
 * each step runs the replay manager, the pets and the base scene, in that order. Exit ends the
 * replay and destroys the scene.
 */
#include "pet_modes/battle/PetReplayScenemanager.h"

#include "battle_session/replay/BattleData.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "pet_modes/battle/PetArena.h"
#include "pet_modes/battle/PetPvpScenemanager.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "ui/dialogs/CloudFadeUI.h"

namespace QelPet {

DESCRIBE(PetReplayScenemanager, HighLimitSceneManger) { PARTS(mBossCamera, btlEndDuration); }

void PetReplayScenemanager::Enter() {
  HighLimitSceneManger::Enter();
  QELCamera::instance()->SetPetEffectCamera(true);
}

void PetReplayScenemanager::Exit() {
  HighLimitSceneManger::Exit();
  PetArena::leave(mBossBg);
  PetReplayManager::Instance()->EndReplay();
  destroy();
}

void PetReplayScenemanager::onStep() {
  // Steps of an inactive scene must not count, or the replay would run ahead of what is shown.
  if (QELCamera::ActiveScene() != this) return;
  // Commands of this step reach the pets before they update, so they take effect without a step's
  // delay.
  PetReplayManager::Instance()->FixedUpdate();
  for (const auto& pet : PlayerManager::instance()->battleData->BattlePets())
    pet->FixedUpdate(false);
  for (const auto& pet : PlayerManager::instance()->battleData->OppoPets()) pet->FixedUpdate(false);
  HighLimitSceneManger::onStep();
}

void PetReplayScenemanager::LateOnCreate() {
  // Once fetched, the places are kept, so a repeated replay goes straight to Begin.
  PetArena::behindClouds(mEmbtlCfg ? Action{this, &PetReplayScenemanager::Begin}
                                   : Action{this, &PetReplayScenemanager::AskPlaces});
}

void PetReplayScenemanager::AskPlaces() {
  PetArena::askPlaces(PetPvpScenemanager::c_embattle_challenge_id,
                      {this, [this](const auto& places) {
                         mEmbtlCfg = places;
                         Begin();
                       }});
}

void PetReplayScenemanager::Begin() {
  mBattleStar = mDestroyedRate = 0;
  PetArena::open(*this, mBossCamera.zoom, mBossBg, "UIPetBossBg");
  // Must precede both place calls, as it resets the uid generator.
  PetReplayManager::Instance()->StartReplay();
  PetArena::place(*this, PlayerManager::instance()->battleData->BattlePets(), true, mEmbtlCfg);
  for (const auto& pet : PlayerManager::instance()->battleData->OppoPets()) pet->autoSkill = true;
  PetArena::place(*this, PlayerManager::instance()->battleData->OppoPets(), false, mEmbtlCfg);
  // The clouds part after both sides have been placed, so the setup stays hidden.
  CloudFadeUI::instance()->FadeOut();
  Node* const spectators = mBossBg ? mBossBg->find("view/Spectators") : nullptr;
  if (spectators) spectators->active(true);
}

void PetReplayScenemanager::StopBattle() { run(PetArena::stopAll(this)); }

void PetReplayScenemanager::ClearPets() { Clear(); }

}  // namespace QelPet
