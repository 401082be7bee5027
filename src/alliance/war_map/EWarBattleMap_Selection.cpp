/*
 * Handles the selected house and what the player does with it. Clicks, steps and the change of
 * phase meet in ShowBlockHouseDetails: during the battle it opens the EWarAttackInfo panel, whose
 * answers return through OnAttackInfoReceived, and otherwise it fills the map's own buttons, texts
 * and troop cards. Changed troops are written into the member, whose notice leads through
 * OnDataChanged back to the cards. A visit or a battle hides the map once its data has arrived,
 * while a replay closes it.
 */
#include "alliance/war_map/EWarBattleMap.h"

#include "alliance/war/EWarDataManager.h"
#include "alliance/war/EWarMapData.h"
#include "alliance/war/EWarTexts.h"
#include "alliance/war_map/EWarBattleUI.h"
#include "alliance/war_map/EWarBlockHouse.h"
#include "alliance/war_map/EWarReplayManager.h"
#include "alliance/war_preparation/EWarSendSoldierController.h"
#include "alliance/war_preparation/EWarSendSoldierEvent.h"
#include "base/scene/BuildSceneManager.h"
#include "base_ui/army/SoldierCard_Camp.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/QELUtility.h"
#include "game/objects/QELObjectID.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/lists/UIDraggableColliderPanel.h"
#include "ui/windows/QuvUIUtility.h"

namespace EWar {

void EWarBattleMap::OnBlockhouseClick(Node* house) {
  // The click may come from a part of the house, so the house is looked for upwards. It was in
  // view to be clicked, so the map does not scroll.
  ShowBlockHouseDetails(house->nearestAbove<EWarBlockHouse>(), false);
}

void EWarBattleMap::OnPreBlockHouse() { Step(-1); }

void EWarBattleMap::OnNextBlockHouse() { Step(1); }

void EWarBattleMap::Step(int by) {
  const auto selected = std::ranges::find(mUiMembers, mSelectedHouse);
  // With no houses the search ends here, before the remainder by a count of 0.
  if (!mSelectedHouse || selected == mUiMembers.end()) return;
  const auto count = std::ssize(mUiMembers);
  const auto next = (selected - mUiMembers.begin() + by + count) % count;
  ShowBlockHouseDetails(mUiMembers[std::size_t(next)].get(), true);
}

// The attacks left are the player's own, so they are read from his side's data although the target
// is on the other. Until that data is there, no attack is allowed.
bool EWarBattleMap::CanAttack() const {
  return IsInOppoMap() && InPhase("battle") && mPlayerData && mPlayerData->state_data &&
         mPlayerData->state_data->my_left_attacks > 0;
}

// The selected house itself, or none, ends the selection.
void EWarBattleMap::ShowBlockHouseDetails(EWarBlockHouse* house, bool scroll) {
  const bool told = !InPhase("battle") || *live<EWarAttackInfo>;  // its panel may have been closed
  // A second click on the same house clears the selection. During the battle that holds only while
  // the panel is open: if the player closed the panel, the house is still selected here, and the
  // next click must open the panel again instead of clearing.
  mSelectedHouse = mSelectedHouse == house && told ? nullptr : house;
  MoveToCurrentBlockHouse(scroll);
  popSelectSoldier->OnCloseClick();  // it sends to the house for which it was opened
  if (InPhase("battle")) {
    soldierRoot->active(false);
    if (!mSelectedHouse) return EWarAttackInfo::OnClose();
    constexpr float inFront = -20;
    // Open only hands over the house; SetRespDlg draws the panel, so the two calls belong
    // together.
    EWarAttackInfo::Open(&node(), inFront, house, mUiMembers)
        ->SetRespDlg({this, &EWarBattleMap::OnAttackInfoReceived}, CanAttack(), IsInOppoMap());
    return;
  }
  SetOperationButtons();
  soldierRoot->active(mSelectedHouse != nullptr);
  // Cards and texts of the previous house go first, because on the opponent's side ShowMember puts
  // no new cards in their place.
  ClearSoldierCards();
  txtName->text("");
  if (mSelectedHouse) ShowMember(*mSelectedHouse->Data());
  // The set of visible buttons may have changed, so the row is arranged again.
  opRoot->Reposition();
}

void EWarBattleMap::ShowMember(EWarData::EWarMemberData& member) {
  // From now on a change of this member's troops reaches OnDataChanged, which redraws the cards.
  member.Attach(this, this);
  EWarTexts::ShowPlayer(*txtName, member.index, member.nickname);
  // The offered resources concern the opponent's houses. On the own side their frame is hidden and
  // the troops are shown instead.
  uiRes.txtGold->node().parent()->active(IsInOppoMap());
  if (!IsInOppoMap()) return InitSoldierCards();
  const EWarData::EWarReward& loot = member.win_reward;
  EWarTexts::ShowResources(uiRes, loot.gold, loot.oil, loot.iron);
}

void EWarBattleMap::SetOperationButtons() {
  const bool selected = mSelectedHouse != nullptr;
  // Troops go to other members of the own alliance, not to the player himself, and only during
  // "ready".
  const bool others = selected && !IsInOppoMap() && !IsPlayer(*mSelectedHouse->Data());
  btnView->active(selected);
  btnBattle->active(selected && CanAttack());
  btnSendSoldier->active(others && InPhase("ready"));
}

// The selected house shows what it loses from now on, and no troops can be sent there.
void EWarBattleMap::EndPreparations() {
  popSelectSoldier->OnCloseClick();
  for (const Ref<Node>& button : {btnView, btnBattle, btnSendSoldier}) button->active(false);
  // The selection is emptied first, so that the same house counts as newly chosen below and is not
  // cleared as by a second click.
  const Ref<EWarBlockHouse> selected = std::exchange(mSelectedHouse, nullptr);
  if (selected) ShowBlockHouseDetails(selected.get(), false);
}

void EWarBattleMap::MoveToCurrentBlockHouse(bool scroll) {
  MoveToBlockHouse(mSelectedHouse.get(), scroll, true);
}

void EWarBattleMap::MoveToBlockHouse(EWarBlockHouse* house, bool scroll, bool cursor) {
  // Without a house the cursor disappears and the map stays where it is.
  sprCursor->active(house && cursor);
  if (!house) return;
  const Vec3 place = house->node().localPosition();
  sprCursor->localPosition(place);
  if (!scroll) return;
  // A scroll that is still running would go on moving the panel against the new one.
  stopRoutines("scroll");
  // Brings the house to where the first one stands at rest: with the first at y -100 and this one
  // at y -700, the map moves up by 600. A house exists only on a prepared place, so the first
  // place is there.
  run(ScrollMap(0.2f, 1, {0, preplacedHouses[0].pos.y - place.y, 0}).named("scroll"));
}

Routine EWarBattleMap::ScrollMap(float delay, int steps, Vec3 to) {
  const Vec3 from = dragMapPanel->node().localPosition();
  for (int i = 1; i <= steps; ++i) {
    // Each move starts from the rest position and covers the whole way so far, so the steps do not
    // add up: from 0 to 600 in 4 steps the moves are 150, 300, 450 and 600.
    dragMapPanel->ResetPosition();
    dragMapPanel->MoveRelative(from + (to - from) * (float(i) / float(steps)));
    co_await seconds(delay);
  }
  // The last houses cannot reach the top without leaving the map's end behind, so the panel is
  // brought back within its bounds.
  dragMapPanel->RestrictWithinBounds(true);
}

void EWarBattleMap::InitSoldierCards() {
  ClearSoldierCards();
  if (!mSelectedHouse) return;
  const auto& member = mSelectedHouse->Data();
  mSoldierGrid->node().active(true);
  for (std::size_t i = 0; i < member->castle_soldiers.size(); ++i) {
    // Cards are kept and used again. With 5 at hand and 7 entries to show, 2 are made; those not
    // needed stay hidden from ClearSoldierCards.
    if (i >= mSoldierCards.size()) {
      mSoldierCards.push_back(
          QuvUIUtility::CreateInstance(pfbSoldierCard.get(), pfbSoldierCard->node().parent()));
    }
    const EWarData::EWarArmy& troops = *member->castle_soldiers[i];
    const auto row = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(troops.avatar_id));
    SoldierCard_Camp& card = *mSoldierCards[i];
    card.node().active(true);
    card.Init(nullptr, troops.avatar_id, troops.num, troops.level, row ? row->name : "");
    // The handler for removing troops is given just for the player's own house.
    if (IsPlayer(*member)) card.InitDeleteArmy({this, &EWarBattleMap::OnRemovedSoldier});
  }
  mSoldierGrid->layoutWanted = true;
  txtCapacity->text(fmt::format("{}/{}", member->SoldierCapacity(), member->total_vol));
}

void EWarBattleMap::ClearSoldierCards() {
  if (mSoldierGrid) mSoldierGrid->node().active(false);
  // Hidden and not destroyed, so that InitSoldierCards can use them again.
  for (const Ref<SoldierCard_Camp>& card : mSoldierCards) card->node().active(false);
  txtCapacity->text("");
}

void EWarBattleMap::OnDataChanged(Gof::ASubject* dt) {
  // Members selected earlier may still report their changes. Only the one on show matters, and
  // during the battle or on the opponent's side no cards are shown.
  const bool shown = mSelectedHouse && mSelectedHouse->Data().get() == dt;
  if (shown && !IsInOppoMap() && !InPhase("battle")) InitSoldierCards();
}

void EWarBattleMap::OnRemovedSoldier(int aid, int level) {
  EWarData::EWarArmy one;
  one.avatar_id = aid;
  one.level = level;
  // One request removes a single soldier of this kind and level.
  one.num = 1;
  const auto request = std::make_shared<EWarRemoveSoldierEvent>();
  request->SetSoldierArgs(one.Map());
  askBackend(this, request, [this](const auto& removed) {
    // Looked up when the answer arrives, so no pointer has to be kept while waiting.
    const auto me = MyEWarData();
    if (!me) return;
    // The troops are taken from the server's answer and not counted down here.
    me->CopyCastleSoldiers(removed->Data()->castle_soldiers);
    me->NotifyChanged();
  });
}

void EWarBattleMap::OnRequestSoldier() {
  // While the window is open it keeps the member it was opened for.
  if (mSelectedHouse && !popSelectSoldier->IsOpen()) {
    popSelectSoldier->Init(mSelectedHouse->Data());
  }
}

void EWarBattleMap::SendEWarViewEvent() {
  if (!mSelectedHouse) return;
  EWarDataManager::Instance()->LoadMapViewData(mSelectedHouse->Data()->uid,
                                               {this, &EWarBattleMap::OnEWarMapViewTrigger});
}

void EWarBattleMap::OnEWarMapViewTrigger(const std::shared_ptr<EWarData::EWarNewMapData>& dt) {
  if (const auto& fresh = dt->member_data) {
    if (const auto member = GetMemberDataByUid(fresh->uid)) {
      // The held member is updated in place, so his house and the map's lists go on sharing one
      // object.
      QELUtility::CloneSameProperties(*member, *fresh);
      member->NotifyChanged();
    }
  }
  // Must come before the battle screen opens, as CanAttack below reads this number.
  if (mPlayerData && mPlayerData->state_data) {
    mPlayerData->state_data->my_left_attacks = dt->my_left_attacks;
  }
  EWarBattleUI::Open(QuvGameManager::instance()->FriendUI->parent(), mSelectedHouse.get(),
                     mUiMembers, CanAttack());
  // Hidden, not destroyed: Reopen shows the same map again when the player returns.
  node().active(false);
}

void EWarBattleMap::OnSendEWarBattleEvent() {
  if (!mSelectedHouse) return;
  // Without an army the player gets a hint, and no battle data is asked for.
  if (!ownCity()->HasArmy()) {
    return showRedTip(Conf::LangMappingKeys::SCM_NOARMY());
  }
  const auto& member = mSelectedHouse->Data();
  if (member->can_attack <= 0) return;
  EWarDataManager::Instance()->LoadBattleData(member, {this, &EWarBattleMap::OnEWarBattleTrigger},
                                              false);
}

// The map hides only when the battle's data is ready, so it stays on show if none comes.
void EWarBattleMap::OnEWarBattleTrigger() { node().active(false); }

void EWarBattleMap::OnAttackInfoReceived(EWarAttackInfo::AtkInfoSK answer, EWarBlockHouse* house) {
  // The panel may have stepped to another house, so the map takes over its choice. It is set
  // directly, because ShowBlockHouseDetails would take the same house as a second click and close
  // the panel.
  mSelectedHouse = house;
  MoveToCurrentBlockHouse(true);
  switch (answer) {
    case EWarAttackInfo::AtkInfoSK::View:
      return SendEWarViewEvent();
    case EWarAttackInfo::AtkInfoSK::Battle:
      return OnSendEWarBattleEvent();
    case EWarAttackInfo::AtkInfoSK::Replay:
      return EWarReplayManager::Instance()->StartReplay(house->Data()->best_be_atk_battle_id,
                                                        {this, &EWarBattleMap::OnReplayReceived});
    case EWarAttackInfo::AtkInfoSK::ChangedHouse:
      // The selection and the cursor have already followed above.
      return;
  }
}

void EWarBattleMap::OnReplayReceived() { ForceClose(); }

}  // namespace EWar
