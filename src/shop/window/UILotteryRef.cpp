#include "shop/window/UILotteryRef.h"

DESCRIBE(UILotteryRef, Component) { PARTS(rootRes); }

Ref<UILotteryRef> UILotteryRef::Create(const std::shared_ptr<LotteryAssets_Gift>& /*gift*/) {
  NOT_BUILT();
}

void UILotteryRef::UIRefresh() { NOT_BUILT(); }
