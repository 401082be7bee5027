#include "shop/rewards/UIFortune.h"

DESCRIBE(UIFortune, Component) {
  PARTS(uiRoot, gridIcons, particlePackUps, cellWidth, cellCount, checkStep, spriteGift,
        txtLeftNumber, speedCurve, btnNext, clockwise);
  HANDLERS(OnNextSlot);
}

Ref<UIFortune> UIFortune::Instance() { NOT_BUILT(); }

void UIFortune::onWake() { NOT_BUILT(); }

void UIFortune::onFrame() { NOT_BUILT(); }

void UIFortune::onDestroy() { NOT_BUILT(); }

void UIFortune::OpenSlot(const std::shared_ptr<Inv::Item>& /*item*/) { NOT_BUILT(); }

void UIFortune::OnNextSlot() { NOT_BUILT(); }

void UIFortune::CloseSlot() { NOT_BUILT(); }

bool UIFortune::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*request*/) { NOT_BUILT(); }

std::shared_ptr<Inv::Item> UIFortune::FirstGift() const { NOT_BUILT(); }

DESCRIBE_ENUM(UIFortune::FStatus) {
  MEMBERS(None, Init, RequestGift, Sloting, Gift, Finished, Error);
}
