#include "heroes/screens/UISkinEquipView.h"

namespace QuvUI {

DESCRIBE(UISkinEquipView, ZVMovableItemView) {}

bool UISkinEquipView::ProcessCellEvent(UICell* /*cell*/, UIItemRef* /*dragged*/) { NOT_BUILT(); }

bool UISkinEquipView::ProcessSwapItemEvent(UIItemRef* /*target*/, UIItemRef* /*dragged*/) {
  NOT_BUILT();
}

bool UISkinEquipView::ProcessItemClickEvent(UIItemRef* /*icon*/) { NOT_BUILT(); }

std::shared_ptr<Inv::Item> UISkinEquipView::FindDisplayItem(UICell* /*cell*/) { NOT_BUILT(); }

Vec3 UISkinEquipView::CalculateUiPosition(const std::shared_ptr<Inv::Item>& /*item*/) {
  NOT_BUILT();
}

bool UISkinEquipView::IsItemDisplay(const std::shared_ptr<Inv::Item>& /*item*/) { NOT_BUILT(); }

void UISkinEquipView::InitData(const std::shared_ptr<HeroData>& /*hero*/) { NOT_BUILT(); }

void UISkinEquipView::SetHeroData(const std::shared_ptr<HeroData>& /*hero*/) { NOT_BUILT(); }

bool UISkinEquipView::CheckItemEquip(const std::shared_ptr<Inv::Item>& /*skin*/, int /*heroId*/,
                                     EConfig_Parts /*part*/) {
  NOT_BUILT();
}

void UISkinEquipView::OnOptionButtonClick(const std::shared_ptr<Inv::SkinData>& /*skin*/,
                                          const std::string& /*caption*/) {
  NOT_BUILT();
}

}  // namespace QuvUI
