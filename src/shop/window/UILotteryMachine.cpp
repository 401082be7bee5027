/*
 * Runs a prize wheel whose marker steps from cell to cell until it reaches the gift that the
 * server drew. onFrame drives it by mStatus: gift lists are fetched, cells built, then a click
 * leads through Sloting and Lottery to Done. The request for the draw runs beside the motion, and
 * OnDrawn passes its prize on through mGainItems. mDraw names the draw that the wheel is turning
 * for, so a late answer still updates the bag but no longer moves the wheel.
 */
#include "shop/window/UILotteryMachine.h"

#include "config/items/ConsumableConf.h"
#include "core/logs/ZVGdb.h"
#include "engine/anim/Particles.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/scenes/QuvGameManager.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemConfig.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "shop/window/LotteryAssets.h"
#include "shop/window/RequestLotteryItems.h"
#include "shop/window/ShopUI.h"
#include "shop/window/UILotteryRef.h"
#include "ui/grids/UICircleGrid.h"

using Conf::LangMappingKeys;

#include "core/json/EnumExAttribute.h"

DESCRIBE_ENUM(UILotteryMachine_CoinType) {
  MEMBERS(bronze, sliver, gold);
  MARK(bronze, EnumExAttribute{"2040001"});
  MARK(sliver, EnumExAttribute{"2040002"});
  MARK(gold, EnumExAttribute{"2040003"});
}

DESCRIBE_ENUM(UILotteryMachine_LottterySk) {
  MEMBERS(None, Init, RequestGifts, Waiting, Ready, Sloting, Lottery, Done);
}

DESCRIBE(UILotteryMachine, Component) {
  PARTS(rootDisplayGo, rootPrompt, rootGifts, slotVernier, speed, txtNextRenewalTime, txtCoins,
        sprCoinIcon, ptAnimator, renewCounter, LotteryInfoView);
  HANDLERS(OpenBronzeSlot, OpenSliverSlot, OpenGoldSlot, OnSlotClick, OnMultiSlotClick,
           OnPromptClose, OnEnterShop, OnCloseClick, OnReturnClick, OnLotteryInfoClick,
           OnLotterInfoClose);
}

static std::string CodeOf(UILotteryMachine::CoinType coin) {
  // Relies on the enum values running in the order of the codes: with sliver at 1 this gives
  // 2040002, as marked above.
  return std::to_string(2040001 + int(coin));
}

Ref<UILotteryMachine> UILotteryMachine::Instance() { return *live<UILotteryMachine>; }

void UILotteryMachine::onWake() { *live<UILotteryMachine> = this; }

void UILotteryMachine::onStart() {
  if (LotteryInfoView) LotteryInfoView->active(false);
  float fastest = 0;
  for (const CurveKey& key : speed.keys) {
    // Finds the first key with the highest speed. With speeds 0, 0.5 and 0.5 at times 0, 2 and 4
    // the result is 2, because an equal value does not replace the earlier one.
    if (key.value <= fastest) continue;
    fastest = key.value;
    mMaxSpeedTime = key.time;
  }
}

void UILotteryMachine::onDestroy() { OnCloseClick(); }

void UILotteryMachine::OpenBronzeSlot() { OpenKind(CoinType::bronze); }

void UILotteryMachine::OpenSliverSlot() { OpenKind(CoinType::sliver); }

void UILotteryMachine::OpenGoldSlot() { OpenKind(CoinType::gold); }

void UILotteryMachine::OpenKind(CoinType coin) {
  // This item mainly carries the code. CheckNextCoin replaces it with a stack from the bag when
  // there is one.
  OpenSlot(ItemDataManager::Instance()->newDefaultItem(CodeOf(coin), 0));
}

void UILotteryMachine::OpenSlot(const std::shared_ptr<Inv::Item>& coin) {
  if (!coin) return;
  rootDisplayGo->active(true);
  // Cuts the tie to a draw still under way, so that its answer cannot stop the wheel that is
  // opened now.
  LeaveWheel();
  mSelLottery = coin;
  mStatus = LottterySk::RequestGifts;
  mCurCoins =
      ItemDataManager::Instance()->getSameItemsByCode("", coin->item_code, Inv::Item::InTheBag, 0);
  rootPrompt->active(false);
  SetPartices(false);
  ShowCoin(coin->item_code);
  CheckNextCoin();
  if (mCurCoins.empty()) ZVTools::ZVGdb::L("You have no coin in bag, " + coin->item_code);
}

void UILotteryMachine::ShowCoin(const std::string& code) {
  const auto row = ItemDataManager::Instance()->getItemConfigByCode(code);
  if (row && sprCoinIcon) sprCoinIcon->picture(row->sprite);
}

// The last stack that is not empty pays next.
void UILotteryMachine::CheckNextCoin() {
  mLeftCoins = ItemDataManager::Instance()->getLeftNumber(mCurCoins);
  for (const auto& coin : mCurCoins) {
    // With stacks of 3, 0 and 2 the third one pays. When all are empty the old coin stays, and its
    // code still selects the gifts to show.
    if (coin->stack >= 1) mSelLottery = coin;
  }
  UIRefresh();
}

void UILotteryMachine::UIRefresh() {
  // Reads 0 before the first reply and once the time has passed, never a negative number.
  const int left = mServerData ? std::max(0, mServerData->nextTime - serverNow()) : 0;
  txtNextRenewalTime->text(text::format(LangMappingKeys::Lottery_NextRenewalTime(),
                                        {QELUtility::ConvertToString(left)}));
  txtCoins->text(std::to_string(mLeftCoins));
}

void UILotteryMachine::onFrame() {
  if (!rootDisplayGo->active()) return;
  // The texts are renewed only once in renewCounter frames, not on each one.
  if (++mCounter >= renewCounter) {
    mCounter = 0;
    UIRefresh();
  }
  if (mStatus == LottterySk::RequestGifts) {
    SendRequestEvent();
  } else if (mStatus == LottterySk::Init) {
    FillTargetItems();
    mStatus = LottterySk::Ready;
  } else if (mStatus == LottterySk::Sloting) {
    mCurTime += Clock::frameTime();
    // Past the peak the time is held there, so the wheel keeps its top speed while the answer is
    // awaited.
    Advance(std::min(mCurTime, mMaxSpeedTime));
    // Two conditions end this phase: the peak is reached and the prize is known. Whichever comes
    // first waits for the other.
    if (mCurTime < mMaxSpeedTime || mGainItems.empty()) return;
    mGainItemCode = mGainItems.front();
    mGainItems.erase(mGainItems.begin());
    mStatus = LottterySk::Lottery;
  } else if (mStatus == LottterySk::Lottery) {
    // Compares only after a step, so the wheel stops just as the marker enters a cell. The gifts
    // are compared as pointers, which works because SearchLotteryGift returns the cell's own gift.
    if (!Advance(mMaxSpeedTime)) return;
    if (mUiLotteryRefs[std::size_t(mCurLottery)]->Gift() == mGainItemCode) Congratulate();
  } else if (mStatus == LottterySk::Done) {
    if (!ptAnimator.empty() && ptAnimator[0] && ptAnimator[0]->stopped()) SetPartices(false);
  }
}

void UILotteryMachine::Congratulate() {
  showGreenTip(LangMappingKeys::Lottery_Congratulation());
  SetPartices(true);
  mStatus = LottterySk::Done;
}

// One cell at most; true when it moved.
bool UILotteryMachine::Advance(float time) {
  if (mUiLotteryRefs.empty()) return false;
  mStep += speed.at(time);
  // At a speed of 0.4 the sum goes 0.4, 0.8, 1.2: the third call moves one cell and carries 0.2
  // over. As no call moves two cells, the drawn gift cannot be jumped over.
  if (mStep <= 1) return false;
  mStep -= 1;
  mCurLottery = (mCurLottery + 1) % int(mUiLotteryRefs.size());
  slotVernier->position(mUiLotteryRefs[std::size_t(mCurLottery)]->node().position());
  return true;
}

void UILotteryMachine::SendRequestEvent() {
  // Until nextTime the lists at hand are used again, and no request is sent.
  if (mServerData && serverNow() < mServerData->nextTime) {
    mStatus = LottterySk::Init;
    return;
  }
  // Set before asking, since onFrame would otherwise send another request on the next frame.
  mStatus = LottterySk::Waiting;
  askBackend(this, std::make_shared<RequestLotteryItems>(), [this](const auto& lists) {
    mServerData = lists->Data();
    // If the machine was closed meanwhile, the status is None and must stay so; the lists are kept
    // for the next opening.
    if (mStatus == LottterySk::Waiting) mStatus = LottterySk::Init;
    UIRefresh();
  });
}

std::vector<UILotteryMachine::Gift> UILotteryMachine::LotteryGifts() const {
  const std::string& coin = mSelLottery->item_code;
  if (coin == CodeOf(CoinType::bronze)) return mServerData->bronzeGifts;
  if (coin == CodeOf(CoinType::sliver)) return mServerData->sliverGifts;
  if (coin == CodeOf(CoinType::gold)) return mServerData->goldGifts;
  // A coin of another code gives a wheel without cells, on which Advance does not move.
  return {};
}

void UILotteryMachine::FillTargetItems() {
  if (!mServerData || !mSelLottery) return;
  ClearUILotteryRefs();
  for (const Gift& gift : LotteryGifts()) {
    const Ref<UILotteryRef> cell = UILotteryRef::Create(gift);
    cell->node().parent(&rootGifts->node(), false);
    cell->UIRefresh();
    mUiLotteryRefs.push_back(cell);
  }
  rootGifts->Reposition();
}

void UILotteryMachine::ClearUILotteryRefs() {
  for (const Ref<UILotteryRef>& cell : std::exchange(mUiLotteryRefs, {})) {
    if (cell) cell->node().destroy();
  }
}

void UILotteryMachine::OnSlotClick() {
  if (mLeftCoins < 1) {
    rootPrompt->active(true);
  } else {
    StartSlot();
  }
}

void UILotteryMachine::OnMultiSlotClick() { StartSlot(); }

void UILotteryMachine::StartSlot() {
  // Clicks during a turn or while the gifts load are ignored, so one turn sends one coin.
  if (mStatus != LottterySk::Ready && mStatus != LottterySk::Done) return;
  mCurLottery = 0;
  mCurTime = mStep = 0;
  SetPartices(false);
  mGainItemCode = nullptr;
  mStatus = LottterySk::Sloting;
  // Comes last, so that a refusal which sets Ready is not overwritten by Sloting.
  SendUseEvent();
}

void UILotteryMachine::SendUseEvent() {
  const auto request = std::make_shared<UseLotteryItem>();
  request->SetData(mSelLottery->item_guid, mServerData->time);
  // The refusal handler has to be in place before the request goes out.
  TurnFor(request);
  askInBackground(this, request, [this](const auto& drawn) { OnDrawn(drawn, drawn->Data()); });
}

// The wheel stands when the coin is refused or no answer comes, so that the player can try again.
void UILotteryMachine::TurnFor(const std::shared_ptr<ZVSnsEvent>& request) {
  mDraw = request;
  // The handler keeps a bare pointer and only compares it. A shared one, held by the request's own
  // handler, would keep the request alive. A refusal of an older draw does not match mDraw and
  // leaves the wheel alone.
  request->WhenRefused({this, [this, asked = request.get()] {
                          if (mDraw.get() == asked) mStatus = LottterySk::Ready;
                        }});
}

void UILotteryMachine::LeaveWheel() {
  mDraw = nullptr;
  mGainItems.clear();
}

UILotteryMachine::Gift UILotteryMachine::SearchLotteryGift(int uid) const {
  for (const Ref<UILotteryRef>& cell : mUiLotteryRefs) {
    if (cell->Gift()->uid == uid) return cell->Gift();
  }
  // Null means that the prize is not among the cells; OnDrawn then ends the turn without a search.
  return nullptr;
}

// The coin is gone and the prize is in a mail, whether the player still looks on or has closed the
// machine. A prize that the wheel does not show stops it at once.
void UILotteryMachine::OnDrawn(const std::shared_ptr<ZVSnsEvent>& request,
                               const std::shared_ptr<UseLotteryItem_LotteryData>& reply) {
  if (!reply || reply->code != 0) return showTip(LangMappingKeys::Lottery_Error());
  mServerData->nextTime = reply->next_time;
  if (reply->use_item) ItemDataManager::Instance()->removeItemWithCheck(reply->use_item);
  // Runs after the removal, so the count and the next stack already reflect the spent coin.
  CheckNextCoin();
  SnsGameManager::instance()->UpdateAllMails();
  // What stands above applies to each accepted answer; what follows only to the draw that the
  // wheel is still turning for.
  if (request != mDraw) return;
  if (const Gift gift = SearchLotteryGift(reply->drop_item)) {
    mGainItems.push_back(gift);
  } else {
    Congratulate();
  }
}

void UILotteryMachine::SetPartices(bool play) {
  for (const Ref<Particles>& effect : ptAnimator) {
    if (!effect) continue;
    effect->node().active(play);
    if (play) effect->play();
  }
}

void UILotteryMachine::OnPromptClose() { rootPrompt->active(false); }

void UILotteryMachine::OnCloseClick() {
  mStatus = LottterySk::None;
  LeaveWheel();
  // The parts are checked because onDestroy also comes through here, when they may be gone.
  if (rootPrompt) rootPrompt->active(false);
  SetPartices(false);
  if (rootDisplayGo) rootDisplayGo->active(false);
}

void UILotteryMachine::OnReturnClick() { OnCloseClick(); }

void UILotteryMachine::OnEnterShop() {
  OnCloseClick();
  auto* const shop = QuvGameManager::instance()->ShopUI->get<ShopUI>();
  // Init ends on the first menu, so the page has to be chosen after it.
  shop->Init();
  shop->OnHeroAndEquipmentClick();
}

void UILotteryMachine::OnLotteryInfoClick() {
  if (LotteryInfoView) LotteryInfoView->active(true);
}

void UILotteryMachine::OnLotterInfoClose() {
  if (LotteryInfoView) LotteryInfoView->active(false);
}
