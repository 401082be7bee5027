#include "heroes/crafting/UISkinSmithFactory.h"

namespace QuvUI {

DESCRIBE(UISkinSmithFactory, Component) {
  PARTS(skinSmithViews);
  HANDLERS(OnCloseClick, OnOpenSkinBag);
}

void UISkinSmithFactory::Open() { NOT_BUILT(); }

void UISkinSmithFactory::GoTabView(UISmithView* /*view*/) { NOT_BUILT(); }

void UISkinSmithFactory::OnCloseClick() { NOT_BUILT(); }

void UISkinSmithFactory::OnOpenSkinBag() { NOT_BUILT(); }

void UISkinSmithFactory::onDestroy() { NOT_BUILT(); }

void UISkinSmithFactory::OnTabChanged(UICheckboxEx* /*tab*/) { NOT_BUILT(); }

DESCRIBE_ENUM(UISkinSmithFactory::eSmithType) {
  MEMBERS(Compound, Enhance, Integrage, Decompose, Refine);
}

DESCRIBE(UISkinSmithFactory::SkinSmithViewRef) { FIELDS(tabName, ckTab, skinView); }

}  // namespace QuvUI
