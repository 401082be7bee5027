/*
 * Plays a scripted scene over a pet battle, one step after another, and can stop the game's clock
 * meanwhile. Open ends a running scene, loads the new one and calls Enter, which wires the steps
 * and starts Begin after the delay. Each finished step calls NextStep, and the last one leads to
 * OnCinematicsEndClick, which restores the clock, runs the callback and destroys the node. The
 * static methods work on the one live scene.
 */
#include "pet_modes/battle_screens/UIPetSceneCinematics.h"

#include "battle_session/hud/BattleChooseUI.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "game/scenes/QuvGameManager.h"
#include "pet_modes/battle_screens/UIPetBattleManager.h"
#include "pet_modes/dungeon_and_raid/UIPetMap.h"
#include "ui/windows/OpenScreen.h"

namespace QelPet {

DESCRIBE(UIPetSceneCinematics, Component, ICinematicsMaster) {
  PARTS(uiRoot, goCk, steps, mStopTime, delay);
  HANDLERS(OnCinematicsEndClick, OnEntranceClick);
}

Ref<UIPetSceneCinematics> UIPetSceneCinematics::Open(const std::string& uiResName,
                                                     const Action& callback) {
  Close();
  Node* const root = QuvGameManager::instance()->battleChooseUI->node().parent();
  const auto scene = openScreen<UIPetSceneCinematics>("pets/atlasuis", uiResName, root);
  // When the screen can't be opened the callback is dropped, not called.
  if (!scene) return nullptr;
  scene->mFinishDlg = callback;
  scene->Enter();
  return scene;
}

void UIPetSceneCinematics::Close() {
  if (*live<UIPetSceneCinematics>) (*live<UIPetSceneCinematics>)->OnCinematicsEndClick();
  *live<UIPetSceneCinematics> = nullptr;
}

bool UIPetSceneCinematics::InTutorial() { return bool(*live<UIPetSceneCinematics>); }

void UIPetSceneCinematics::SendCinematicsEvent(int sk) {
  if (!*live<UIPetSceneCinematics>) return;
  const auto told =
      (*live<UIPetSceneCinematics>)->mObservers;  // a step that goes on leaves the list
  for (ICinematicsObserver* const observer : told) observer->OnDispatch(sk);
}

void UIPetSceneCinematics::Enter() {
  // Each step gets its way on before the first one plays, since a step moves the scene forward
  // through NextStep.
  for (const auto& step : steps) {
    step->SetStepData(this, goCk, {this, &UIPetSceneCinematics::NextStep});
  }
  uiRoot->active(false);
  run(Begin());
}

Routine UIPetSceneCinematics::Begin() {
  co_await seconds(delay);
  uiRoot->active(true);
  // Read before the clock is stopped below, or RestoreTime would bring back 0. The delay has
  // already passed by then.
  mStartTimeScale = Clock::scale();
  mCurStep = 0;
  if (!steps.empty()) steps[0]->Play();
  if (mStopTime) Clock::scale(0);
}

void UIPetSceneCinematics::NextStep() {
  steps[mCurStep]->Stop();
  // With two steps, the first end moves the index from 0 to 1 and plays the second; the next end
  // makes it 2, which is past the list, so the scene closes.
  if (++mCurStep < static_cast<int>(steps.size())) return steps[mCurStep]->Play();
  mCurStep = 0;
  OnCinematicsEndClick();
}

void UIPetSceneCinematics::RestoreTime() {
  // The exchange puts back the marker -1, so a second call does nothing: a scale of 1 is restored
  // once, by Exit or by onDestroy, whichever comes first.
  if (mStartTimeScale >= 0) Clock::scale(std::exchange(mStartTimeScale, -1));
}

void UIPetSceneCinematics::Exit() {
  RestoreTime();
  if (const auto hud = UIPetBattleManager::Instance()) hud->SetRequiredArmyId(-1);
}

void UIPetSceneCinematics::OnCinematicsEndClick() {
  Exit();
  std::exchange(mFinishDlg, nullptr)();
  node().destroy();
}

void UIPetSceneCinematics::OnEntranceClick() {
  if (const auto map = UIPetMap::Open()) map->InitData();
}

void UIPetSceneCinematics::AddCinematicsObserver(ICinematicsObserver* observer) {
  // An observer that is added twice is still told once.
  if (std::ranges::find(mObservers, observer) == mObservers.end()) mObservers.push_back(observer);
}

void UIPetSceneCinematics::RemoveCinematicsObserver(ICinematicsObserver* observer) {
  std::erase(mObservers, observer);
}

void UIPetSceneCinematics::onDestroy() {
  // Covers a scene destroyed without Exit, which would otherwise leave the clock stopped.
  RestoreTime();
  mObservers.clear();
}

}  // namespace QelPet
