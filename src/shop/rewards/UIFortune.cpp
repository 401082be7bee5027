/*
 * Runs a strip of prize icons for a gift from the bag and stops it on the prize the server has
 * drawn. OpenSlot sets the status to Init, and onFrame drives the rest: LoadStrip fills the strip,
 * RequestGift asks the server and starts the run, and Run moves the icons until ShowPrize ends it.
 * The answer arrives in TakePrize while the strip is already moving; the two meet only through
 * target_item_code and mStatus. OnNextSlot goes back to RequestGift and reuses the loaded strip,
 * as the gifts in mLeftGifts share one item code.
 */
#include "shop/rewards/UIFortune.h"

#include "api/items/InvUseItemEvent.h"
#include "config/items/CompoundsConf.h"
#include "engine/anim/Particles.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/object/Scene.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "heroes/bag/UIHerosAndBags.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/screens/HeroUI.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "shop/rewards/AFortune.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(UIFortune, Component) {
  PARTS(uiRoot, gridIcons, particlePackUps, cellWidth, cellCount, spriteGift, txtLeftNumber,
        speedCurve, btnNext, clockwise);
  HANDLERS(OnNextSlot, CloseSlot);
}

Ref<UIFortune> UIFortune::Instance() { return *live<UIFortune>; }

void UIFortune::onWake() {
  *live<UIFortune> = this;
  // A curve that already has keys is kept; the default only fills an empty one.
  if (speedCurve.keys.empty()) speedCurve = AFortune::FortuneSpeed();
}

// It would show the prize in the bag before the strip stops.
static void ShowHeroScreen(bool shown) {
  UIHerosAndBags* const bag = UIHerosAndBags::sInstance();
  if (bag && bag->rootHeroUI) bag->rootHeroUI->node().active(shown);
}

std::shared_ptr<Inv::Item> UIFortune::FirstGift() const {
  // Stacks that are used up can stay in mLeftGifts, so the first one with something left is taken.
  const auto gift =
      std::ranges::find_if(mLeftGifts, [](const auto& item) { return item->stack >= 1; });
  return gift == mLeftGifts.end() ? nullptr : *gift;
}

void UIFortune::OpenSlot(const std::shared_ptr<Inv::Item>& item) {
  const Ref<ItemDataManager> bag = ItemDataManager::Instance();
  mLeftGifts = bag->getSameItemsByCode("", item->item_code, Inv::Item::InTheBag, 0);
  ShowLeft();
  if (const auto row = bag->getItemConfigByCode(item->item_code)) {
    spriteGift->picture(row->sprite);
    spriteGift->naturalSize();
  }
  mStatus = FStatus::Init;
  uiRoot->active(true);
  ShowHeroScreen(false);
}

void UIFortune::ShowLeft() {
  mLeftNumber = ItemDataManager::Instance()->getLeftNumber(mLeftGifts);
  txtLeftNumber->text(std::to_string(mLeftNumber));
}

void UIFortune::SetNext(bool enabled) {
  btnNext->enabled(enabled);
  QuvUIUtility::SetGray(&btnNext->node(), enabled ? 0 : 1, true);
}

void UIFortune::LoadStrip() {
  const auto gift = FirstGift();
  // The cast gives null for an item whose row is not a gift; that ends in Error just like a gift
  // without prizes.
  const auto row = gift ? std::dynamic_pointer_cast<Conf::GiftConf>(
                              ItemDataManager::Instance()->getItemConfigByCode(gift->item_code))
                        : nullptr;
  mPrizes.clear();
  if (row) {
    for (const auto& prize : row->Target_items()) mPrizes.push_back(prize.item_code);
  }
  if (mPrizes.empty()) {
    mStatus = FStatus::Error;
    return;
  }
  // The strip knows prizes only by their index in mPrizes, so mPrizes must not change until the
  // next Load.
  mStrip.Load(gridIcons, int(mPrizes.size()), cellCount, cellWidth, [&](int prize) {
    const Ref<UIItemRef> icon = UIItemRef::Create(mPrizes[std::size_t(prize)]);
    icon->refresh();
    return icon;
  });
  mStatus = FStatus::RequestGift;
}

void UIFortune::RequestGift() {
  // Without this the prize of the previous gift could stop the new run before the answer is there.
  target_item_code.clear();
  if (const auto gift = FirstGift()) {
    const auto request = std::make_shared<InvUseGiftEvent>();
    request->setGuid(gift->item_guid);
    request->WhenRefused({this, [this] { mStatus = FStatus::Error; }});
    askInBackground(this, request, [this](const auto& opened) { TakePrize(*opened); });
  }
  mCurTime = 0;
  // Finds the time of the first key with the highest value. With keys 0 at 0 s, 30 at 1 s, 30 at 3
  // s and 0 at 5 s it is 1 s, since an equal later key does not replace it.
  float fastest = 0;
  for (const CurveKey& key : speedCurve.keys) {
    if (key.value <= fastest) continue;
    fastest = key.value;
    mMaxSpeedTime = key.time;
  }
  SetNext(false);
  mStatus = FStatus::Sloting;
}

void UIFortune::onFrame() {
  if (uiRoot->active() && Scene::name() == "Login") CloseSlot();
  switch (mStatus) {
    case FStatus::Init:
      return LoadStrip();
    case FStatus::RequestGift:
      return RequestGift();
    case FStatus::Sloting:
    case FStatus::Gift:
      return Run();
    default:
      return;
  }
}

void UIFortune::Run() {
  mCurTime += Clock::frameTime();
  const bool slowing = mStatus == FStatus::Gift;
  // While Sloting, the curve is read no further than its peak, so the strip holds top speed
  // however long the answer takes. Gift lets the time go on into the rest of the curve.
  mStrip.Run(speedCurve.at(slowing ? mCurTime : std::min(mCurTime, mMaxSpeedTime)), clockwise);
  const int icon = mStrip.Passed();
  if (icon < 0 || mCurTime < mMaxSpeedTime) return;
  // The prize has to pass twice: the first match at top speed turns Sloting into Gift, a later one
  // stops the strip on that icon.
  if (mPrizes[std::size_t(mStrip.PrizeOf(icon))] != target_item_code) return;
  if (slowing) {
    run(ShowPrize(icon));
  } else {
    mStatus = FStatus::Gift;
  }
}

Routine UIFortune::ShowPrize(int icon) {
  // Set before the wait, so that onFrame does not run the strip on or start this routine again
  // during the three seconds.
  mStatus = FStatus::Finished;
  mStrip.StopAt(icon);
  SetNext(mLeftNumber > 0);
  AFortune::PlayPrize(particlePackUps);
  co_await seconds(3);
  for (const Ref<Particles>& effect : particlePackUps) effect->stop();
}

void UIFortune::OnNextSlot() {
  // Gift is not busy here: by then the prize is known and the strip is only slowing down.
  const bool busy = mStatus == FStatus::RequestGift || mStatus == FStatus::Sloting;
  if (mLeftNumber > 0 && !busy && FirstGift()) mStatus = FStatus::RequestGift;
}

void UIFortune::CloseSlot() {
  for (const Ref<Particles>& effect : particlePackUps) effect->stop();
  // The window stays open while a prize is still awaited; only the effects are stopped.
  if (mStatus == FStatus::RequestGift || mStatus == FStatus::Sloting) return;
  uiRoot->active(false);
  ShowHeroScreen(true);
}

void UIFortune::TakePrize(InvUseGiftEvent& opened) {
  if (opened.Code() != 0) {
    showTip(Conf::LangMappingKeys::ITEM_NoGiftBox());
    mStatus = FStatus::Error;
    return ShowLeft();
  }
  const auto& prizes = opened.GainItems();
  // Only the first item gained decides where the strip stops.
  target_item_code = prizes.empty() ? "" : prizes[0]->item_code;
  opened.ReinitGifts();
  if (UIHerosAndBags* const bag = UIHerosAndBags::sInstance()) bag->reload(-1);
  // Refreshes mLeftNumber, which SetNext below depends on.
  ShowLeft();
  if (std::ranges::find(mPrizes, target_item_code) == mPrizes.end()) {
    mStatus = FStatus::Error;  // the strip has no icon to stop on
    SetNext(mLeftNumber > 0);
  }
}

DESCRIBE_ENUM(UIFortune::FStatus) {
  MEMBERS(None, Init, RequestGift, Sloting, Gift, Finished, Error);
}
