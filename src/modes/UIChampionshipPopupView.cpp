/*
 * Describes a championship pop-up whose one listed handler is OnCloseClick.
 */
#include "modes/UIChampionshipPopupView.h"

namespace Championship {

DESCRIBE(UIChampionshipPopupView, Component) { HANDLERS(OnCloseClick); }

// tRoot is a raw pointer, so the caller must make sure the node stays alive during the call.
Ref<UIChampionshipPopupView> UIChampionshipPopupView::Open(Node* /*tRoot*/,
                                                           const std::string& /*uiname*/,
                                                           const Action& /*dlg*/) {
  NOT_BUILT();
}

void UIChampionshipPopupView::OnCloseClick() { NOT_BUILT(); }

void UIChampionshipPopupView::onDestroy() { NOT_BUILT(); }

}  // namespace Championship
