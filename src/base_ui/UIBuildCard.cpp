/*
 * Describes a component with four parts and three handlers, bound by name; each method body is
 * NOT_BUILT() alone, so no argument is read.
 */
#include "base_ui/UIBuildCard.h"

namespace QuvUI {

DESCRIBE(UIBuildCard, Component) {
  PARTS(sprBg, iconRoot, txtNum, iconSize);
  HANDLERS(OnClick, OnSelected, OnUnselected);
}

void UIBuildCard::Init(const std::shared_ptr<BuildCardData>& /*data*/,
                       const CardDlg& /*callback*/) {
  NOT_BUILT();
}

void UIBuildCard::RefreshUI() { NOT_BUILT(); }

void UIBuildCard::OnClick() { NOT_BUILT(); }

void UIBuildCard::OnSelected() { NOT_BUILT(); }

void UIBuildCard::OnUnselected() { NOT_BUILT(); }

}  // namespace QuvUI
