/*
 * Describes the popup component UIPopupDesc, which handles the close click, and the plain record
 * UIHints.
 */
#include "ui/UIPopupDesc.h"

namespace QuvUI {

DESCRIBE(UIPopupDesc, Component) { HANDLERS(OnCloseClick); }

Ref<UIPopupDesc> UIPopupDesc::OpenAbUi(Node* /*tRoot*/, const std::string& /*abName*/,
                                       const std::string& /*uiName*/, const Action& /*dlg*/) {
  NOT_BUILT();
}

// Returns a node, while OpenAbUi returns the popup component itself, so the two results are not
// interchangeable.
Ref<Node> UIPopupDesc::OpenResUI(Node* /*tsf*/, const std::string& /*resName*/,
                                 const Action& /*dlg*/) {
  NOT_BUILT();
}

void UIPopupDesc::OnCloseClick() { NOT_BUILT(); }

DESCRIBE(UIHints) { FIELDS(battleFollowHint); }

}  // namespace QuvUI
