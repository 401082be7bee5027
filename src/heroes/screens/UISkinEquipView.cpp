/*
 * Ties the cells of a hero's skin view to the equip and unequip requests of SkinDataManager.
 * InitData stores the hero and then hands the player's whole skin list to the base view; the
 * overrides pick from that list by place, hero and part. A drop has to pass CheckItemEquip before
 * a request goes out, while a click opens a dialog whose chosen caption comes back to
 * OnOptionButtonClick. The selected hero is the state they share: without one, drops are refused
 * and no item counts as displayed.
 */
#include "heroes/screens/UISkinEquipView.h"

#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/SkinDataManager.h"
#include "heroes/screens/SkinScreens.h"
#include "heroes/screens/UISkinDialogView.h"
#include "inventory/items/Equipment.h"
#include "l10n/LangMappingKeys.h"
#include "ui/grids/UICell.h"

using Conf::LangMappingKeys;
using QuvData::SkinDataManager;

namespace QuvUI {

DESCRIBE(UISkinEquipView, ZVMovableItemView) {}

// False covers two cases: with no hero selected nothing is shown, while a refused skin has already
// had its tip from CheckItemEquip.
bool UISkinEquipView::ProcessCellEvent(UICell* cell, UIItemRef* dragged) {
  if (!mSelHero || !CheckItemEquip(dragged->itRef, mSelHero->objectID, cell->mParts)) return false;
  SkinDataManager::Instance()->SendEquipSkinEvent(dragged->itRef, mSelHero->objectID);
  return true;
}

// The part to match comes from the skin already lying there, not from a cell. The request names
// just the dragged skin and the hero, not the skin that it displaces.
bool UISkinEquipView::ProcessSwapItemEvent(UIItemRef* target, UIItemRef* dragged) {
  if (!mSelHero ||
      !CheckItemEquip(dragged->itRef, mSelHero->objectID, target->itRef->EquipParts())) {
    return false;
  }
  SkinDataManager::Instance()->SendEquipSkinEvent(dragged->itRef, mSelHero->objectID);
  return true;
}

bool UISkinEquipView::ProcessItemClickEvent(UIItemRef* icon) {
  // An item that is no skin casts to null, for which Open gives no dialog. The return below
  // therefore also guards every later use of skin.
  const auto skin = std::dynamic_pointer_cast<Inv::SkinData>(icon->itRef);
  const auto dialog = UISkinDialogView::Open(skin, nullptr);
  if (!dialog) return false;
  UISkinDialogView::Captions normal, advanced;
  // Each choice depends on the skin's state: a worn skin with 0 upgrade exp gets just the unequip
  // caption, an unworn one with 1 exp gets just the sacrifice caption.
  if (skin->place == Inv::Item::InTheHero) {
    normal.push_back(LangMappingKeys::ITEM_UnArm());
  }
  if (skin->GetUpgradeExp() >= 1) advanced.push_back(LangMappingKeys::GetString("ITEM_Sacrifice"));
  // The captions serve as keys too: OnOptionButtonClick compares the returned text with the same
  // language strings, so both places must use the same keys.
  dialog->SetOptions({this, &UISkinEquipView::OnOptionButtonClick}, normal, advanced);
  return true;
}

std::shared_ptr<Inv::Item> UISkinEquipView::FindDisplayItem(UICell* cell) {
  // If two skins of this hero claim the same part, the first in the list is displayed.
  const auto worn = std::ranges::find_if(mItemLst, [&](const ItemPtr& item) {
    return IsItemDisplay(item) && item->EquipParts() == cell->mParts;
  });
  return worn == mItemLst.end() ? nullptr : *worn;
}

Vec3 UISkinEquipView::CalculateUiPosition(const std::shared_ptr<Inv::Item>& item) {
  // The position is local to the cell's parent. A part without a cell yields a default Vec3, which
  // the result does not tell apart from a real position of that value.
  const auto cell = std::ranges::find_if(
      uiCells, [&](const auto& one) { return one->mParts == item->EquipParts(); });
  return cell == uiCells.end() ? Vec3() : (*cell)->node().localPosition();
}

bool UISkinEquipView::IsItemDisplay(const std::shared_ptr<Inv::Item>& item) {
  return mSelHero && item->place == Inv::Item::InTheHero &&
         item->EquipHeroId() == mSelHero->objectID;
}

void UISkinEquipView::InitData(const std::shared_ptr<HeroData>& hero) {
  // With the new skin system off, the earlier hero and list stay as they were.
  if (!SkinDataManager::Instance()->NewSkinSystem()) return;
  // The hero is set before the list goes to the base view, because IsItemDisplay answers for
  // whichever hero is stored at that moment.
  mSelHero = hero;
  const auto& all = SkinDataManager::Instance()->PlayerSkinList();
  InitView(ItemList(all.begin(), all.end()));
}

// Changes the hero but keeps the list from InitData, which holds the skins of all heroes and so
// needs no reloading.
void UISkinEquipView::SetHeroData(const std::shared_ptr<HeroData>& hero) {
  mSelHero = hero;
  RefreshUis();
}

// The tests run in order and the first failure supplies the one tip. EConfig::Parts::all skips the
// part test, so such a cell takes a skin of any part that the hero can wear.
bool UISkinEquipView::CheckItemEquip(const std::shared_ptr<Inv::Item>& skin, int heroId,
                                     EConfig_Parts part) {
  std::string reason;
  if (!skin->CanEquip()) {
    reason = "The item can not equip!";
  } else if (part != EConfig::Parts::all && part != skin->EquipParts()) {
    reason = LangMappingKeys::ITEM_WarningDifferentParts();
  } else if (!skin->IsHeroCanEquip(heroId)) {
    reason = LangMappingKeys::WM_Aft_CantArmed();
  } else {
    return true;
  }
  showTip(reason);
  return false;
}

void UISkinEquipView::OnOptionButtonClick(const std::shared_ptr<Inv::SkinData>& skin,
                                          const std::string& caption) {
  if (caption == LangMappingKeys::ITEM_UnArm()) {
    SkinDataManager::Instance()->SendUnequipSkinEvent(skin, -1);
  } else if (caption == LangMappingKeys::GetString("ITEM_Sacrifice")) {
    openSkinScreen(QuvData::cSkinView::SkinEvolution, skin);
  }
}

}  // namespace QuvUI
