/*
 * Shows the final part of the bracket and celebrates a champion. InitView fills the cards first,
 * then reads the champion's card to decide on the effect and keeps the decision in a flag. Both
 * pop-ups switch the effect off and receive ShowChampionshipCfx as their dialog action, which
 * restores it from that flag.
 */
#include "modes/championship_screens/UIChampionshipVs4.h"

#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "modes/championship/ChampionshipScoreBoardData.h"
#include "modes/championship_screens/UIChampionshipCard.h"
#include "modes/championship_screens/UIPopupBattleLogView.h"
#include "modes/championship_screens/UIPopupMyBattleView.h"

namespace Championship {

using Conf::LangMappingKeys;

DESCRIBE(UIChampionshipVs4, UIChampionshipVsView) {
  PARTS(quarterFinalCards, championshipCard, cfxChampionship);
}

void UIChampionshipVs4::Init(const BoardPtr& dt) {
  UIChampionshipVsView::Init(dt);
  // This group has no half of the bracket to name, so the base heading is the icon's title alone.
  mGroup = GroupPhase::QuarterFinal;
  InitMatchGroupPhase();
}

void UIChampionshipVs4::InitView() {
  UIChampionshipVsView::InitView();
  // Passing false opens the replays to everybody, not just to the two who fought.
  ShowCards(quarterFinalCards, false);
  const bool over = mData->season && mData->season->round >= cChampionshipRound;
  // Must follow ShowCards, which clears the cards and gives them their positions. A card without a
  // position yields null here.
  const auto champion = championshipCard ? championshipCard->Data() : nullptr;
  // A final place whose uid contains "empty" means that nobody won the championship.
  bShowCfxChampionShip = over && champion && champion->IsPlayer();
  if (over) {
    // Replaces the name of the round that the base wrote there.
    txtDesc->text(LangMappingKeys::GetString(bShowCfxChampionShip ? "Championship_NewChampionship"
                                                                  : "Championship_NoChampionship"));
  }
  ShowChampionshipCfx();
}

void UIChampionshipVs4::InitMatchGroupPhase() {
  UIChampionshipVsView::InitMatchGroupPhase();
  if (!mData->season) return;
  const auto status = static_cast<SeasonStatusSk>(mData->season->status);
  // These two statuses replace the heading from the base; with others it stays.
  if (status == SeasonStatusSk::End) txtGroup->text(LangMappingKeys::GetStringEx("恭喜总冠军诞生"));
  if (status == SeasonStatusSk::End_Without_Champion)
    txtGroup->text(LangMappingKeys::GetStringEx("总冠军空缺"));
}

Ref<UIPopupMyBattleView> UIChampionshipVs4::OnMyBattleViewOpen(const PositionPtr& winner,
                                                               const PositionPtr& loser) {
  // The base sets up the pop-up and its buttons; only the handling of the effect is added.
  const auto popup = UIChampionshipVsView::OnMyBattleViewOpen(winner, loser);
  if (!popup) return {};
  popup->SetDialogDlg({this, &UIChampionshipVs4::ShowChampionshipCfx});
  if (cfxChampionship) cfxChampionship->active(false);
  return popup;
}

Ref<UIPopupBattleLogView> UIChampionshipVs4::OnBattleLogViewOpen(const PositionPtr& winner,
                                                                 const PositionPtr& loser) {
  const auto popup = UIChampionshipVsView::OnBattleLogViewOpen(winner, loser);
  if (!popup) return {};
  popup->SetDialogDlg({this, &UIChampionshipVs4::ShowChampionshipCfx});
  if (cfxChampionship) cfxChampionship->active(false);
  return popup;
}

void UIChampionshipVs4::ShowChampionshipCfx() {
  if (cfxChampionship) cfxChampionship->active(bShowCfxChampionShip);
}

}  // namespace Championship
