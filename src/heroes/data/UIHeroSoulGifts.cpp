#include "heroes/data/UIHeroSoulGifts.h"

namespace QuvUI {

DESCRIBE(UIHeroSoulGifts, Component) {
  PARTS(obtainHeroSoulRef);
  HANDLERS(OnCloseClick);
}

void UIHeroSoulGifts::Open(const std::shared_ptr<QuvData::ServerHeroSoulData>& /*reply*/) {
  NOT_BUILT();
}

void UIHeroSoulGifts::Close() { NOT_BUILT(); }

void UIHeroSoulGifts::InitView(const std::shared_ptr<QuvData::ServerHeroSoulData>& /*reply*/) {
  NOT_BUILT();
}

void UIHeroSoulGifts::OnCloseClick() { NOT_BUILT(); }

void UIHeroSoulGifts::onDestroy() { NOT_BUILT(); }

}  // namespace QuvUI
