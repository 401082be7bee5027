/*
 * Moves items between the bag and the hero, by dragging or from the dialogs. The drop handlers
 * check pet, part, artifact slot and level, then setUIBagRefToBag and setUIBagRefToHero change the
 * item's place, the icon lists and the hero's equipment_list together. Changes of equipment are
 * shown at once and sent by uploadEquipItems, and TakeBack reverses them if the server refuses.
 * Moves inside the bag are just marked as Moved and wait for uploadMovedItems to send them
 * together.
 */
#include "heroes/bag/UIHerosAndBags.h"

#include "api/items/InvGetItemsEvent.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/items/EquipmentConf.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/data/HeroData.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGlobal.h"
#include "pet_modes/cards/UIPetItemRef.h"
#include "pets/collection/PetSoul.h"
#include "ui/dialogs/PopupTips.h"
#include "ui/grids/UICell.h"

using Conf::LangMappingKeys;

namespace {

// Gives null for whatever is not equipment, and the callers use this as their test.
std::shared_ptr<Conf::EquipmentConf> equipmentRow(const std::shared_ptr<Inv::Item>& item) {
  return std::dynamic_pointer_cast<Conf::EquipmentConf>(item->ItCf());
}

// A worn item stores its part number in position, where a bag item stores its cell number.
int placeOf(const Inv::Item& item) { return static_cast<int>(item.EquipParts()); }

bool isPet(const UIItemRef* icon) { return dynamic_cast<const QelPet::UIPetItemRef*>(icon); }

}  // namespace

void UIHerosAndBags::TellEquipmentChanged() const {
  if (Conf::GameSettingsConfManager::Instance()->hasItemSystem()) mDataMgr->onEquipmentChanged();
}

// Sends the collected bag moves in one request and does not wait for the outcome. With nothing
// moved it writes a log line and sends nothing.
void UIHerosAndBags::uploadMovedItems() {
  const auto moved = mDataMgr->MovedItems();
  if (!moved || moved->empty()) return ZVTools::ZVGdb::L("No Items moved!");
  const auto request = std::make_shared<InvMoveItemsEvent>();
  request->setMovedItems(*moved);
  askInBackground(request);
}

// Leaves the checks to the drop handlers: a worn piece of the same part is exchanged, otherwise
// the item goes to the cell of its part. An item that is not equipment finds neither, and nothing
// happens.
void UIHerosAndBags::itemArmed(UIItemRef* icon) {
  if (const Ref<UIItemRef> worn = getArmedUIItemRef(icon)) {
    onHeroRefDrop(worn, icon);
  } else if (const Ref<UICell> cell = getEquipmentCell(icon)) {
    onHeroCellDrop(cell, icon);
  }
}

void UIHerosAndBags::itemUnarmed(UIItemRef* icon) {
  const ItemPtr item = icon->itRef;
  if (item->place != Inv::Item::InTheHero) return;
  // A negative position means that the bag has no empty cell.
  const int position = mDataMgr->getEmptyCell();
  if (position < 0) {
    return SnsGlobal::instance()->popupTips->PushTipAlone(LangMappingKeys::ITEM_BagFullHint());
  }
  // The position is set here because the free cell may lie on another page. getUICellByPosition
  // then gives null, and setUIBagRefToBag destroys the icon without setting a position.
  item->position = position;
  setUIBagRefToBag(icon, getUICellByPosition(position));
  uploadEquipItems(nullptr, item);
}

void UIHerosAndBags::onCellDrop(UICell* cell, UIItemRef* dragged) {
  if (isPet(dragged)) return;
  const int position = getCellPosition(cell);
  // A locked cell takes nothing; the icon is redrawn and the item's data stays as it was.
  if (cell->IsLocked()) return dragged->refresh();
  if (const Ref<UIItemRef> there = FindBagItemRefByPosition(position)) {
    return onBagRefDrop(there, dragged);
  }
  const ItemPtr item = dragged->itRef;
  // Has to be read before setUIBagRefToBag, which sets the place to InTheBag.
  const bool wasWorn = item->place == Inv::Item::InTheHero;
  // A piece from the hero is not marked, because uploadEquipItems below reports it.
  if (!wasWorn) item->OpType(Inv::Item::CType::Moved);
  setUIBagRefToBag(dragged, cell);
  if (wasWorn) uploadEquipItems(nullptr, item);
}

// Bag item on bag item swaps the two cells. A worn piece dropped on a bag item is an exchange: the
// target goes onto the hero and the dragged piece into the target's cell.
void UIHerosAndBags::onBagRefDrop(UIItemRef* target, UIItemRef* dragged) {
  if (isPet(dragged)) return;
  const Ref<UICell> cell = target->cell;
  if (dragged->itRef->place != Inv::Item::InTheHero) {
    // Kept before the next line overwrites dragged->cell; otherwise both icons would end in the
    // same cell.
    const Ref<UICell> from = dragged->cell;
    setUIBagRefToBag(dragged, cell);
    setUIBagRefToBag(target, from);
    dragged->itRef->OpType(Inv::Item::CType::Moved);
    target->itRef->OpType(Inv::Item::CType::Moved);
    return;
  }
  if (!CheckArtifact(target->itRef) || !CheckArtifact(dragged->itRef)) return;
  // The level is checked for the target alone, since it is the one to be put on.
  if (!equipmentRow(target->itRef) || !CheckLevel(target->itRef)) return;
  if (!IsSamePart(target->itRef, dragged->itRef))
    return showTip(LangMappingKeys::ITEM_WarningDifferentParts());
  setUIBagRefToBag(dragged, cell);
  setUIBagRefToHero(target);
  // The first argument is the piece put on, the second the one taken off.
  uploadEquipItems(target->itRef, dragged->itRef);
}

void UIHerosAndBags::onHeroCellDrop(UICell* cell, UIItemRef* dragged) {
  // Pets that are not on defense end here, whichever cell they were dropped on.
  if (CheckHeroPetCellDrop(cell, dragged)) return;
  const ItemPtr item = dragged->itRef;
  if (std::dynamic_pointer_cast<QelPet::PetSoul>(item)) return;
  // CheckHeroPetCellDrop lets a defending pet through, so it gets its message here.
  if (isPet(dragged)) return showTip("已驻防");
  if (item->place == Inv::Item::InTheHero) return;
  const auto row = equipmentRow(item);
  if (!row) return showTip(LangMappingKeys::ITEM_WarningNotEquipment());
  if (!CheckArtifact(item) || !CheckLevel(item)) return;
  // A cell of another part accepts the item only as a custom cell, and only if the item's own cell
  // exists. itemArmed then comes back to this method with the item's own cell, where the parts are
  // equal, so the calls do not go round endlessly.
  if (cell->mParts != row->part) {
    const Ref<UICell> itsCell = getEquipmentCell(dragged);
    if (!IsCustomCell(*cell, row->part) || !itsCell)
      return showTip(LangMappingKeys::ITEM_WarningDifferentParts());
    return itemArmed(dragged);
  }
  // The part is taken, so this becomes an exchange with the worn piece.
  if (const Ref<UIItemRef> worn = FindEquipItemRefByPart(row->part)) {
    return onHeroRefDrop(worn, dragged);
  }
  setUIBagRefToHero(dragged);
  uploadEquipItems(item, nullptr);
}

// Puts a bag item on in place of the worn one, which gets the cell the bag item leaves. Pieces
// that are not in the bag, and pets, are ignored.
void UIHerosAndBags::onHeroRefDrop(UIItemRef* target, UIItemRef* dragged) {
  if (dragged->itRef->place != Inv::Item::InTheBag || isPet(dragged)) return;
  if (!IsSamePart(target->itRef, dragged->itRef))
    return showTip(LangMappingKeys::ITEM_WarningDifferentParts());
  if (!CheckArtifact(dragged->itRef) || !CheckArtifact(target->itRef)) return;
  if (!CheckLevel(dragged->itRef)) return;
  // Read first, because setUIBagRefToHero points dragged->cell at the hero's cell.
  const Ref<UICell> cell = dragged->cell;
  setUIBagRefToBag(target, cell);
  setUIBagRefToHero(dragged);
  uploadEquipItems(dragged->itRef, target->itRef);
}

// Puts the icon into a bag cell. A null cell means that the item's page is not shown: the item
// still changes place, but its icon is destroyed and the caller must have set the position.
void UIHerosAndBags::setUIBagRefToBag(UIItemRef* icon, UICell* cell) {
  const ItemPtr item = icon->itRef;
  // Holds the icon while it is taken out of mUiEquipments.
  const Ref<UIItemRef> self = icon;
  // True when the item comes from the hero. The test must stand before the place is changed below,
  // or the item would remain in equipment_list.
  if (item->place != Inv::Item::InTheBag) {
    if (mCurHeroData) std::erase(*mCurHeroData->equipment_list, item);
    std::erase(mUiEquipments, self);
    // The drop handler follows the list the icon is in: dropping onto it now counts as dropping
    // onto a bag item.
    icon->evtOnBagRefDrop = {this, &UIHerosAndBags::onBagRefDrop};
    if (cell) mUiItems.push_back(self);
    TellEquipmentChanged();
  }
  item->place = Inv::Item::InTheBag;
  if (cell) {
    icon->setParent(rootBagItems, false);
    item->position = getCellPosition(cell);
    icon->cell = cell;
    icon->refresh();
  } else {
    Destroy(self);
  }
  CheckTheSwordCfx();
}

void UIHerosAndBags::setUIBagRefToHero(UIItemRef* icon) {
  const ItemPtr item = icon->itRef;
  const Ref<UIItemRef> self = icon;
  if (!mCurHeroData) return;
  // Guards against a second entry in equipment_list and mUiEquipments when the item is worn
  // already.
  if (item->place != Inv::Item::InTheHero) {
    std::erase(mUiItems, self);
    mCurHeroData->equipment_list->push_back(item);
    icon->evtOnBagRefDrop = {this, &UIHerosAndBags::onHeroRefDrop};
    mUiEquipments.push_back(self);
    TellEquipmentChanged();
  }
  icon->setParent(FindEquipRoot(item), false);
  item->place = Inv::Item::InTheHero;
  icon->cell = getEquipmentCell(icon);
  icon->refresh();
  CheckTheSwordCfx();
}

// The move has been made here already. It is taken back when the server refuses it.
void UIHerosAndBags::uploadEquipItems(const ItemPtr& armed, const ItemPtr& unarmed) {
  if (!mCurHeroData) return;
  // Earlier bag moves go out ahead of the change of equipment.
  uploadMovedItems();
  const auto request = std::make_shared<InvMoveEquipItemEvent>();
  // The callback uses no member of this window and holds the hero itself, so a refusal can be
  // undone after the window has closed or shows another hero. The bag position is copied here
  // because it is overwritten below: an item from cell 7 whose part number is 3 gets position 3,
  // and TakeBack needs the 7.
  request->WhenRefused(
      {Owner::always(), [hero = mCurHeroData, armed, unarmed, cell = armed ? armed->position : 0] {
         TakeBack(*hero, armed, cell, unarmed);
       }});
  ItemList items;
  if (unarmed) items.push_back(unarmed);
  if (armed) {
    items.push_back(armed);
    armed->position = placeOf(*armed);
  }
  request->setTargetAndItems(mCurHeroData->objectID, items);
  // Success needs no work, as the screen already shows the change.
  askBackend(this, request, [](const auto& /*answered*/) {});
}

// Reverses both halves of the change on the hero it was made for, which need not be the hero shown
// now.
void UIHerosAndBags::TakeBack(HeroData& hero, const ItemPtr& armed, int cell,
                              const ItemPtr& unarmed) {
  if (armed) {
    std::erase(*hero.equipment_list, armed);
    armed->place = Inv::Item::InTheBag;
    armed->position = cell;
  }
  if (unarmed) {
    hero.equipment_list->push_back(unarmed);
    unarmed->place = Inv::Item::InTheHero;
    unarmed->position = placeOf(*unarmed);
  }
  hero.OnDataChanged();
  // The data is restored in either case; the redraw needs an open window.
  if (!sInstance()) return;
  sInstance()->TellEquipmentChanged();
  sInstance()->reload(-1);
}

bool UIHerosAndBags::CheckArtifact(const ItemPtr& item) const {
  const auto row = equipmentRow(item);
  // What is not equipment passes here, so callers must refuse it themselves.
  if (!row) return true;
  if (!mCurHeroData || !row->IsHeroCanEquip(QELObjectID(mCurHeroData->objectID))) {
    showTip(LangMappingKeys::WM_Aft_CantArmed());
    return false;
  }
  // An artifact also needs an extra slot. mCurHeroData cannot be null here, as the test above has
  // returned for that.
  if (std::dynamic_pointer_cast<Conf::ArtifactConf>(row) && mCurHeroData->extra_slot <= 0) {
    showTip(LangMappingKeys::WM_Aft_Unlocked());
    return false;
  }
  return true;
}

// Stricter than CheckArtifact: no equipment row or no hero counts as a failure. A requirement of
// 20 is met at level 20 and not at 19.
bool UIHerosAndBags::CheckLevel(const ItemPtr& item) const {
  const auto row = equipmentRow(item);
  if (row && mCurHeroData && mCurHeroData->level >= row->level_requirement) return true;
  showTip(LangMappingKeys::ITEM_WarningRequiredLv());
  return false;
}

// Two items that are not equipment do not count as the same part.
bool UIHerosAndBags::IsSamePart(const ItemPtr& a, const ItemPtr& b) {
  const auto one = equipmentRow(a), two = equipmentRow(b);
  return one && two && one->part == two->part;
}

bool UIHerosAndBags::IsCustomCell(const UICell& cell, EConfig_Parts part) {
  return cell.mParts == EConfig::Parts::all ||
         std::ranges::find(cell.customParts, part) != cell.customParts.end();
}

// The place is compared too, because a position means a bag cell only for an item in the bag.
Ref<UIItemRef> UIHerosAndBags::FindBagItemRefByPosition(int position) const {
  const auto icon = std::ranges::find_if(mUiItems, [&](const Ref<UIItemRef>& one) {
    return one->itRef->place == Inv::Item::InTheBag && one->itRef->position == position;
  });
  return icon == mUiItems.end() ? nullptr : *icon;
}

Ref<UIItemRef> UIHerosAndBags::FindEquipItemRefByPart(EConfig_Parts part) const {
  const auto icon = std::ranges::find_if(mUiEquipments, [&](const Ref<UIItemRef>& one) {
    const auto row = equipmentRow(one->itRef);
    return row && row->part == part && one->itRef->place == Inv::Item::InTheHero;
  });
  return icon == mUiEquipments.end() ? nullptr : *icon;
}

Ref<UIItemRef> UIHerosAndBags::getArmedUIItemRef(const UIItemRef* icon) const {
  const auto row = equipmentRow(icon->itRef);
  return row ? FindEquipItemRefByPart(row->part) : nullptr;
}

Ref<UICell> UIHerosAndBags::getEquipmentCell(const UIItemRef* icon) const {
  const auto row = equipmentRow(icon->itRef);
  if (!row) return nullptr;
  const auto cell = std::ranges::find(mEquipmentCells, row->part,
                                      [](const Ref<UICell>& one) { return one->mParts; });
  return cell == mEquipmentCells.end() ? nullptr : *cell;
}

// Turns a bag position into a cell of the current page. With 20 cells to a page and mCurPage 1,
// position 25 is cell 5, while 45 gives 25, which is off the page, and so null.
Ref<UICell> UIHerosAndBags::getUICellByPosition(int position) const {
  const int index = position - mCurPage * mNumberInPage;
  return index >= 0 && index < mNumberInPage ? mItemCells[index] : nullptr;
}

// The reverse of getUICellByPosition: cell 5 on page 1 with 20 cells to a page is position 25. The
// cell must be one of mItemCells.
int UIHerosAndBags::getCellPosition(const UICell* cell) const {
  const auto found = std::ranges::find(mItemCells, cell, &Ref<UICell>::get);
  return static_cast<int>(found - mItemCells.begin()) + mCurPage * mNumberInPage;
}
