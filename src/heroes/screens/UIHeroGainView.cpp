#include "heroes/screens/UIHeroGainView.h"

namespace QuvUI {

DESCRIBE(UIHeroGainView, Component) {
  PARTS(categories, txtHint, txtCompoundHint, sprIcon);
  HANDLERS(OnCloseClick);
}

void UIHeroGainView::Open(const std::shared_ptr<HeroData>& /*hero*/,
                          const std::string& /*eventName*/) {
  NOT_BUILT();
}

void UIHeroGainView::Close() { NOT_BUILT(); }

void UIHeroGainView::InitView(const std::shared_ptr<HeroData>& /*hero*/,
                              const std::string& /*eventName*/) {
  NOT_BUILT();
}

void UIHeroGainView::OnCloseClick() { NOT_BUILT(); }

void UIHeroGainView::onDestroy() { NOT_BUILT(); }

}  // namespace QuvUI
