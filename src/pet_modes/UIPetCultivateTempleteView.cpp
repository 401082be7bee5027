/*
 * Describes a component that is also a Gof::IQelObserver, with its parts and three click handlers.
 * SetData receives the pet as a shared pointer, while OnDataChanged takes no arguments, so a
 * notification by itself does not say what has changed.
 */
#include "pet_modes/UIPetCultivateTempleteView.h"

namespace QelPet {

DESCRIBE(UIPetCultivateTempleteView, Component, Gof::IQelObserver) {
  PARTS(uiRoot, md3Root, icon, sprAlias, stars, txtMaxLv, txtLv, showMoshen, btnGotoHeroBag);
  HANDLERS(OnAwardCloseClick, OnShowSkillClick, OnGotoHeroBag);
}

void UIPetCultivateTempleteView::onDestroy() { NOT_BUILT(); }

void UIPetCultivateTempleteView::SetData(const std::shared_ptr<PetItem>& /*pet*/) { NOT_BUILT(); }

void UIPetCultivateTempleteView::SetShowMoshen(bool /*show*/) { NOT_BUILT(); }

void UIPetCultivateTempleteView::ClearView() { NOT_BUILT(); }

void UIPetCultivateTempleteView::OnAwardCloseClick() { NOT_BUILT(); }

void UIPetCultivateTempleteView::OnShowSkillClick() { NOT_BUILT(); }

void UIPetCultivateTempleteView::OnGotoHeroBag() { NOT_BUILT(); }

void UIPetCultivateTempleteView::OnDataChanged() { NOT_BUILT(); }

void UIPetCultivateTempleteView::RefreshUI() { NOT_BUILT(); }

}  // namespace QelPet
