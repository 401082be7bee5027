/*
 * Describes a popup with a single close handler. Of the two forms of Open, the longer also takes
 * the UI name, which lets one class serve several layouts.
 */
#include "pet_modes/UIPetPopupDesc.h"

namespace QelPet {

DESCRIBE(UIPetPopupDesc, Component) { HANDLERS(OnCloseClick); }

Ref<UIPetPopupDesc> UIPetPopupDesc::Open(Node* /*root*/, const Action& /*callback*/) {
  NOT_BUILT();
}

Ref<UIPetPopupDesc> UIPetPopupDesc::Open(Node* /*root*/, const std::string& /*uiName*/,
                                         const Action& /*callback*/) {
  NOT_BUILT();
}

void UIPetPopupDesc::onDestroy() { NOT_BUILT(); }

void UIPetPopupDesc::OnCloseClick() { NOT_BUILT(); }

}  // namespace QelPet
