#include "heroes/bag/UIHerosAndBags.h"

void UIHerosAndBags::uploadMovedItems() { NOT_BUILT(); }

void UIHerosAndBags::itemArmed(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIHerosAndBags::itemUnarmed(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIHerosAndBags::onCellDrop(UICell* /*cell*/, UIItemRef* /*dragged*/) { NOT_BUILT(); }

void UIHerosAndBags::onBagRefDrop(UIItemRef* /*target*/, UIItemRef* /*dragged*/) { NOT_BUILT(); }

void UIHerosAndBags::onHeroCellDrop(UICell* /*cell*/, UIItemRef* /*dragged*/) { NOT_BUILT(); }

void UIHerosAndBags::onHeroRefDrop(UIItemRef* /*target*/, UIItemRef* /*dragged*/) { NOT_BUILT(); }

void UIHerosAndBags::setUIBagRefToBag(UIItemRef* /*icon*/, UICell* /*cell*/) { NOT_BUILT(); }

void UIHerosAndBags::setUIBagRefToHero(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIHerosAndBags::uploadEquipItems(const ItemPtr& /*armed*/, const ItemPtr& /*unarmed*/) {
  NOT_BUILT();
}

bool UIHerosAndBags::CheckArtifact(const ItemPtr& /*item*/) const { NOT_BUILT(); }

bool UIHerosAndBags::CheckLevel(const ItemPtr& /*item*/) const { NOT_BUILT(); }

bool UIHerosAndBags::IsSamePart(const ItemPtr& /*a*/, const ItemPtr& /*b*/) { NOT_BUILT(); }

bool UIHerosAndBags::IsCustomCell(const UICell& /*cell*/, EConfig_Parts /*part*/) { NOT_BUILT(); }

Ref<UIItemRef> UIHerosAndBags::FindBagItemRefByPosition(int /*position*/) const { NOT_BUILT(); }

Ref<UIItemRef> UIHerosAndBags::FindEquipItemRefByPart(EConfig_Parts /*part*/) const { NOT_BUILT(); }

Ref<UIItemRef> UIHerosAndBags::getArmedUIItemRef(const UIItemRef* /*icon*/) const { NOT_BUILT(); }

Ref<UICell> UIHerosAndBags::getEquipmentCell(const UIItemRef* /*icon*/) const { NOT_BUILT(); }

Ref<UICell> UIHerosAndBags::getUICellByPosition(int /*position*/) const { NOT_BUILT(); }

int UIHerosAndBags::getCellPosition(const UICell* /*cell*/) const { NOT_BUILT(); }
