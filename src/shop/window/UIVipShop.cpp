#include "shop/window/UIVipShop.h"

namespace QuvUI {

DESCRIBE(UIVipShop, Component) { PARTS(vipBtns); }

Ref<UIVipShop> UIVipShop::Open(Node* /*parent*/) { NOT_BUILT(); }

Ref<ClickListener> UIVipShop::GetButtonEvent(int /*index*/) { NOT_BUILT(); }

void UIVipShop::HideButtons() { NOT_BUILT(); }

void UIVipShop::SetVipShop() { NOT_BUILT(); }

void UIVipShop::SetPetShop() { NOT_BUILT(); }

void UIVipShop::SetMoshenShop() { NOT_BUILT(); }

}  // namespace QuvUI
