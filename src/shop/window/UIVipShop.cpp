/*
 * Opens the shop's button bar and switches its buttons by shop kind. Each setter starts from
 * HideButtons, so nothing stays visible from the kind set before.
 */
#include "shop/window/UIVipShop.h"

#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "ui/windows/OpenScreen.h"

namespace QuvUI {

DESCRIBE(UIVipShop, Component) { PARTS(vipBtns); }

Ref<UIVipShop> UIVipShop::Open(Node* parent) {
  return openScreen<UIVipShop>("", "UIVipShop", parent);
}

// An index outside vipBtns throws, since at() checks the range.
Ref<ClickListener> UIVipShop::GetButtonEvent(int index) {
  return &ClickListener::of(*vipBtns.at(index));
}

void UIVipShop::HideButtons() {
  for (const Ref<Node>& button : vipBtns) button->active(false);
}

void UIVipShop::SetVipShop() {
  HideButtons();
  vipBtns.at(0)->active(true);
}

void UIVipShop::SetPetShop() {
  SetVipShop();
  vipBtns.at(1)->active(true);
}

void UIVipShop::SetMoshenShop() { HideButtons(); }

}  // namespace QuvUI
