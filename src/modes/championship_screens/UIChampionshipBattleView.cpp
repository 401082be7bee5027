/*
 * Opens and closes the view beside an opponent's base and starts the battle from it. Open stores
 * the opponent, OnBattleClick hands him to the current manager, and the manager's callback leaves
 * the scene and removes the view.
 */
#include "modes/championship_screens/UIChampionshipBattleView.h"

#include "engine/object/Node.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "modes/championship/ChampionshipManager.h"
#include "modes/championship/PlayerPosition.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/UICustomQueueManager.h"

namespace Championship {

DESCRIBE(UIChampionshipBattleView, Component) {
  HANDLERS(OnBattleClick, OnChampionshipBattleTrigger);
}

Ref<UIChampionshipBattleView> UIChampionshipBattleView::Open(
    const std::shared_ptr<PlayerPosition>& player) {
  // Without bases nothing is created: the caller gets the view that is live, which may be none.
  if (!ChampionshipManager::Current()->HasBattleViewUi()) return *live<UIChampionshipBattleView>;
  const auto view = openScreen<UIChampionshipBattleView>(ChampionshipManager::AB_Res, UIResName);
  view->node().active(true);
  view->node().siblingIndex(0);  // windows open over it
  view->mPlayer = player;
  return view;
}

void UIChampionshipBattleView::Close() {
  if (*live<UIChampionshipBattleView>) (*live<UIChampionshipBattleView>)->node().destroy();
  *live<UIChampionshipBattleView> = nullptr;
}

void UIChampionshipBattleView::OnBattleClick() {
  // The click leaves the view standing; it closes only when LoadBattleData calls back.
  ChampionshipManager::Current()->LoadBattleData(
      mPlayer, {this, &UIChampionshipBattleView::OnChampionshipBattleTrigger}, true);
}

void UIChampionshipBattleView::OnChampionshipBattleTrigger() {
  QELCamera::ActiveScene()->Exit();
  QuvUI::UICustomQueueManager::Instance()->Clear();  // with the bracket of before the battle
  Close();
}

}  // namespace Championship
