/*
 * Shows the bracket from the quarter-finals to the champion and decides whether the championship
 * effect is visible. Open creates or reuses the single live view, then runs Init, clears the
 * cards, runs InitView and adds the view to the UI queue. InitView works out bShowCfxChampionShip,
 * and ShowChampionshipCfx applies it. The two battle pop-ups hide the effect and receive
 * ShowChampionshipCfx as a callback, so the stored flag decides whether it returns.
 */
#include "modes/UIChampionshipVs4.h"

#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/ChampionshipManager.h"
#include "modes/ChampionshipScoreBoardData.h"
#include "modes/UIChampionshipBattleView.h"
#include "modes/UIChampionshipCard.h"
#include "modes/UIPopupBattleLogView.h"
#include "modes/UIPopupMyBattleView.h"
#include "pets/PetManager.h"
#include "ui/QuvUIUtility.h"
#include "ui/UICustomQueueManager.h"

namespace Championship {

// Tracks the one live view; Open fills it, and Close or onDestroy empties it.
static Static<Ref<UIChampionshipVs4>> live;

DESCRIBE(UIChampionshipVs4, UIChampionshipVsView) {
  PARTS(quarterFinalCards, championshipCard, cfxChampionship);
}

Ref<UIChampionshipVs4> UIChampionshipVs4::Open(
    const std::shared_ptr<ChampionshipScoreBoardData>& dt) {
  // Data type and battle kind matter only while no view is live, because an existing view keeps
  // the resource it was created from.
  if (!*live) {
    const bool pets = dynamic_cast<PetQualifierScoreBoardData*>(dt.get());
    const bool cross =
        QelPet::PetManager::Instance()->BattleSk() == QelPet::EBattleSk::CrossChampion;
    *live = QuvUIUtility::OpenUI<UIChampionshipVs4>(
        nullptr, QuvGameManager::instance()->ShopUI->parent(), ChampionshipManager::AB_Res,
        !pets   ? UIResName
        : cross ? UIPetCrossResName
                : UIPetResName);
  }
  const Ref<UIChampionshipVs4> view = *live;
  view->node().active(true);
  view->Init(dt);
  // Clears the quarter-final cards of a possibly reused view before InitView shows them again.
  ClearPositionView(view->quarterFinalCards);
  view->InitView();
  QuvUI::UICustomQueueManager::Instance()->Add(&view->node());
  return view;
}

void UIChampionshipVs4::Close() {
  // OnCloseClick needs the live pointer, so the pointer is reset only after the call.
  if (*live) (*live)->OnCloseClick();
  *live = nullptr;
}

// Brings back an existing view without reloading its data, and returns an empty Ref if there is
// none.
Ref<UIChampionshipVs4> UIChampionshipVs4::Show() {
  UIChampionshipBattleView::Close();
  if (*live) (*live)->node().active(true);
  return *live;
}

void UIChampionshipVs4::Init(const std::shared_ptr<ChampionshipScoreBoardData>& dt) {
  UIChampionshipVsView::Init(dt);
  // This view does no paging, so the phase stays at QuarterFinal; it is set before
  // InitMatchGroupPhase runs.
  mGroup = GroupPhase::QuarterFinal;
  InitMatchGroupPhase();
}

void UIChampionshipVs4::OnDescClick(Node* go) { ShowBattleOfCard(go); }

void UIChampionshipVs4::InitView() {
  UIChampionshipVsView::InitView();
  ShowCards(quarterFinalCards, false);
  // Without a season this is false, so the effect stays off and txtDesc is not changed below.
  const bool over = mData->season && mData->season->round >= cChampionshipRound;
  // Both the card and its data may be absent, and either case counts as having no champion.
  const auto champion = championshipCard ? championshipCard->Data() : nullptr;
  // A filled slot is not enough, since IsPlayer must hold too. For example, at round ==
  // cChampionshipRound with an empty slot, over is true but this flag is false, giving the
  // Championship_NoChampionship text and no effect.
  bShowCfxChampionShip = over && champion && champion->IsPlayer();
  if (over) {
    txtDesc->text(Conf::LangMappingKeys::GetString(
        bShowCfxChampionShip ? "Championship_NewChampionship" : "Championship_NoChampionship"));
  }
  // Called even when the flag is false, so that an effect left on in a reused view is switched
  // off.
  ShowChampionshipCfx();
}

void UIChampionshipVs4::InitMatchGroupPhase() {
  UIChampionshipVsView::InitMatchGroupPhase();
  // With no season there is no status to read, so the group text stays as the base method left it.
  if (!mData->season) return;
  const auto status = static_cast<SeasonStatusSk>(mData->season->status);
  // These texts replace the base group text once the season has ended: the first congratulates the
  // new champion, the second says the title is vacant.
  if (status == SeasonStatusSk::End) txtGroup->text("恭喜总冠军诞生");
  if (status == SeasonStatusSk::End_Without_Champion) txtGroup->text("总冠军空缺");
}

Ref<UIPopupMyBattleView> UIChampionshipVs4::OnMyBattleViewOpen(const PositionPtr& winner,
                                                               const PositionPtr& loser) {
  const auto popup = UIChampionshipVsView::OnMyBattleViewOpen(winner, loser);
  // With no pop-up there is nothing to carry the callback, so the effect must not be hidden.
  if (!popup) return {};
  // The callback goes through the stored flag, so it cannot turn the effect on when there is no
  // champion.
  popup->SetDialogDlg({this, &UIChampionshipVs4::ShowChampionshipCfx});
  if (cfxChampionship) cfxChampionship->active(false);
  return popup;
}

Ref<UIPopupBattleLogView> UIChampionshipVs4::OnBattleLogViewOpen(const PositionPtr& winner,
                                                                 const PositionPtr& loser) {
  const auto popup = UIChampionshipVsView::OnBattleLogViewOpen(winner, loser);
  // As with the other pop-up, returning early leaves the effect as it was.
  if (!popup) return {};
  popup->SetDialogDlg({this, &UIChampionshipVs4::ShowChampionshipCfx});
  if (cfxChampionship) cfxChampionship->active(false);
  return popup;
}

void UIChampionshipVs4::onDestroy() {
  // Clears the pointer only if it refers to this view, so a newer one stays tracked.
  if (*live == this) *live = nullptr;
}

void UIChampionshipVs4::ShowChampionshipCfx() {
  // The effect node is optional; without it the flag has no visible result.
  if (cfxChampionship) cfxChampionship->active(bShowCfxChampionShip);
}

}  // namespace Championship
