/*
 * Lets the player pick an opponent for a pet battle and spend pet coins in a shop on the same
 * screen. Open asks for the status, whose reply fills the own side, the opponents and the labels;
 * the last opponent is picked at the start. Select marks one opponent and passes it to PetManager,
 * which OnChallegeClick asks for both sides. New opponents come through a timed sequence that
 * folds the rows, swaps them and unfolds them, guarded by mUiPending. The shop and the rules cover
 * the list in turn and unfold it when they close.
 */
#include "pet_modes/pvp/UIPetSearchOppo.h"

#include "alliance/window/EmpireAndRankUI.h"
#include "config/pets/PetConfManager.h"
#include "config/pets/PetDungeonConf.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Tween.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "pet_modes/battle/PetPvpStatusData.h"
#include "pet_modes/battle/PlayerPetPvpData.h"
#include "pet_modes/cards/PetLists.h"
#include "pet_modes/cards/UIPetCard.h"
#include "pet_modes/cards/UIPetPopupDesc.h"
#include "pet_modes/line_up/UIPetPvpPickup.h"
#include "pet_modes/pvp/UIPetPlayerCard.h"
#include "pet_modes/pvp/UIPetShopItemCard.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PetSoul.h"
#include "pets/collection/PlayerInfo.h"
#include "pets/requests/SendGetPetShopListEvent.h"
#include "pets/requests/SendStartPetPvpEvent.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/UICustomQueueManager.h"

namespace QelPet {

using Conf::LangMappingKeys;

DESCRIBE(UIPetSearchOppo, Component) {
  PARTS(playerPets, oppoPets, txtRank, txtMyName, txtOppoName, txtChallengeTimes, txtPetCoin,
        goEmbattleRoot, goShopRoot, pfbPlayerCard, pfbShopCard);
  HANDLERS(OnChangeOpposClick, OnChallegeClick, OnShopClick, OnShopCloseClick, OnShopCardBuyClick,
           OnRankClick, OnInfoClick, OnInfoClose, OnCloseClick);
}

static PetManager& pets() { return *PetManager::Instance(); }

Ref<UIPetSearchOppo> UIPetSearchOppo::Open() {
  const auto screen = openScreen<UIPetSearchOppo>("pets/atlasuis", UIResName);
  if (!screen) return nullptr;
  // A flag left set would make OnChangeOpposClick ignore clicks and onEnable start ShowNewOppos.
  screen->mUiPending = false;
  screen->LoadPetPvpStatus();
  QuvUI::UICustomQueueManager::Instance()->Add(&screen->node());
  return screen;
}

void UIPetSearchOppo::LoadPetPvpStatus() {
  pets().SendGetPetPvpStatus({this, &UIPetSearchOppo::OnStatusReceived});
}

void UIPetSearchOppo::OnStatusReceived(const std::shared_ptr<PetPvpStatusData>& reply) {
  mData = reply;
  const auto& mine = mData->player;
  // The second argument tells the sides apart: true for the player's own, false for the opponent
  // in Select.
  pets().SetPlayerPetPvpData(mine, true);
  ShowOwnSide();
  // On the first reply the list does not exist yet, so Redraw finds no row; the mark still shows,
  // because it is kept in the data that ShowOppos draws afterwards.
  if (!mData->oppos.empty()) Select(mData->oppos.back());
  player().ChangeResByServerData(mData->res);
  if (mine && mine->info) {
    txtRank->text(mine->info->StrRank());
    txtMyName->text(mine->info->nickname);
  }
  ShowOppos();
}

// Before the first reply there is no data to draw. A pending change is run again from its start,
// because the last step of ShowNewOppos is what clears the flag.
void UIPetSearchOppo::onEnable() {
  if (mData) ShowOwnSide();
  if (mUiPending) run(ShowNewOppos());  // another screen came between
}

void UIPetSearchOppo::ShowOwnSide() {
  showLineUp(playerPets, mData->player.get());
  if (mData->status) txtChallengeTimes->text(fmt::format("x{}", mData->status->energy_num));
}

void UIPetSearchOppo::ShowOppos() {
  const auto onRow = [this](ZVTools::ScrollItem* row) {
    if (auto* const card = dynamic_cast<UIPetPlayerCard*>(row)) {
      card->Init(row->Data().as<std::shared_ptr<PlayerPetPvpData>>(),
                 {this, &UIPetSearchOppo::OnPlayerCardClick});
      // A battle has come between while it folded.
      if (!mUiPending) TweenScale::begin(row->node(), 0, Vec3::one());
    }
  };
  fillList(mOppoView, pfbPlayerCard.get(), pfbPlayerCard->node().parent()->parent(),
           rowsOf(mData->oppos), {.rows = 5, .keepsPlace = true}, {this, onRow});
}

// Whom the next battle is against.
void UIPetSearchOppo::Select(const std::shared_ptr<PlayerPetPvpData>& side) {
  // The old mark is cleared and redrawn before the new one is set, so one opponent at most is
  // marked. Picking the same one again works too: it is cleared, then marked once more.
  for (const auto& one : mData->oppos) {
    if (!one->isSelected) continue;
    one->isSelected = false;
    Redraw(one);
  }
  side->isSelected = true;
  pets().SetPlayerPetPvpData(side, false);
  showLineUp(oppoPets, side.get());
  if (side->info) txtOppoName->text(side->info->nickname);
  Redraw(side);
}

// A side without a row, or a list not yet filled, is skipped; the mark lives in the data and is
// drawn when the row is next set up.
void UIPetSearchOppo::Redraw(const std::shared_ptr<PlayerPetPvpData>& side) {
  const auto row = mOppoView ? mOppoView->GetScrollItem(side) : nullptr;
  if (auto* const card = dynamic_cast<UIPetPlayerCard*>(row.get())) card->RefreshUI();
}

void UIPetSearchOppo::OnPlayerCardClick(const std::shared_ptr<PlayerPetPvpData>& side) {
  // The player's own entry cannot be picked; a side without info cannot be compared and is
  // accepted.
  if (side && (!side->info || side->info->uid != player().GUID)) Select(side);
}

void UIPetSearchOppo::OnChangeOpposClick() {
  // exchange tests and sets the flag in one step, so a second click returns until the sequence
  // ends. Without data the test stops earlier and leaves the flag untouched.
  if (!mData || std::exchange(mUiPending, true)) return;
  askBackend(this, std::make_shared<SendSearchOpposEvent>(), [this](const auto& answered) {
    const auto reply = answered->Data();
    tip(reply->msg);
    mData->oppos = reply->oppos;
    // Folds the old rows, which stay in the list although mData already holds the new opponents;
    // ShowNewOppos swaps them later.
    Fold(true);
    run(ShowNewOppos());
  });
}

// The first wait of one second matches the time in Fold, so the rows are swapped while they are
// lines. With a list it takes about two seconds in all, plus two frame ends.
Routine UIPetSearchOppo::ShowNewOppos() {
  co_await seconds(1);
  co_await endOfFrame();
  ShowOppos();
  // Comes after ShowOppos, so that Redraw can find the rows of the new opponents.
  if (!mData->oppos.empty()) Select(mData->oppos.back());
  co_await endOfFrame();
  // Fold starts the opening and returns its length, 1, or 0 without a list; the flag is cleared
  // only after that wait.
  co_await seconds(Fold(false));
  mUiPending = false;
}

// Rows fold to a line and open again. Gives the time that it takes.
float UIPetSearchOppo::Fold(bool away) {
  if (!mOppoView) return 0;
  const Vec3 line{0.02f, 1, 1};
  constexpr float time = 1;
  for (const auto& row : mOppoView->ViewList()) {
    // The starting scale is set outright, so the tween runs the full way even if an earlier one
    // was cut short. A line is 2% of the width at full height.
    row->node().localScale(away ? Vec3::one() : line);
    TweenScale& fold = TweenScale::begin(row->node(), time, away ? line : Vec3::one());
    fold.easeIn = fold.easeOut = true;
  }
  return time;
}

// Rows stand still while another page covers them.
void UIPetSearchOppo::UnfoldCovered() {
  // During a pending change ShowNewOppos does the unfolding itself.
  if (mUiPending || !mOppoView) return;
  const auto& rows = mOppoView->ViewList();
  // The rows fold together, so the first one stands for the rest: an x below 1, such as 0.02,
  // means they stopped on the way.
  if (!rows.empty() && rows.front()->node().localScale().x < 1) Fold(false);
}

void UIPetSearchOppo::OnChallegeClick() {
  // The line-up opens only when PetManager holds both sides, which takes a status reply and a
  // picked opponent.
  if (pets().PlayerPvpData() && pets().OppoPvpData()) UIPetPvpPickup::Open();
}

void UIPetSearchOppo::ShowCoins() { txtPetCoin->text(std::to_string(player().pet_coin)); }

void UIPetSearchOppo::OnShopClick() {
  ShowCoins();
  askBackend(this, std::make_shared<SendGetPetShopListEvent>(), [this](const auto& answered) {
    const auto reply = answered->Data();
    tip(reply->msg);
    fillList(mShopView, pfbShopCard.get(), pfbShopCard->node().parent(), rowsOf(reply->item_list),
             {});
    // The pages are swapped in the reply, so the opponents stay in view while the shop list loads.
    goShopRoot->active(true);
    goEmbattleRoot->active(false);
  });
}

void UIPetSearchOppo::OnShopCloseClick() {
  // The page is shown before UnfoldCovered, because its rows stand still while covered.
  goEmbattleRoot->active(true);
  goShopRoot->active(false);
  UnfoldCovered();
}

void UIPetSearchOppo::OnShopCardBuyClick(Node* button) {
  // The handler gets only the button, so the card that owns it, and through it the shop item, is
  // found by walking up the nodes.
  const auto* const card = button->nearestAbove<UIPetShopItemCard>();
  const auto row =
      card ? card->Data().as<std::shared_ptr<SendGetPetShopListEvent::ShopItem>>() : nullptr;
  if (!row) return;
  // The same test greys the button in UIPetShopItemCard; here it ends in a hint with the stage to
  // clear, or with its raw id if the config has no such stage.
  if (!pets().CheckChallengeClear(row->challenge_id)) {
    const auto stage = Conf::PetConfManager::Instance()->GetDungeonConf(row->challenge_id);
    return tip(
        text::format(LangMappingKeys::notication_buy_soul_hint(),
                     {stage ? LangMappingKeys::GetStringEx(stage->name) : row->challenge_id}));
  }
  pets().SendBuyPetShopItem(
      row->item_code, {this, [this](const auto& answered) {
                         const auto reply =
                             std::static_pointer_cast<SendBuyPetShopItemEvent>(answered)->Data();
                         // Any code but 0 is a refusal: the coins are not redrawn and no success
                         // tip appears.
                         if (reply->code != 0) return tellRefusal(reply->msg, reply->code);
                         tip(reply->msg);
                         showGreenTip(LangMappingKeys::RP_Buy_InBackpack());
                         ShowCoins();
                       }});
}

void UIPetSearchOppo::OnRankClick() {
  // The tab index within the Rank group. Inside this method the name hides the helper pets().
  constexpr int pets = 4;
  const Ref<EmpireAndRankUI> ranks = QuvGameManager::instance()->empireAndRankUI;
  ranks->SetGroupTabIndex(EmpireAndRankUI::TabGroup::Rank, pets);
  ranks->Init(EmpireAndRankUI::TabGroup::Rank);
  OnCloseClick();
}

void UIPetSearchOppo::OnInfoClick() {
  // Remembers which of the two pages was open, so that OnInfoClose brings back that one and not
  // the other.
  mInfoCovers = goEmbattleRoot->active() ? goEmbattleRoot : goShopRoot;
  mInfoCovers->active(false);
  UIPetPopupDesc::Open(node().parent(), UIPetPopupDesc::UIResPvpName,
                       {this, &UIPetSearchOppo::OnInfoClose});
}

void UIPetSearchOppo::OnInfoClose() {
  if (mInfoCovers) mInfoCovers->active(true);
  UnfoldCovered();
}

// Empties the whole window queue instead of removing just this screen.
void UIPetSearchOppo::OnCloseClick() { QuvUI::UICustomQueueManager::Instance()->Clear(); }

}  // namespace QelPet
