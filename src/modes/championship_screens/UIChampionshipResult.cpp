/*
 * Shows the outcome of a battle and leads back home. The time left is held outside the screen,
 * because it can become known before the screen opens or while it is open: InitView and
 * SetBattleTime both write it to the label. It is dropped on the way home.
 */
#include "modes/championship_screens/UIChampionshipResult.h"

#include "base_ui/army/SoldierCard_Camp.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/Labelled.h"
#include "l10n/LangMappingKeys.h"
#include "modes/championship/ChampionshipManager.h"
#include "net/session/SnsGameManager.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/windows/OpenScreen.h"

namespace Championship {

using Conf::LangMappingKeys;

static Static<std::optional<int>> secondsLeft;  // once the server has told them

DESCRIBE(UIChampionshipResult, Component) {
  PARTS(txtResult, txtDestroy, txtLeftTime, stars, tsfTroops);
  HANDLERS(OnReturnHomeClick);
}

// Leaves the label alone while the time is unknown or negative; 0 is shown.
static void showTime(Label& label) {
  if (!*secondsLeft || **secondsLeft < 0) return;
  label.text(LangMappingKeys::EWAR_REMAIN_TIME() + std::to_string(**secondsLeft) +
             LangMappingKeys::HM_SECOND());
}

Ref<UIChampionshipResult> UIChampionshipResult::Open(
    int star, const std::vector<Ref<SoldierCard_Camp>>& consumeCards, int percent) {
  const auto screen = openScreen<UIChampionshipResult>(ChampionshipManager::AB_Res, UIResName);
  screen->node().active(true);
  screen->InitView(star, consumeCards, percent);
  return screen;
}

// Takes the seconds used and keeps the rest: with a BattleTime of 180 and 50 used, 130 are left.
void UIChampionshipResult::SetBattleTime(int use_time) {
  const float whole = SnsGameManager::instance()->BattleTime;
  *secondsLeft = num::toInt(whole - static_cast<float>(use_time));
  // Without an open screen the value just waits for InitView.
  if (*live<UIChampionshipResult>) showTime(*(*live<UIChampionshipResult>)->txtLeftTime);
}

void UIChampionshipResult::ClearBattleTime() { secondsLeft->reset(); }

void UIChampionshipResult::OnReturnHomeClick() {
  const Ref<CloudFadeUI> clouds = CloudFadeUI::instance();
  // The scene changes and the screen goes only when the cloud animation has ended. Clearing the
  // time keeps it from appearing in the result of the next battle.
  clouds->animEndDelegate = {this, [this] {
                               QuvGameManager::instance()->BattleToBuild();
                               ClearBattleTime();
                               node().destroy();
                             }};
  clouds->FadeIn();
}

void UIChampionshipResult::InitView(int star, const std::vector<Ref<SoldierCard_Camp>>& cards,
                                    int percent) {
  // With star at 2, the nodes 0 and 1 light up and the rest go dark.
  for (int i = 0; i < std::ssize(stars); ++i) stars[i]->active(i < star);
  for (const Ref<SoldierCard_Camp>& card : cards) {
    if (!card) continue;
    // The cards themselves move here from their former parent. Position, scale and layer are then
    // reset, as those belonged to the old place.
    card->node().parent(tsfTroops.get(), false);
    card->node().localPosition({});
    card->node().localScale(Vec3::one());
    card->SetLayer(tsfTroops->layer);
    card->node().active(true);  // the battle hides some that are used up
  }
  // Comes after the loop, so that the grid arranges all the cards at once.
  if (Grid* const grid = tsfTroops->get<Grid>()) grid->layout();
  // A single star is enough for a victory.
  txtResult->text(LangMappingKeys::GetString(star < 1 ? "IRT_DEFEAT" : "IRT_VICTORY"));
  txtDestroy->text(labelled(LangMappingKeys::IRT_OVERALLDAMAGE(), fmt::format("{}%", percent)));
  showTime(*txtLeftTime);
}

}  // namespace Championship
