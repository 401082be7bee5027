/*
 * Describes a component with its parts and a single close handler. Open takes an inventory item
 * and answers with a bool, not with the box.
 */
#include "pet_modes/UIPetDialogBox.h"

namespace QelPet {

DESCRIBE(UIPetDialogBox, Component) {
  PARTS(pfbItemRef, pfbSoulRef, txtName, txtDesc, uiPrtAt, uiPrtDt, uiPrtSkill, uiPrtHero);
  HANDLERS(OnCloseClick);
}

Ref<UIPetDialogBox> UIPetDialogBox::Instance() { NOT_BUILT(); }

bool UIPetDialogBox::Open(const std::shared_ptr<Inv::Item>& /*item*/) { NOT_BUILT(); }

void UIPetDialogBox::onDestroy() { NOT_BUILT(); }

void UIPetDialogBox::OnCloseClick() { NOT_BUILT(); }

}  // namespace QelPet
