#include "heroes/bag/UIItemDesc.h"

namespace QuvUI {

DESCRIBE(UIItemDesc, Component) {
  PARTS(uiRef, txtName, txtClasses, txtCategory, txtEnhanceLv, txtArmed, txtDesc, txtHp, txtAtk,
        txtDefense, txtSpeed, txtRndHp, txtRndAtk, txtRndDefense, txtRndSpeed);
}

void UIItemDesc::Refresh(const std::shared_ptr<Inv::Item>& /*it*/,
                         const std::shared_ptr<Inv::Item>& /*armedIt*/) {
  NOT_BUILT();
}

void UIItemDesc::RefreshSkin(const Inv::SkinData& /*skin*/, const Inv::Item* /*armedIt*/) {
  NOT_BUILT();
}

void UIItemDesc::RefreshEquipment(const Inv::Equipment& /*item*/, const Inv::Item* /*armedIt*/) {
  NOT_BUILT();
}

}  // namespace QuvUI
