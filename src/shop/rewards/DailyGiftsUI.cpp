/*
 * Runs the daily gifts window: one live instance with a card per day and, if present, an
 * achievement card. Clicks to accept become requests, and the answers to Ask meet in
 * OnSnsDailyDataReceived, which tells them apart by type. The login answer has to come first,
 * since it builds the cards and sets dailyRewards, which the two claims then change in place
 * instead of asking again. Count works out the days from it, RefreshCards redraws the cards, and
 * Fly sends claimed resources to the HUD.
 */
#include "shop/rewards/DailyGiftsUI.h"

#include "api/player/UpdateMissionEvent.h"
#include "config/core/GameSettingsConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/camera/Camera.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "engine/widgets/Tween.h"
#include "game/AtHand.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QuvGameManager.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGlobal.h"
#include "shop/rewards/DailyAssets.h"
#include "shop/rewards/DailyCardUI.h"
#include "shop/rewards/DailyGiftChooser.h"
#include "ui/hud/BuildUI.h"
#include "ui/hud/CommomUI.h"
#include "ui/windows/PrefabAssets.h"

using Conf::LangMappingKeys;

// Where `block` covers the target, which another camera may show.
static Vec3 acrossCameras(const Node& target, const Node& block) {
  // The way between two cameras goes over the screen; if one of them is missing, the position is
  // used as it is.
  const Camera* const from = Camera::drawing(target.layer);
  const Camera* const to = Camera::drawing(block.layer);
  return from && to ? to->toWorld(from->toScreen(target.position())) : target.position();
}

DESCRIBE(DailyGiftsUI, QuvUIBase) {
  PARTS(dailyGiftsGrid, pfbCard, animDuration, giftGold, giftOil, giftGem, contextRoots, moveStamp,
        acceptClr, mAchieveCard);
  HANDLERS(OnDailyCardUIClick, OnAchieveClick, OnClickClose, OnSnsDailyDataReceived);
}

Ref<DailyGiftsUI> DailyGiftsUI::Open(Node* root, const Action& onRewards) {
  if (const Ref<DailyGiftsUI> window = *live<DailyGiftsUI>) {
    // An answer is good for a day. mKnownOn is 0 until the first one arrives, so opening again
    // before that asks once more.
    if (window->mKnownOn == DailyGiftChooser::Today()) {
      window->mDlgRewards = onRewards;
      window->InitGiftDatas(window->dailyRewards);
      window->RefreshUI();
    } else {
      window->Init(onRewards);
    }
    return window;
  }
  *live<DailyGiftsUI> = Node::instantiate(PrefabAssets::Instance()->prefabDailyGifts.get(), root);
  (*live<DailyGiftsUI>)->node().localPosition({});
  (*live<DailyGiftsUI>)->node().localScale(Vec3::one());
  (*live<DailyGiftsUI>)->node().active(true);
  (*live<DailyGiftsUI>)->Init(onRewards);
  return *live<DailyGiftsUI>;
}

void DailyGiftsUI::onStart() {
  QuvUIBase::onStart();
  mCommomUI = QuvGameManager::instance()->commomUI;
  mBuildUI = QuvGameManager::instance()->buildUI;
  // The three flying blocks have to be direct children of this node, because Fly sets their local
  // positions in its space.
  mAnimRoot = giftGold->node().parent();
  mAnimRoot->active(false);
}

void DailyGiftsUI::Init(const Action& onRewards) {
  mDlgRewards = onRewards;
  if (mAchieveCard) mAchieveCard->evtOnAcceptClick = {this, &DailyGiftsUI::OnAchieveClick};
  Ask(std::make_shared<DailyLoginRewardEvent>());
}

void DailyGiftsUI::Ask(const std::shared_ptr<ZVSnsEvent>& request) {
  askBackendForAnyAnswer(this, request,
                         [this](const auto& answered) { OnSnsDailyDataReceived(answered); });
}

void DailyGiftsUI::MakeCards() {
  for (const auto& row : DailyAssets::Instance()->dailyCfgs) {
    DailyCardUI* const card = Node::instantiate(pfbCard.get(), &dailyGiftsGrid->node());
    card->node().active(true);
    card->evtOnAcceptClick = {this, &DailyGiftsUI::OnDailyCardUIClick};
    card->setDailyConfig(row);
    // Kept in table order; InitGiftDatas turns the index of a card into a scroll distance.
    mGiftCards.emplace_back(card);
  }
  dailyGiftsGrid->layout();
}

void DailyGiftsUI::RefreshCards() {
  mClickedCard = nullptr;
  if (mAchieveCard) {
    mAchieveCard->node().active(true);
    mAchieveCard->Show(dailyRewards->achieve);
  }
  for (const Ref<DailyCardUI>& card : mGiftCards) {
    // initData returns true for the due card; after a claim rewardDay is -1 and mClickedCard stays
    // null.
    if (card && card->initData(*dailyRewards, rewardDay, nextRewardDay)) mClickedCard = card;
  }
}

// What storages cannot hold is lost.
void DailyGiftsUI::Take(const DailyReceiveRewardEvent::Rewards& reply) {
  PlayerData& player = ::player();
  // Read before the sync, so that the report below holds what the player gained, not what the gift
  // promised.
  const int gold = player.GetGold(), food = player.GetFood();
  player.SyncCheckServerData({.oil = reply.oil, .gold = reply.gold});
  if (Conf::GameSettingsConfManager::Instance()->HasToggle("HasCheckGoldFood")) {
    // dailyRewards->day is already the day just claimed, because the claim was booked before Take.
    SnsGlobal::instance()->DailyLoginReward(dailyRewards->day, player.GetGold() - gold,
                                            player.GetFood() - food);
  }
  if (reply.gem > 0) player.InitGem(reply.gem);
  for (const auto& item : reply.items) ItemDataManager::Instance()->setRecvItem(item);
}

// What was in the card goes to its places in the HUD.
void DailyGiftsUI::Fly(const DailyCardUI& card) {
  if (!mCommomUI || !mBuildUI) return;
  mAnimRoot->active(true);
  struct Flight {
    const Ref<SystemGiftBlockUI>&from, &block;
    int id;
    const Ref<Label>& to;
  };
  for (const Flight& flight : {Flight{card.giftGold, giftGold, GID_GOLD, mCommomUI->GoldNumTxt},
                               Flight{card.giftOil, giftOil, GID_FOOD, mCommomUI->FoodNumTxt},
                               Flight{card.giftGem, giftGem, GID_DIAMOND, mBuildUI->GemNumTxt}}) {
    Node& block = flight.block->node();
    // setDailyConfig hid the blocks of resources that the day does not give, so those stay behind.
    const bool flies = flight.from->node().active();
    block.active(flies);
    if (!flies) continue;
    flight.block->Init(flight.id, card.getGiftValue(flight.id));
    const Vec3 start = mAnimRoot->toLocal(flight.from->node().position());
    block.localPosition({start.x, start.y, 0});
    const Vec3 end = mAnimRoot->toLocal(acrossCameras(flight.to->node(), block));
    TweenPosition& slide = TweenPosition::begin(block, animDuration, {end.x, end.y, 0});
    slide.easeIn = slide.easeOut = true;
    // The flights share one duration, so the first to end may hide the root for the rest.
    slide.finished = {this, [this](Tween*) { mAnimRoot->active(false); }};
  }
}

void DailyGiftsUI::OnDailyCardUIClick(DailyCardUI* card) {
  // An item counts as one cell whatever its stack: with 3 items and 2 free cells the request is
  // not sent.
  if (ItemDataManager::Instance()->EmptyCellNumber() < card->ItemNumber()) {
    return tellPlayer({this, [](bool ok) { ZVTools::ZVGdb::L("onBagFullConfirm=>", ok); }},
                      LangMappingKeys::ITEM_BagFullHint());
  }
  Ask(std::make_shared<DailyReceiveRewardEvent>());
}

void DailyGiftsUI::OnAchieveClick(DailyAchieveCardUI* /*card*/) {
  Ask(std::make_shared<DailyAchieveEvent>());
}

void DailyGiftsUI::OnClickClose() { Close(false); }

void DailyGiftsUI::OnSnsDailyDataReceived(const std::shared_ptr<ZVSnsEvent>& request) {
  const auto refuse = [](int code) {
    showTip(text::format(LangMappingKeys::ITEM_WarningGift(), {code}));
  };
  if (const auto state = std::dynamic_pointer_cast<DailyLoginRewardEvent>(request)) {
    if (state->CodeErr() != 0) return tellRefusal(*state);
    // The cards have to exist before InitGiftDatas, which refreshes them and looks for the due
    // one.
    if (mGiftCards.empty()) MakeCards();
    mKnownOn = DailyGiftChooser::Today();
    InitGiftDatas(state->RecvReward());
    RefreshUI();
  } else if (const auto claim = std::dynamic_pointer_cast<DailyReceiveRewardEvent>(request)) {
    const auto reply = claim->RecvReward();
    if (reply->code != 0) return refuse(reply->code);
    const int days = static_cast<int>(DailyAssets::Instance()->dailyCfgs.size());
    // Books the claim without a new login request: with 7 days, 3 becomes 4, 7 becomes 1 and -1
    // becomes 1. This is the day Count had named as due, and interval 0 then makes it report none.
    dailyRewards->day = std::max(dailyRewards->day, 0) % days + 1;
    dailyRewards->interval = 0;
    DailyGiftChooser::Count(*dailyRewards, rewardDay, nextRewardDay);
    acceptRewards();
    Take(*reply);
    mDlgRewards();
  } else if (const auto achieve = std::dynamic_pointer_cast<DailyAchieveEvent>(request)) {
    const auto reply = achieve->RecvReward();
    if (reply->code != 0) return refuse(reply->code);
    player().ChangeResByServerData(reply->res);
    for (const auto& item : reply->items) ItemDataManager::Instance()->setRecvItem(item);
    // A negative value makes the achievement card show its gift as taken.
    dailyRewards->achieve = -1;
    RefreshCards();
  }
}

void DailyGiftsUI::InitGiftDatas(const std::shared_ptr<DailyLoginRewardEvent::Rewards>& reply) {
  dailyRewards = reply;
  DailyGiftChooser::Count(*dailyRewards, rewardDay, nextRewardDay);
  RefreshCards();
  const auto due = std::ranges::find(mGiftCards, mClickedCard);
  if (!mClickedCard || due == mGiftCards.end() || due == mGiftCards.begin()) return;
  contextRoots->reset();
  // The offset counts from the start, hence the reset; the fourth card, index 3, gives 3 * 120 =
  // 360 with the default moveStamp.
  contextRoots->move({0, moveStamp * static_cast<float>(due - mGiftCards.begin()), 0});
  contextRoots->bringInside(true);
}

void DailyGiftsUI::RefreshUI() { QuvUIBase::Open(true); }

void DailyGiftsUI::acceptRewards() {
  // RefreshCards clears mClickedCard, so the claimed card is kept here for the flight.
  const Ref<DailyCardUI> claimed = mClickedCard;
  RefreshCards();
  if (claimed) Fly(*claimed);
  mClickedCard = nullptr;
}
