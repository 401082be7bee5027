// The buttons beside the goods of the VIP shop and its sisters.
#pragma once

#include "engine/object/Component.h"

class ClickListener;

namespace QuvUI {

class UIVipShop : public Component {
 public:
  std::vector<Ref<Node>> vipBtns;  // refresh, special shop, pet shop

  static Ref<UIVipShop> Open(Node* parent);
  Ref<ClickListener> GetButtonEvent(int index);
  void HideButtons();
  void SetVipShop();
  void SetPetShop();
  void SetMoshenShop();
  DESCRIBED(UIVipShop)
};

}  // namespace QuvUI
