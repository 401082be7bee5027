/*
 * Lets the player choose one piece of equipment, from the bag or worn by a hero, and asks the
 * server to improve it. Changes of tab, source or page only set mStatus to Init; the next frame
 * clears and lists, and the frames after it make one icon each until the status is Ready. A choice
 * runs through Select, InitRequirements and RefreshUI, which show the growth, price and rate and
 * enable the button. The answer reaches snsReceived, which updates the items and icons in place
 * without listing anew.
 */
#include "heroes/crafting/UIEnhancement.h"

#include "api/items/InvEnhanceItemEvent.h"
#include "config/items/EquipmentConf.h"
#include "config/items/ItemConfManager.h"
#include "config/items/NewQualityConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "heroes/bag/UIItemDialogBox.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/bag/UIRequiredRef.h"
#include "heroes/crafting/Crafting.h"
#include "heroes/crafting/UIBlacksmithshopCreator.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/RequiredConfig.h"
#include "heroes/screens/HeroModel.h"
#include "inventory/items/BagItemData.h"
#include "inventory/items/Equipment.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "ui/controls/UICheckboxEx.h"
#include "ui/grids/UICell.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/grids/UIPageNavigator.h"
#include "ui/texts_and_pictures/UIRotateObject.h"

using Conf::LangMappingKeys;
using EnumSk = UIItemEnums::EnumSk;

static Conf::ItemConfManager& table() { return *Conf::ItemConfManager::Instance(); }

static bool isImprovable(const Inv::Item& item) {
  const auto row = std::dynamic_pointer_cast<Conf::EquipmentConf>(item.ItCf());
  // ListBagItems and ListHeroItems both filter by this, so whatever they list has an equipment row
  // in the table.
  return row && item.CanEnhanced() && row->sacrifice < 1;
}

static int highestLevel(const Conf::EquipmentConf& row) {
  const auto quality = table().GetQualityConf(row.quality, row.is_artifact);
  // Without a quality row the highest level is 0, so OnItemClick offers no improvement.
  return quality ? quality->max_level : 0;
}

DESCRIBE(UIEnhancement, Component) {
  PARTS(ckEnhancement, ckBagEquipments, ckArmedEquipments, rootCells, rootHeroCells, rootDrag,
        uiHeroRoot, goHint, goEnhancementRoot, enhanceUICell, enhanceUIBagRef, propetiesGrid,
        uiRequirements, txtName, txtRate, btnEnhance, pfbHammer);
}

UIEnhancement* UIEnhancement::sInstance() { return live<UIEnhancement>->get(); }

// Applies the server's answer. Events of another type are ignored.
bool UIEnhancement::snsReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto request = std::dynamic_pointer_cast<InvEnhanceItemEvent>(evt);
  if (!request) return true;
  // A refused request leaves the items, the resources and the selection as they were.
  if (request->code != ServerErrorCode::OK) {
    showRedTip(LangMappingKeys::ITEM_EnhanceFailed());
    return true;
  }
  const auto& reply = *request->Data();
  // OK only means that the attempt took place; the result tells whether it succeeded. The
  // resources and used items below are applied in both cases.
  const bool stronger = reply.result > 0;
  stronger ? showGreenTip(LangMappingKeys::ITEM_EnhanceSucceeded())
           : showRedTip(LangMappingKeys::ITEM_EnhanceFailed());
  player().ChangeResByServerData(reply.svRes);
  // Raises the item that was sent, which need not be the one selected by now. Its icon shares the
  // same object.
  if (stronger && mImproved) ++mImproved->level;
  for (const auto& used : reply.UsedItems) {
    if (!used) continue;  // no table has its code
    mDataMgr->removeItemWithCheck(used);
    // The reply brings objects of its own, so the icon is found by the item's guid.
    const auto icon = std::ranges::find_if(
        mUIBagRefs, [&](const auto& one) { return one->itRef->item_guid == used->item_guid; });
    if (icon == mUIBagRefs.end()) continue;
    if (used->stack < 1) {
      // The selection must go before its icon is destroyed, or the steps below would work on a
      // dead icon.
      if (mSelectedRef == *icon) mSelectedRef = nullptr;
      (*icon)->node().destroy();
      mUIBagRefs.erase(icon);
    } else {
      (*icon)->itRef->stack = used->stack;
      (*icon)->refresh();
    }
  }
  if (mSelectedRef) {
    mSelectedRef->refresh();
    // Shows the price of the next level. An item that has just reached its highest level, say from
    // 9 to 10 of 10, is no longer selected.
    if (!InitRequirements()) mSelectedRef = nullptr;
  }
  RefreshUI();
  return true;
}

void UIEnhancement::onWake() { *live<UIEnhancement> = this; }

void UIEnhancement::onStart() {
  // The navigator belongs to the window and is shared by its tabs.
  pageNavigator = Ref(node().nearestAbove<UIBlacksmithshopCreator>())->pageNavigator;
  mDataMgr = ItemDataManager::Instance();
  mBagItemData = mDataMgr->SelfData();
  mCells = mDataMgr->getSortUICells(rootCells.get(), true);
  mHeroCells = mDataMgr->getSortUICells(rootHeroCells.get(), false);
  mTxtProperties = crafting::hiddenLabels(propetiesGrid->node());
  for (const Ref<UICell>& cell : mCells) {
    cell->IsLocked(false);
    cell->evtOnCellDrop = {this, &UIEnhancement::OnCellDrop};
  }
  enhanceUICell->evtOnCellDrop = {this, &UIEnhancement::OnEnhanceCellDrop};
  btnEnhance->click = {this, &UIEnhancement::OnEnhanceClick};
  ckEnhancement->onStateChanged = {this, &UIEnhancement::OnTabChanged};
  // One handler serves both sources and tells them apart by the checkbox it is given.
  ckBagEquipments->onStateChanged =
      ckArmedEquipments->onStateChanged = {this, &UIEnhancement::OnSourceChanged};
  pageNavigator->onPageChanged = {this, &UIEnhancement::OnPageChanged};
  mStatus = EnumSk::Init;
}

void UIEnhancement::onFrame() {
  // Listing and loading take separate frames, so the first icon appears in the frame after the
  // list is made.
  if (mStatus == EnumSk::Init) {
    Clear();
    if (mCurPlace == 0) {
      ListBagItems();
    } else {
      ListHeroItems();
    }
    RefreshUI();
    mStatus = EnumSk::Loading;
  } else if (mStatus == EnumSk::Loading) {
    LoadItem();
  }
}

void UIEnhancement::OnTabChanged(UICheckboxEx* tab) {
  if (tab->IsChecked()) {
    mBagItemData = mDataMgr->SelfData();
    // Another tab may have put its own handler on the shared navigator, so it is claimed again
    // whenever this tab is opened.
    pageNavigator->onPageChanged = {this, &UIEnhancement::OnPageChanged};
    mStatus = EnumSk::Init;
  } else {
    ClearRequirements();
  }
}

void UIEnhancement::OnSourceChanged(UICheckboxEx* tab) {
  // The checkbox that is switched off reports here too; only the one switched on counts.
  if (!tab->IsChecked()) return;
  mCurPlace = tab == ckBagEquipments.get() ? 0 : 1;
  // Pages mean different things in the two sources: a grid full of items in the bag, one hero each
  // for worn equipment.
  mCurPage = 0;
  mStatus = EnumSk::Init;
}

void UIEnhancement::OnPageChanged(int page) {
  mCurPage = page;
  mStatus = EnumSk::Init;
}

// Empties what belongs to the page shown but keeps mCurPage, which the listing that follows still
// needs.
void UIEnhancement::Clear() {
  loadedCount = 0;
  mSelectedRef = nullptr;
  mEquipments.clear();
  crafting::destroyAll(mUIBagRefs);
  if (m3dHero) m3dHero->destroy();
  m3dHero = nullptr;
}

void UIEnhancement::ListBagItems() {
  for (const auto& item : mDataMgr->getCategories<Inv::Equipment>(Inv::Item::InTheBag)) {
    if (isImprovable(*item)) mEquipments.push_back(item);
  }
  // The divisor is at least 1 in case there are no cells. With 12 cells, 25 items give 25 / 12 + 1
  // = 3 pages.
  const int pages =
      static_cast<int>(mEquipments.size()) / std::max(static_cast<int>(mCells.size()), 1) + 1;
  // The bag may hold fewer items than when the page was chosen.
  mCurPage = std::min(mCurPage, pages - 1);
  pageNavigator->initPage(mCurPage, pages);
}

void UIEnhancement::ListHeroItems() {
  const auto& heroes = mBagItemData->heros;
  // One page for each hero, but at least one for the navigator. With no heroes the next line
  // leaves the page empty.
  pageNavigator->initPage(mCurPage, std::max(static_cast<int>(heroes.size()), 1));
  if (mCurPage >= std::ssize(heroes)) return;
  const std::shared_ptr<HeroData>& hero = heroes[mCurPage];
  for (const auto& item : *hero->equipment_list) {
    if (isImprovable(*item)) mEquipments.push_back(item);
  }
  ShowHero(hero);
  SetArtifactCells(*hero);
}

void UIEnhancement::ShowHero(const std::shared_ptr<HeroData>& hero) {
  m3dHero = showHeroModel(hero->objectID, uiHeroRoot->node(), hero);
  uiHeroRoot->target = m3dHero;
}

void UIEnhancement::SetArtifactCells(const HeroData& hero) {
  for (const Ref<UICell>& cell : mHeroCells) {
    if (cell->mParts != EConfig::Parts::artifact01 && cell->mParts != EConfig::Parts::artifact02) {
      continue;
    }
    // Only the two artifact cells depend on the hero: they appear if he has an extra slot, with
    // the sketch for him.
    cell->node().active(hero.extra_slot > 0);
    if (hero.extra_slot > 0) cell->SetCellSketch(hero.objectID);
  }
}

void UIEnhancement::LoadItem() {
  // The list holds the whole bag but only one hero's equipment, so just the bag needs the offset
  // of the page: page 2 of 12 cells with 5 icons loaded gives item 29.
  const int next = (mCurPlace == 0 ? mCurPage * static_cast<int>(mCells.size()) : 0) + loadedCount;
  if (loadedCount >= std::ssize(mCells) || next >= std::ssize(mEquipments)) {
    mStatus = EnumSk::Ready;
    return;
  }
  const UICheckboxEx& source = mCurPlace == 0 ? *ckBagEquipments : *ckArmedEquipments;
  const Ref<UIItemRef> icon =
      mDataMgr->createUIItemRef(source.goDisplays[0].get(), rootDrag.get(), mEquipments[next]);
  icon->evtOnBagRefClick = {this, &UIEnhancement::OnItemClick};
  if (mCurPlace == 0) {
    icon->cell = mCells[loadedCount];
  } else {
    // A worn item goes to the cell of its own part, not to the next free one. The table row is
    // there, since isImprovable has checked it.
    const auto part = icon->itRef->ItCf()->EquipParts();
    const auto place =
        std::ranges::find(mHeroCells, part, [](const auto& cell) { return cell->mParts; });
    if (place != mHeroCells.end()) icon->cell = *place;
  }
  icon->refresh();
  mUIBagRefs.push_back(icon);
  ++loadedCount;
}

void UIEnhancement::OnItemClick(UIItemRef* icon) {
  if (mSelectedRef == icon) return;
  auto* const dialog = UIItemDialogBox::sInstance();
  const auto row = std::dynamic_pointer_cast<Conf::EquipmentConf>(icon->itRef->ItCf());
  // Below the highest level the dialog offers to improve the item and calls Select; without a
  // dialog it is selected at once. Otherwise the dialog only shows the item, after a tip if it is
  // equipment.
  if (row && icon->itRef->level < highestLevel(*row)) {
    if (!dialog) return Select(icon);
    return dialog->openDialogSmithyOperation(icon, {this, &UIEnhancement::Select},
                                             LangMappingKeys::ITEM_Enhance());
  }
  if (row) showTip(LangMappingKeys::ITEM_MaxLv());
  if (dialog) dialog->OpenDialogWithItem(icon);
}

void UIEnhancement::OnCellDrop(UICell* cell, UIItemRef* dragged) {
  const bool taken =
      std::ranges::any_of(mUIBagRefs, [&](const auto& icon) { return icon->cell.get() == cell; });
  // Icons can be moved to free cells of the bag only. The move is merely on screen: the next
  // listing puts them in order again.
  if (taken || mCurPlace != 0) return;
  dragged->cell = cell;
  dragged->refresh();
}

// A drop skips the dialog and the check of the level in OnItemClick, so InitRequirements has to
// check it again.
void UIEnhancement::OnEnhanceCellDrop(UICell* /*cell*/, UIItemRef* dragged) { Select(dragged); }

void UIEnhancement::Select(UIItemRef* icon) {
  // The old icon loses its mark before the selection is replaced, as afterwards nothing here
  // points to it.
  crafting::mark(mSelectedRef.get(), false);
  mSelectedRef = icon;
  crafting::mark(icon, true);
  if (!InitRequirements()) mSelectedRef = nullptr;
  RefreshUI();
}

// Fills in what the selected item needs and gives false if it can't be improved; the callers then
// drop the selection. There must be a selection when it is called.
bool UIEnhancement::InitRequirements() {
  ClearRequirements();
  const auto row = std::dynamic_pointer_cast<Conf::EquipmentConf>(mSelectedRef->itRef->ItCf());
  const auto quality = row ? table().GetQualityConf(row->quality, row->is_artifact) : nullptr;
  if (!quality) return false;
  const Inv::Item& item = *mSelectedRef->itRef;
  if (item.level >= quality->max_level) {
    showTip(LangMappingKeys::ITEM_MaxLv());
    crafting::mark(mSelectedRef.get(), false);
    return false;
  }
  ShowGrowth(item);
  // The price comes from the row of the level to be reached, the rate from that of the present
  // level: for an item of level 3, rows 4 and 3.
  const auto next = quality->GetUpConf(item.level + 1), current = quality->GetUpConf(item.level);
  const auto copy = std::make_shared<RequiredConfig>();
  copy->item_code = item.item_code;
  if (!uiRequirements.empty()) {
    uiRequirements[0]->setRequiredConfig(item.item_guid, copy, false);
    uiRequirements[0]->refreshUI();
  }
  if (next && uiRequirements.size() > 1) {
    const auto kind =
        row->is_artifact > 0 ? Conf::EnhanceType::artifact : Conf::EnhanceType::normal;
    ResConfig price;
    price.res = next->enhance_required_res_type;
    // The amount in the row is scaled by the item's required level and kind: an offset of 1.5 and
    // 200 give 300.
    price.number = num::toInt(table().GetRequiredOffset(row->level_requirement, kind) *
                              static_cast<float>(next->enhance_required_res_num));
    uiRequirements[1]->setRequiredConfig(item.item_guid, price);
    uiRequirements[1]->refreshUI();
  }
  txtName->text(QELUtility::GetItemName(&item));
  // The rate is kept in hundredths of a percent: 8000 is shown as 80%. Without a row it is 0%.
  txtRate->text(fmt::format("{}%", current ? current->enhance_rate / 100 : 0));
  return true;
}

void UIEnhancement::ShowGrowth(const Inv::Item& item) {
  const auto row = std::dynamic_pointer_cast<Conf::EquipmentConf>(item.ItCf());
  crafting::showProperties(mTxtProperties, row->Enhance_cfgs(), item.level, true);
  propetiesGrid->Reposition();
}

void UIEnhancement::ClearRequirements() {
  for (const Ref<UIRequiredRef>& cell : uiRequirements) {
    cell->destroyResouceRef();
    cell->removeRequiredConfig();
  }
}

void UIEnhancement::RefreshUI() {
  pageNavigator->refreshUI();
  const bool selected = mSelectedRef != nullptr;
  goHint->active(!selected);
  goEnhancementRoot->active(selected);
  if (selected) {
    // The large icon shares the item with the selected one, so a new level shows on both once they
    // are refreshed.
    enhanceUIBagRef->itRef = mSelectedRef->itRef;
    enhanceUIBagRef->refresh();
  }
  // Cells without a requirement don't count. With none at all this is true, so the button also
  // depends on the selection.
  const bool enough = std::ranges::all_of(
      uiRequirements, [](const auto& cell) { return !cell->IsValid() || cell->HasEnough(); });
  crafting::enable(btnEnhance, selected && enough);
}

void UIEnhancement::OnEnhanceClick(Node* /*button*/) {
  if (!mSelectedRef) return;
  // Remembered apart from the selection, which may change before the answer arrives.
  mImproved = mSelectedRef->itRef;
  const auto evt = std::make_shared<InvEnhanceItemEvent>();
  evt->setEnhanceGuid(mImproved->item_guid);
  // Answers with an error are wanted too, since snsReceived tells the player of them.
  askBackendForAnyAnswer(this, evt, [this](const auto& answered) { snsReceived(answered); });
}
