/*
 * Connects the bag's list of skins with the skins worn by the current hero. Drops, swaps and
 * clicks arrive from the bag view as events and become calls to SkinDataManager. When that manager
 * reports success, both halves are filled again from its data. InitData must come first, since it
 * registers this view for the events and the news; ClearEvents ends the news and disconnects the
 * smith button. A click on a skin opens a dialog whose chosen caption returns to
 * OnOptionButtonClick.
 */
#include "heroes/screens/UISkinBagView.h"

#include "config/items/SkinConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/SkinDataManager.h"
#include "heroes/data/cSkinType.h"
#include "heroes/screens/HeroUI.h"
#include "heroes/screens/SkinScreens.h"
#include "heroes/screens/UISkinDialogView.h"
#include "heroes/screens/UISkinEquipView.h"
#include "inventory/items/Equipment.h"
#include "inventory/items/ItemAssets.h"
#include "l10n/LangMappingKeys.h"
#include "ui/grids/UICell.h"
#include "ui/lists/ZVMovableItemView.h"

using Conf::LangMappingKeys;
using QuvData::SkinDataManager;

namespace QuvUI {

DESCRIBE(UISkinBagView, Component, ICellDropEvent, IItemSwapEvent, IItemClickEvent) {
  PARTS(bagView, equipView, dragRoot, btnSkinSmith);
  HANDLERS(OnPageChanged, OnSortSkinsClick);
}

static ZVMovableItemView::ItemList allSkins() {
  const auto& all = SkinDataManager::Instance()->PlayerSkinList();
  return {all.begin(), all.end()};
}

bool UISkinBagView::OnCustomDataChanged(QuvData::ServerSkinData* data, const Value& /*args*/) {
  // A code other than 0 means nothing changed, so the lists stay as they are.
  if (data->code != 0) return true;
  bagView->InitView(allSkins());
  equipView->InitData(mHero);
  // The hero is told too, since what it wears may have changed.
  if (mHero) mHero->OnDataChanged();
  return true;
}

void UISkinBagView::OnCellEvent(ZVItemView* /*view*/, UICell* cell, UIItemRef* dragged) {
  const auto skin = dragged->itRef;
  if (!CheckItemValid(skin)) return dragged->RefreshPosition();
  // Cells are numbered within the page: with an offset of 40, cell 3 is bag position 43.
  const int position = bagView->OffPos() + cell->position;
  // A skin that isn't worn only changes its place in the bag; the rest of this method deals with
  // taking one off.
  if (skin->place != Inv::Item::InTheHero)
    return SkinDataManager::Instance()->MoveItem(skin, position);
  const auto there = SkinDataManager::Instance()->FindSkinDataByBagPos(position, true);
  if (!there) return SkinDataManager::Instance()->SendUnequipSkinEvent(skin, position);
  // The target position is taken, so the skin lying there is put on the hero in place of the
  // dragged one. That needs it to fit the same hero and the same part; otherwise the icon goes
  // back.
  if (UISkinEquipView::CheckItemEquip(there, skin->EquipHeroId(), skin->EquipParts())) {
    SkinDataManager::Instance()->SendEquipSkinEvent(there, skin->EquipHeroId());
  } else {
    dragged->RefreshPosition();
  }
}

void UISkinBagView::OnItemSwapEvent(ZVItemView* /*view*/, UIItemRef* target, UIItemRef* dragged) {
  if (!CheckItemValid(dragged->itRef)) return dragged->RefreshPosition();
  if (!CheckItemValid(target->itRef)) return target->RefreshPosition();
  const auto skin = dragged->itRef;
  if (skin->place != Inv::Item::InTheHero)
    return SkinDataManager::Instance()->SwapItems(skin, target->itRef);
  // Dragging a worn skin onto one in the bag means an exchange: the request equips the bag's skin
  // for the hero who wears the dragged one.
  if (UISkinEquipView::CheckItemEquip(target->itRef, skin->EquipHeroId(), skin->EquipParts())) {
    SkinDataManager::Instance()->SendEquipSkinEvent(target->itRef, skin->EquipHeroId());
  }
}

void UISkinBagView::OnItemClickEvent(ZVItemView* /*view*/, UIItemRef* icon) {
  const auto skin = std::dynamic_pointer_cast<Inv::SkinData>(icon->itRef);
  if (!skin) return;
  const bool wearable = skin->CanEquip();
  // The skin the hero wears on the same part is shown for comparison. Without a hero, or for an
  // item that can't be worn, there is none.
  const auto worn = mHero && wearable ? SkinDataManager::Instance()->FindSkinDataByHero(
                                            mHero->objectID, skin->EquipParts(), true)
                                      : nullptr;
  const auto dialog = UISkinDialogView::Open(skin, worn);
  if (!dialog) return;
  const auto row = skin->SkinCnf();
  UISkinDialogView::Captions normal, advanced;
  if (wearable) normal.push_back(LangMappingKeys::ITEM_Arm());
  if (row && row->skin_type == int(QuvData::cSkinType::Gift)) {
    normal.push_back(LangMappingKeys::ITEM_Use());
  }
  normal.push_back(LangMappingKeys::GetString("ITEM_Discard"));
  // Only a skin that would yield at least 1 experience is offered as a sacrifice.
  if (skin->GetUpgradeExp() >= 1) advanced.push_back(LangMappingKeys::GetString("ITEM_Sacrifice"));
  dialog->SetOptions({this, &UISkinBagView::OnOptionButtonClick}, normal, advanced);
}

void UISkinBagView::InitData(const std::shared_ptr<HeroData>& hero) {
  InitEvents();
  bagView->InitView(allSkins());
  mHero = hero;
  equipView->InitData(hero);
}

void UISkinBagView::SetHeroData(const std::shared_ptr<HeroData>& hero) {
  // Changes the hero without filling the bag again or registering a second time, so it relies on
  // an earlier InitData.
  mHero = hero;
  equipView->SetHeroData(hero);
}

void UISkinBagView::OnPageChanged(int page) { bagView->OnPageChanged(page); }

void UISkinBagView::OnSortSkinsClick() {
  SkinDataManager::Instance()->SortBagSkins();
  bagView->RefreshUis();
}

// Without this the skin data manager would go on reporting to a view that no longer exists.
void UISkinBagView::onDestroy() { ClearEvents(); }

void UISkinBagView::InitEvents() {
  SkinDataManager::Instance()->ObserverProxy()->AddObserver(this);
  if (btnSkinSmith) btnSkinSmith->click = {this, &UISkinBagView::OnOpenSkinSmith};
  bagView->SetCellDropObserver(this);
  bagView->SetItemSwapObserver(this);
  bagView->SetItemClickObserver(this);
  bagView->rootDragging = dragRoot;
}

void UISkinBagView::ClearEvents() {
  // Can run twice for one view, when the smith is opened and again on destruction, so removing an
  // observer that is already gone must do no harm.
  SkinDataManager::Instance()->ObserverProxy()->RemoveObserver(this);
  if (btnSkinSmith) btnSkinSmith->click = nullptr;
}

void UISkinBagView::OnOpenSkinSmith(Node* /*sender*/) {
  QuvGameManager::instance()->heroUI->OnCloseClick();
  openSkinScreen(QuvData::cSkinView::SkinSmith);
  ClearEvents();
}

bool UISkinBagView::CheckItemValid(const std::shared_ptr<Inv::Item>& item) const {
  // Null counts as invalid, which lets callers pass an icon's item unchecked. The type is judged
  // by the item's actual class.
  return item && bagView->IsValidType(typeOf(*item)->name);
}

void UISkinBagView::OnOptionButtonClick(const std::shared_ptr<Inv::SkinData>& skin,
                                        const std::string& caption) {
  // The dialog returns the text on the button, not a key, so the choice is found by comparing
  // translations. Captions must therefore differ within a language; of two equal ones the first
  // branch would win.
  const auto chosen = [&](const char* key) { return caption == LangMappingKeys::GetString(key); };
  if (chosen("ITEM_Arm")) {
    if (mHero && UISkinEquipView::CheckItemEquip(skin, mHero->objectID, skin->EquipParts())) {
      SkinDataManager::Instance()->SendEquipSkinEvent(skin, mHero->objectID);
    }
  } else if (chosen("ITEM_Discard")) {
    AskDiscard(skin);
  } else if (chosen("ITEM_Sacrifice")) {
    openSkinScreen(QuvData::cSkinView::SkinEvolution, skin);
  } else if (chosen("ITEM_Use")) {
    openSkinScreen(QuvData::cSkinView::SkinGiftInfo, skin);
  }
}

void UISkinBagView::AskDiscard(const std::shared_ptr<Inv::SkinData>& skin) {
  // Kept here because the answer arrives later and carries only yes or no.
  mDelIt = skin;
  const std::shared_ptr<ItemConfig> row = skin->ItCf();
  // An item without a config row is named in white.
  const Color color = row ? ItemAssets::Instance()->getQualityColor(*row) : Color::white();
  askPlayer({this, &UISkinBagView::OnDiscardConfirm},
            text::format(LangMappingKeys::ITEM_DiscardHint(),
                         {"[" + color.hex() + "]", QELUtility::GetItemName(skin.get())}));
}

void UISkinBagView::OnDiscardConfirm(bool ok) {
  // Cleared on either answer, so a refusal leaves nothing behind and one question can delete one
  // skin at most.
  const auto skin = std::exchange(mDelIt, nullptr);
  if (ok && skin) SkinDataManager::Instance()->SendDeleteSkinEvent(skin);
}

}  // namespace QuvUI
