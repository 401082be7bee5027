#include "shop/rewards/UIFortune.h"

#include "api/InvUseItemEvent.h"
#include "config/items/CompoundsConf.h"
#include "engine/anim/Particles.h"
#include "engine/object/Node.h"
#include "engine/object/Scene.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "heroes/bag/UIItemRef.h"
#include "inventory/Item.h"
#include "inventory/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/SnsGlobal.h"
#include "net/ZVSnsProxy.h"
#include "ui/PopupTips.h"

DESCRIBE(UIFortune, Component) {
  PARTS(uiRoot, gridIcons, particlePackUps, cellWidth, cellCount, checkStep, spriteGift,
        txtLeftNumber, speedCurve, btnNext, clockwise);
  HANDLERS(OnNextSlot);
}

static Static<Ref<UIFortune>> fortune;

Ref<UIFortune> UIFortune::Instance() { return *fortune; }

void UIFortune::onWake() { *fortune = this; }

void UIFortune::onDestroy() {
  if (ZVSnsProxy::IsCreated()) {
    ZVSnsProxy::Instance()->removeListener({this, &UIFortune::snsReceived});
  }
}

std::shared_ptr<Inv::Item> UIFortune::FirstGift() const {
  const auto gift =
      std::ranges::find_if(mLeftGifts, [](const auto& item) { return item->stack >= 1; });
  return gift == mLeftGifts.end() ? nullptr : *gift;
}

void UIFortune::OpenSlot(const std::shared_ptr<Inv::Item>& item) {
  const Ref<ItemDataManager> bag = ItemDataManager::Instance();
  mLeftGifts = bag->getSameItemsByCode("", item->item_code, Inv::Item::InTheBag, 0);
  ShowLeft();
  ZVSnsProxy::Instance()->removeListener({this, &UIFortune::snsReceived});
  ZVSnsProxy::Instance()->addListener({this, &UIFortune::snsReceived});
  if (const auto row = bag->getItemConfigByCode(item->item_code)) {
    spriteGift->picture(row->sprite);
    spriteGift->naturalSize();
  }
  mStatus = FStatus::Init;
  uiRoot->active(true);
}

void UIFortune::ShowLeft() {
  mLeftNumber = ItemDataManager::Instance()->getLeftNumber(mLeftGifts);
  txtLeftNumber->text(std::to_string(mLeftNumber));
}

// As many icons as there are prizes, and a window more, so that the strip can run in a circle.
void UIFortune::LoadStrip() {
  for (const Ref<UIItemRef>& icon : std::exchange(mUIGifts, {})) {
    if (icon) icon->node().destroy();
  }
  const auto gift = FirstGift();
  const auto row = gift ? std::dynamic_pointer_cast<Conf::GiftConf>(
                              ItemDataManager::Instance()->getItemConfigByCode(gift->item_code))
                        : nullptr;
  mGiftCount = row ? int(row->Target_items().size()) : 0;
  if (mGiftCount < 1) {
    mStatus = FStatus::Error;
    return;
  }
  for (int i = 0; i < mGiftCount + cellCount; ++i) {
    const std::string& code = row->Target_items()[std::size_t(i % mGiftCount)].item_code;
    const Ref<UIItemRef> icon = UIItemRef::Create(code);
    icon->useDrag = false;
    icon->node().parent(gridIcons, false);
    icon->node().localPosition({cellWidth * float(i), 0, 0});
    icon->refresh();
    mUIGifts.push_back(icon);
  }
  mStartPos = cellWidth * float(mGiftCount - cellCount / 2);
  mStatus = FStatus::RequestGift;
}

void UIFortune::RequestGift() {
  target_item_code.clear();
  if (const auto gift = FirstGift()) {
    const auto request = std::make_shared<InvUseGiftEvent>();
    request->setGuid(gift->item_guid);
    ZVSnsProxy::Instance()->addToSendQueue(request);
  }
  mCurTime = 0;
  mMaxSlotTime = speedCurve.end();
  float fastest = 0;
  for (const CurveKey& key : speedCurve.keys) {
    if (key.value <= fastest) continue;
    fastest = key.value;
    mMaxSpeedTime = key.time;
  }
  btnNext->active(false);
  mStatus = FStatus::Sloting;
}

// The icon in the middle of the window.
int UIFortune::Shown() const {
  const int icons = int(mUIGifts.size());
  return ((int(std::lround(-mStartPos / cellWidth)) % icons) + icons) % icons;
}

void UIFortune::Run(float speed) {
  mStartPos += speed;
  const int half = cellCount / 2;
  if (clockwise && mStartPos > -cellWidth * float(half)) {
    mStartPos -= cellWidth * float(mGiftCount);
  }
  gridIcons->localPosition({mStartPos, 0, 0});
}

void UIFortune::onFrame() {
  if (uiRoot->active() && Scene::name() == "Login") CloseSlot();
  if (mStatus == FStatus::Init) LoadStrip();
  if (mStatus == FStatus::RequestGift) return RequestGift();
  if (mStatus != FStatus::Sloting) return;
  mCurTime += Clock::frameTime();
  const float speed = speedCurve.at(std::min(mCurTime, mMaxSpeedTime));
  const int before = Shown();
  Run(speed);
  const bool arrives = mCurTime >= mMaxSpeedTime && Shown() != before &&
                       mUIGifts[std::size_t(Shown())]->itRef->item_code == target_item_code;
  if (arrives) run(ShowPrize());
}

Routine UIFortune::ShowPrize() {
  mStatus = FStatus::Finished;
  gridIcons->localPosition({-cellWidth * float(Shown()), 0, 0});
  btnNext->active(mLeftNumber > 0);
  for (const Ref<Particles>& effect : particlePackUps) {
    effect->node().active(true);
    effect->play();
  }
  co_await seconds(3);
  for (const Ref<Particles>& effect : particlePackUps) effect->stop();
}

void UIFortune::OnNextSlot() {
  const bool busy = mStatus == FStatus::RequestGift || mStatus == FStatus::Sloting;
  if (mLeftNumber > 0 && !busy && FirstGift()) mStatus = FStatus::RequestGift;
}

void UIFortune::CloseSlot() {
  for (const Ref<Particles>& effect : particlePackUps) effect->stop();
  if (mStatus == FStatus::RequestGift || mStatus == FStatus::Sloting) return;
  uiRoot->active(false);
  ZVSnsProxy::Instance()->removeListener({this, &UIFortune::snsReceived});
}

bool UIFortune::snsReceived(const std::shared_ptr<ZVSnsEvent>& request) {
  const auto use = std::dynamic_pointer_cast<InvUseGiftEvent>(request);
  if (!use) return true;
  if (use->Code() != 0 || use->GainItems().empty()) {
    SnsGlobal::instance()->popupTips->PushTip(
        Conf::LangMappingKeys::GetString("ITEM_NoGiftBox"));
    mStatus = FStatus::Error;
  } else {
    target_item_code = use->GainItems()[0]->item_code;
    use->ReinitGifts();
  }
  ShowLeft();
  return true;
}

DESCRIBE_ENUM(UIFortune::FStatus) {
  MEMBERS(None, Init, RequestGift, Sloting, Gift, Finished, Error);
}
