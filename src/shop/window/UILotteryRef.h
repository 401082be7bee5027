// A prize on a lottery machine.
#pragma once

#include "engine/object/Component.h"

class UIItemRef;
class UIResRef;
struct LotteryAssets_Gift;

namespace Inv {
struct Gift;
}  // namespace Inv

class UILotteryRef : public Component {
 public:
  Ref<Node> rootRes;

  // The new cell is given no parent here; placing it is left to the caller.
  static Ref<UILotteryRef> Create(const std::shared_ptr<LotteryAssets_Gift>& gift);
  void UIRefresh();
  const std::shared_ptr<LotteryAssets_Gift>& Gift() const { return mGift; }

 private:
  std::shared_ptr<LotteryAssets_Gift> mGift;
  // At most one of the two icons is set, and neither for an unknown item.
  Ref<UIItemRef> mUiItem;
  Ref<UIResRef> mUiRes;
  DESCRIBED(UILotteryRef)
};
