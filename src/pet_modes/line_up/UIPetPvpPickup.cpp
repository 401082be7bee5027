/*
 * Lets the player pick pets against another player's line-up, shows rank, energy and cool-down,
 * and starts the fight. The picks sit in a local record that shares its list with the player's
 * side held by PetManager, so the battle reads what was picked without copying it over. A
 * challenge first saves a changed line-up, then fills the battle data, then asks the backend; a
 * fight goes on through EnterBattle, and the scene changes in OnCovered. Closing the screen saves
 * a changed line-up as well.
 */
#include "pet_modes/line_up/UIPetPvpPickup.h"

#include "battle_session/replay/BattleData.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "pet_modes/battle/PetPvpStatusData.h"
#include "pet_modes/battle/PlayerPetPvpData.h"
#include "pet_modes/cards/PetLists.h"
#include "pet_modes/cards/UIPetPopupDesc.h"
#include "pet_modes/line_up/PickupEmModePets.h"
#include "pet_modes/line_up/UIPetDefenceView.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerInfo.h"
#include "pets/fighting/BattlePet.h"
#include "pets/fighting/PetData.h"
#include "pets/requests/SendStartPetPvpEvent.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/dialogs/DialogUI.h"
#include "ui/texts_and_pictures/AutoRefreshCoolDown.h"
#include "ui/windows/UICustomQueueManager.h"

namespace QelPet {

using Conf::LangMappingKeys;

DESCRIBE(UIPetPvpPickup, UIPetPickup) {
  PARTS(cOppoCardRoot, btnClearCd, txtRank, txtMyName, txtOppoName, btnSaveDefense, txtCd,
        txtChallengeTimes);
  HANDLERS(OnClearCdClick, OnBuyChallegeClick, OnUploadDefensePetsToServer);
}

// Energy and cool-down; none before the backend has told them.
static PlayerPetBuyData* state() {
  // The pointer is borrowed from the status record. Fetch it again in callbacks that run later, as
  // RefreshUI does, instead of capturing it.
  const auto& told = PetManager::Instance()->PetPvpStatus();
  return told ? told->status.get() : nullptr;
}

static void ask(const DialogUI::deResult& handler, const char* title, const std::string& question) {
  askPlayer(handler, question, LangMappingKeys::GetString(title), LangMappingKeys::DC_YES(),
            LangMappingKeys::DC_NO());
}

Ref<UIPetPvpPickup> UIPetPvpPickup::Open() {
  const auto screen = NewUI<UIPetPvpPickup>("pets/atlasuis", "UIPetPvpPickup");
  if (screen) screen->Show();
  return screen;
}

// Clears the mark that EnterBattle sets and OnChallegeClick tests, and fills the texts before the
// screen joins the window queue.
void UIPetPvpPickup::Show() {
  mUiPending = false;
  RefreshUI();
  InitDesc();
  QuvUI::UICustomQueueManager::Instance()->Add(&node());
}

int UIPetPvpPickup::MaxPickupNum() const { return PetManager::Instance()->MaxPets(); }

void UIPetPvpPickup::InitSelectCards() {
  UIPetPickup::InitSelectCards();
  // The opponent's cards are gathered once. A later call finds mOppoCards filled and only shows
  // the line-up on them again.
  const Node* const row = node().find(cOppoCardRoot);
  if (mOppoCards.empty() && row) {
    for (UIPetCard* const card : row->allBelow<UIPetCard>()) mOppoCards.emplace_back(card);
  }
  showLineUp(mOppoCards, PetManager::Instance()->OppoPvpData().get());
}

// It shares the list of the player's side: what is picked counts at once.
void UIPetPvpPickup::LoadEmModeData() {
  // If the side has no list yet, the record keeps the pets it was made with, and
  // OnEmModeDataChanged hands them to the side later.
  const auto record = std::make_shared<PickupEmModePets>();
  const auto& side = PetManager::Instance()->PlayerPvpData();
  if (side && side->pet_battle_list) record->pets = side->pet_battle_list;
  SetLocalEmModeData(record);
}

void UIPetPvpPickup::OnEmModeDataChanged() {
  const auto& side = PetManager::Instance()->PlayerPvpData();
  // Hands over the list itself, not its pets. It changes something only while the side holds no
  // list or a different one.
  if (side && LocalBattleData()) side->pet_battle_list = LocalBattleData()->pets;
}

void UIPetPvpPickup::CheckChallengeStatus() {
  // A player with few pets need not fill each place: with 5 places and 3 pets owned, wanted is 3,
  // so 3 picks are enough. If there is no list of owned pets, wanted is 0 and both buttons show.
  const auto* const owned = PetManager::Instance()->PlayerPetItems();
  const int wanted = std::min(mMaxPickupNum, owned ? static_cast<int>(owned->size()) : 0);
  const bool ready = CurPickupNum() >= wanted;
  if (!mBtnChallenge) mBtnChallenge = node().find(cBtnRoot);
  if (mBtnChallenge) mBtnChallenge->active(ready);
  if (btnSaveDefense) btnSaveDefense->active(ready);
}

void UIPetPvpPickup::RefreshUI() {
  const auto* const told = state();
  // Before the status is known, the button and texts keep what they show.
  if (!told) return;
  // Clearing is offered only while there is something to clear: with next_attack_ts 1060 the
  // button shows at 1000 and is gone at 1060.
  btnClearCd->active(serverNow() < told->next_attack_ts);
  CountDown(told->next_attack_ts);
  txtChallengeTimes->text(fmt::format("x{}", told->energy_num));
}

void UIPetPvpPickup::CountDown(int end) {
  auto* const countdown = QuvUI::AutoRefreshCoolDown::AddCoolDown(txtCd);
  countdown->SetEndTime(end);
  // RefreshUI decides about the clear button only when it is called, so the end of the countdown
  // has to hide it here.
  countdown->SetCompleteDlg({this, [this] {
                               txtCd->text("");
                               btnClearCd->active(false);
                             }});
}

void UIPetPvpPickup::InitDesc() {
  const auto& mine = PetManager::Instance()->PlayerPvpData();
  const auto& other = PetManager::Instance()->OppoPvpData();
  // Each side is checked by itself, so one missing record leaves only its own labels as they were.
  // The rank goes through RankText, which a derived screen can override.
  if (mine && mine->info) {
    txtRank->text(RankText(mine->info->rank));
    txtMyName->text(mine->info->nickname);
  }
  if (other && other->info) txtOppoName->text(other->info->nickname);
}

std::string UIPetPvpPickup::RankText(int rank) const { return std::to_string(rank); }

// Needs both side records to be there. The player's pets come from the side record and not from
// LocalBattleData, so a changed line-up must have been handed over before this runs.
void UIPetPvpPickup::TakeLineUps() {
  const auto battle = PlayerManager::instance()->battleData;
  battle->BattlePets(PetManager::Instance()->PlayerPvpData()->PvpBattlePets());
  battle->OppoPets(PetManager::Instance()->OppoPvpData()->PvpBattlePets());
}

void UIPetPvpPickup::OnChallegeClick() {
  if (mUiPending || !state()) return;
  // With energy 0 the click turns into an offer to buy and nothing is started. Even after a yes,
  // the player has to press challenge again.
  if (state()->energy_num < 1) {
    const auto answer = [this](bool yes) {
      if (yes) OnBuyChallegeClick();
    };
    return ask(
        {this, answer}, "Pvp_OutOfChallenge",
        text::format(LangMappingKeys::EWAR_DC_BUY_ATTACK_CHANCE(), {state()->buy_energy_cost}));
  }
  // The order matters: a changed line-up is handed to the side here, and TakeLineUps then reads it
  // from there. The save is sent in the background, so the start request does not wait for it and
  // carries the pets itself.
  SendBattlePetToServer();
  TakeLineUps();
  const auto request = std::make_shared<SendStartPetPvpEvent>();
  request->SetData(*LocalBattleData()->pets);
  askBackend(this, request, [this](const auto& answered) {
    const auto reply = answered->Data();
    tip(reply->msg);
    OnStarted(reply->target_status > 0);
  });
}

// Another attack on the opponent makes the player confirm first. On a no, the screen stays open
// and EnterBattle never sets mUiPending.
void UIPetPvpPickup::OnStarted(bool otherIsAttacked) {
  if (!otherIsAttacked) return EnterBattle();
  const auto answer = [this](bool yes) {
    if (yes) EnterBattle();
  };
  ask({this, answer}, "DC_Message", LangMappingKeys::notication_oppo_beattacked_hint());
}

void UIPetPvpPickup::EnterBattle() {
  // Further challenge clicks are ignored while the clouds close.
  mUiPending = true;
  SnsGameManager::instance()->battleType = SnsGameManager::BattleType::PetPvp;
  const Ref<CloudFadeUI> clouds = CloudFadeUI::instance();
  // Set before the fade begins, so that its end finds OnCovered in place.
  clouds->animEndDelegate = {this, &UIPetPvpPickup::OnCovered};
  clouds->FadeIn();
}

// Runs under the clouds, where the change of scene cannot be seen. The enter event goes out
// without waiting for its answer.
void UIPetPvpPickup::OnCovered() {
  askInBackground(std::make_shared<SendPetPvpEnterEvent>());
  QuvGameManager::instance()->BuildToPetPvp();
  ClearUI();
}

void UIPetPvpPickup::OnBuyChallegeClick() {
  PetManager::Instance()->SendBuyPvpEnergy({this, [this](const auto& reply) {
                                              if (reply->code != 0)
                                                return tellRefusal(reply->msg, reply->code);
                                              // The reply's data go to the player before RefreshUI
                                              // reads the status again. A refusal leaves above, so
                                              // nothing is redrawn then.
                                              player().SyncCheckServerData(reply->res);
                                              tip(reply->msg);
                                              RefreshUI();
                                            }});
}

void UIPetPvpPickup::OnClearCdClick() {
  if (!state()) return;
  const auto answer = [this](bool yes) {
    if (!yes) return;
    // RefreshUI follows both outcomes here, so the countdown and button are set from the current
    // status after a refusal too.
    const auto cleared = [this](const auto& reply) {
      reply->code == 0 ? tip(reply->msg) : tellRefusal(reply->msg, reply->code);
      RefreshUI();
    };
    PetManager::Instance()->SendClearPvpCd({this, cleared});
  };
  ask({this, answer}, "ITEM_ClearCD",
      text::format(LangMappingKeys::ITEM_WarningClearCD(), {state()->buy_cd_cost}));
}

void UIPetPvpPickup::SendBattlePetToServer() {
  const auto lineUp = LocalBattleData();
  if (!lineUp || !lineUp->IsChanged()) return;
  OnEmModeDataChanged();
  // Cleared before the answer comes, so that closing the screen right after a challenge does not
  // send the same line-up twice. A refusal marks it changed again and the next call retries.
  lineUp->IsChanged(false);
  const auto request = std::make_shared<SendSaveAttackListEvent>();
  request->SetData(*lineUp->pets);
  if (ForChampionship()) request->SetChampionApiName();
  // The handler is tied to the record and not to this screen, since the answer can arrive after
  // OnCloseClick has closed it.
  request->WhenRefused({lineUp, [lineUp = lineUp.get()] { lineUp->IsChanged(true); }});
  askInBackground(request);
}

void UIPetPvpPickup::OnCloseClick() {
  SendBattlePetToServer();
  UIPetPickup::OnCloseClick();
}

// The pets on the cards would stand before the words.
void UIPetPvpPickup::OnInfoClick() {
  std::vector<Ref<Node>> rows;
  // The parent of a list's first card stands for the whole row. An empty list has no first card
  // and is passed over.
  for (const auto* const cards : {&mSelCards, &mOppoCards}) {
    if (!cards->empty()) rows.emplace_back(cards->front()->node().parent());
  }
  const auto show = [rows](bool shown) {
    for (const auto& row : rows) row->active(shown);
  };
  show(false);
  UIPetPopupDesc::Open(
      node().parent(),
      ForChampionship() ? UIPetPopupDesc::UIResPetChampionName : UIPetPopupDesc::UIResPvpName,
      {this, [show] { show(true); }});
}

// Hides this screen without closing it and sends nothing, so a changed line-up still waits for
// SendBattlePetToServer.
void UIPetPvpPickup::OnUploadDefensePetsToServer() {
  node().active(false);
  if (ForChampionship()) {
    UIPetDefenceView::Open("UIPetChampionDefence", PetManager::Instance()->BattleSk());
  } else {
    UIPetDefenceView::Open("UIPetPvpDefence", EBattleSk::Pvp);
  }
}

}  // namespace QelPet
