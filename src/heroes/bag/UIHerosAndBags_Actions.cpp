#include "heroes/bag/UIHerosAndBags.h"

void UIHerosAndBags::itemUsed(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIHerosAndBags::onBagRefClick(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIHerosAndBags::RefreshItem(const ItemPtr& /*item*/) { NOT_BUILT(); }

void UIHerosAndBags::OpenBlacksmithshop(Node* /*button*/) { NOT_BUILT(); }

void UIHerosAndBags::OnArtifactInfoClick() { NOT_BUILT(); }

void UIHerosAndBags::onEquipmentClick(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIHerosAndBags::onConsumeClick(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIHerosAndBags::onConsumeUsed(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIHerosAndBags::onCoinClick(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIHerosAndBags::OnPetCoinClick(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIHerosAndBags::onItemDestroy(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIHerosAndBags::OnItemDestroyEx(const ItemPtr& /*item*/) { NOT_BUILT(); }

void UIHerosAndBags::confirmDiscard(bool /*ok*/) { NOT_BUILT(); }

void UIHerosAndBags::sendUseItemEvent(const ItemPtr& /*item*/,
                                      const std::shared_ptr<HeroData>& /*hero*/) {
  NOT_BUILT();
}

void UIHerosAndBags::sendSmashItemEvent(const ItemPtr& /*item*/) { NOT_BUILT(); }
