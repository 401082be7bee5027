#include "heroes/data/UIHeroSoulHintView.h"

namespace QuvUI {

DESCRIBE(UIHeroSoulHintView, Component) {
  PARTS(obtainHeroSoulRef, pfbHeroSoulRef);
  HANDLERS(OnCloseClick);
}

void UIHeroSoulHintView::Open(const std::shared_ptr<QuvData::ServerHeroSoulData>& /*reply*/) {
  NOT_BUILT();
}

void UIHeroSoulHintView::InitView(const std::shared_ptr<QuvData::ServerHeroSoulData>& /*reply*/) {
  NOT_BUILT();
}

void UIHeroSoulHintView::OnCloseClick() { NOT_BUILT(); }

void UIHeroSoulHintView::onDestroy() { NOT_BUILT(); }

}  // namespace QuvUI
