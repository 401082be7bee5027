/*
 * Shows how a pet championship battle ended and leads back to the bracket it belonged to. Open
 * puts the screen up at once and asks the season for the result; the reply is stored in mData and
 * fills the widgets through InitView. Leaving runs behind the clouds and undoes what Open did to
 * the resource display.
 */
#include "modes/championship_screens/UIPetChampionshipResult.h"

#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/scenes/QuvGameManager.h"
#include "modes/championship/ChampionBattleData.h"
#include "modes/championship/PetChampionManager.h"
#include "pets/collection/PlayerInfo.h"
#include "scripting/QelCsProxy.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/hud/CommomUI.h"
#include "ui/windows/OpenScreen.h"

namespace Championship {

DESCRIBE(UIPetChampionshipResult, Component) {
  PARTS(uiVictory, uiDefeat, txtVictoryScore, txtDefeatScore, txtPetCoin, uiWinner, uiLoser);
  HANDLERS(OnReturnHomeClick, OnCloseClick);
}

// The argument is not used; the figures come from the reply to SendChampionResult. Without a
// current season no request is sent.
Ref<UIPetChampionshipResult> UIPetChampionshipResult::Open(
    const std::shared_ptr<PetChampionResultData>& /*dt*/) {
  const auto game = QuvGameManager::instance();
  game->commomUI->SetResourceUI(false);
  const auto screen = openScreen<UIPetChampionshipResult>(ChampionshipManager::AB_Res, UIResName);
  screen->node().active(true);
  if (ChampionshipManager* const season = ChampionshipManager::Current()) {
    season->SendChampionResult({screen, &UIPetChampionshipResult::OnResultReceived});
  }
  // Has no effect while mData is empty; OnResultReceived calls it again once there is something to
  // show.
  screen->InitView();
  return screen;
}

void UIPetChampionshipResult::OnReturnHomeClick() { OnCloseClick(); }

// Back home, and to the championship that was fought for.
void UIPetChampionshipResult::OnCloseClick() {
  const auto leave = [this] {
    const auto game = QuvGameManager::instance();
    game->commomUI->SetResourceUI(true);
    game->BattleToBuild();
    // The class of the current season decides which championship opens. With no season the cast
    // gives null and the ordinary pet championship is chosen.
    const bool cross = dynamic_cast<PetCrossChampionManager*>(ChampionshipManager::Current());
    auto* const scripts = QuvLua::QelCsProxy::Instance();
    cross ? scripts->OpenPetCrossChampion() : scripts->OpenPetChampion();
    // Last, because this handler still belongs to the screen that it destroys.
    node().destroy();
  };
  const Ref<CloudFadeUI> clouds = CloudFadeUI::instance();
  clouds->animEndDelegate = {this, leave};
  clouds->FadeIn();
}

void UIPetChampionshipResult::OnResultReceived(const std::shared_ptr<PetChampionResultData>& dt) {
  mData = dt;
  InitView();
}

void UIPetChampionshipResult::InitView() {
  if (!mData) return;
  // The two conditions exclude each other, so exactly one panel is visible: 1 shows the victory, 0
  // or a negative value the defeat. Both score labels get the same number, as only one can be
  // seen.
  uiVictory->active(mData->is_win > 0);
  uiDefeat->active(mData->is_win < 1);
  txtVictoryScore->text(std::to_string(mData->score));
  txtDefeatScore->text(std::to_string(mData->score));
  if (mData->winner) uiWinner.RefreshUI(*mData->winner);
  if (mData->loser) uiLoser.RefreshUI(*mData->loser);
  if (!txtPetCoin) return;
  // The label's parent is switched, which hides the whole row when no coins were earned.
  txtPetCoin->node().parent()->active(mData->obtain_pet_coin > 0);
  txtPetCoin->text("x" + std::to_string(mData->obtain_pet_coin));
}

}  // namespace Championship
