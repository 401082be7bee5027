// A line of the shop for pet coins.
#pragma once

#include "ui/lists/ScrollItem.h"

class Label;

namespace QelPet {
class UIPetSoulRef;
}  // namespace QelPet

namespace QelPet {

class UIPetShopItemCard : public ZVTools::ScrollItem {
 public:
  Ref<UIPetSoulRef> uiSoul;
  Ref<Label> txtName, txtPrice;
  Ref<Node> btnRoot;

  void Init(const Value& data, int index) override;
  DESCRIBED(UIPetShopItemCard)
};

}  // namespace QelPet
