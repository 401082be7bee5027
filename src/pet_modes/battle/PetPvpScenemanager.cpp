/*
 * Runs the fight between the pets of two players. LateOnCreate closes the clouds and gets the
 * places, Begin sets up the field and the record, and onStep then moves the record, the clock and
 * the pets. Each death may bring in a pet on standby before CheckSides looks whether a side is
 * gone. That and the clock both lead to EndFight, which mEnding lets through once.
 */
#include "pet_modes/battle/PetPvpScenemanager.h"

#include "battle_session/hud/BattleUI.h"
#include "battle_session/replay/BattleData.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "heroes/data/HeroData.h"
#include "net/session/SnsGameManager.h"
#include "pet_modes/battle/PetArena.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pet_modes/battle/PlayerPetPvpData.h"
#include "pet_modes/battle_screens/UIPetBattleManager.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerInfo.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/PetUidGenerator.h"
#include "pets/fighting/UIQelPet.h"
#include "scripting/QelCsProxy.h"
#include "ui/dialogs/CloudFadeUI.h"

namespace QelPet {

DESCRIBE(PetPvpScenemanager, HighLimitSceneManger) {
  PARTS(normal_battle_time, btlEndDuration, mBossCamera);
}

static constexpr const char* ending = "end of the fight";  // the routines that lead to it

void PetPvpScenemanager::Enter() {
  HighLimitSceneManger::Enter();
  QuvLua::QelCsProxy::Instance()->EnterPetPvpMode();
  QELCamera::instance()->SetPetEffectCamera(true);
  const auto& other = PetManager::Instance()->OppoPvpData();
  if (other && other->info)
    PlayerManager::instance()->Opponent->InitNickName(other->info->nickname);
  const int time = Conf::GameplayConfManager::Instance()->GetConfField("PetPvpBattleTime");
  // Only a configured time above zero replaces the preset one.
  if (time > 0) normal_battle_time = static_cast<float>(time);
  mBattleElapseTime = 0;
  mLastLeftTime = -1;
  mEnding = false;
}

void PetPvpScenemanager::Exit() {
  HighLimitSceneManger::Exit();
  // Stops the routines by their shared name, so that no result is told after the scene has been
  // left.
  stopRoutines(ending);
  PetArena::leave(mBossBg);
  mDispatchLister = nullptr;
  mEnemyPets.clear();
}

void PetPvpScenemanager::onStep() {
  if (QELCamera::ActiveScene() != this || mBattleEnd) return;
  PetReplayManager::Instance()->FixedUpdate();
  CountTime();
  for (const auto& pet : PlayerManager::instance()->battleData->BattlePets())
    pet->FixedUpdate(pet->autoSkill);
  for (const auto& pet : mEnemyPets) pet->FixedUpdate(pet->autoSkill);
  HighLimitSceneManger::onStep();
}

void PetPvpScenemanager::CountTime() {
  mBattleElapseTime += Clock::stepTime();
  const int left = LeftBattleTime();
  // Time alone brings no victory: mBattleStar keeps the 0 that Begin gave it.
  if (left < 1) EndFight();
  if (left == mLastLeftTime) return;
  mLastLeftTime = left;
  Label& shown = *QuvGameManager::instance()->battleUI->m_BattleRemainTimeText;
  shown.node().active(true);
  shown.text(PetArena::clock(left));
}

void PetPvpScenemanager::LateOnCreate() {
  // Places from an earlier fight are used again; otherwise they are asked for behind the clouds.
  PetArena::behindClouds(mEmbtlCfg ? Action{this, &PetPvpScenemanager::Begin}
                                   : Action{this, &PetPvpScenemanager::AskPlaces});
}

void PetPvpScenemanager::AskPlaces() {
  PetArena::askPlaces(c_embattle_challenge_id, {this, [this](const auto& places) {
                                                  // May be none; Begin follows in any case, and the
                                                  // next fight asks again.
                                                  mEmbtlCfg = places;
                                                  Begin();
                                                }});
}

void PetPvpScenemanager::Begin() {
  mBattleStar = mDestroyedRate = 0;
  PetArena::open(*this, mBossCamera.zoom, mBossBg, "UIPetBossBg");
  CreatePetAndBoss();
  CloudFadeUI::instance()->FadeOut();
  // The clock has been running since Enter, so the wait for clouds and places is taken off here.
  mBattleElapseTime = 0;
  if (const auto hud = UIPetBattleManager::Instance()) hud->CompleteTut();
  Node* const spectators = mBossBg ? mBossBg->find("view/Spectators") : nullptr;
  if (spectators) spectators->active(true);
  CheckSides(true);  // one may be empty
}

// The order matters for replays: the ids start afresh before any unit is made, and the own side is
// placed before the other. A replay that does the same gives each pet the same id. The ids are
// recorded only when both sides stand.
void PetPvpScenemanager::CreatePetAndBoss() {
  PetReplayManager& record = *PetReplayManager::Instance();
  const PetManager& pets = *PetManager::Instance();
  PetUidGenerator::Instance()->Reset();  // a replay begins like this too
  record.StartRecord(num::toInt(normal_battle_time));
  record.SetBattlePets(pets.PlayerPvpData(), pets.OppoPvpData());
  PetArena::place(*this, PlayerManager::instance()->battleData->BattlePets(), true, mEmbtlCfg);
  mEnemyPets = PlayerManager::instance()->battleData->OppoPets();
  // onStep hands this on to each pet: opponents act by themselves, while the player's pets keep
  // their own setting.
  for (const auto& pet : mEnemyPets) pet->autoSkill = true;
  PetArena::place(*this, mEnemyPets, false, mEmbtlCfg);
  PetArena::refreshTargets(*this);
  for (const auto& pet : PlayerManager::instance()->battleData->BattlePets())
    record.AddReplayUid(pet.get());
  for (const auto& pet : mEnemyPets) record.AddReplayUid(pet.get());
}

std::shared_ptr<HeroData> PetPvpScenemanager::GetBattleHeroData(QELObjectID hid) {
  return player().heroDict.get(hid);
}

void PetPvpScenemanager::SoldierDead(int /*id*/, Army* army) {
  if (army->friend_()) {
    SubtractionAliveCont(army);
    CheckAliveArmy();
  }
  // The replacement comes before the sides are checked and goes into the record, as a replay has
  // to bring it in too.
  if (const auto unit = PetArena::replace(*this, army, mEmbtlCfg, true)) {
    PetReplayManager::Instance()->AddStandbyToBattleRecord(unit);
  }
  CheckSides(false);
  SnsGameManager::instance()->NeedUploadBattleData = true;
}

// Who brings nobody has lost before the other.
void PetPvpScenemanager::CheckSides(bool ownFirst) {
  if (mEnding) return;
  const bool lost = PetArena::allGone(PlayerManager::instance()->battleData->BattlePets(), false);
  // If both sides are empty at the start, lost is true and won false, so there are no stars. If
  // both are gone after a death, ownFirst is false: won is true and gives three stars.
  const bool won = PetArena::allGone(mEnemyPets, false) && !(ownFirst && lost);
  if (won) mBattleStar = 3;
  if (won || lost) EndFight();
}

void PetPvpScenemanager::EndFight() {
  // The clock calls this in each step once the time is over, and deaths may do so too; only the
  // first call goes on.
  if (std::exchange(mEnding, true)) return;
  run(TellEnd().named(ending));
  run(PetArena::stopAll(this).named(ending));
  PetArena::cheer(*this);
}

Routine PetPvpScenemanager::TellEnd() {
  co_await seconds(btlEndDuration);
  QuvGameManager::instance()->battleUI->ReadyEndBattle("the pets' fight is over");
}

// Only brings the units to rest: no result is told, and mEnding stays as it is.
void PetPvpScenemanager::StopBattle() { run(PetArena::stopAll(this).named(ending)); }

}  // namespace QelPet
