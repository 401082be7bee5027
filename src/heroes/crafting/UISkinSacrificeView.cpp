/*
 * Lets the player choose skins to use up for the one in uiFinalItemRef and sends them off. InitUi
 * needs that cell filled; it wires the buttons, observes SkinDataManager and fills the list from
 * the skin's level row. Clicks change the list's selection, from which SelectionChanged derives
 * the experience shown and the state of the button. One request runs at a time: mUiPending blocks
 * the next until OnCustomDataChanged, which rebuilds the list and plays the effect.
 */
#include "heroes/crafting/UISkinSacrificeView.h"

#include "config/items/SkinConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/crafting/Crafting.h"
#include "heroes/data/SkinDataManager.h"
#include "inventory/items/Equipment.h"
#include "scripting/QelCsProxy.h"
#include "ui/lists/ZVCustomListView.h"

namespace QuvUI {

DESCRIBE(UISkinSacrificeView, Component, IItemClickEvent) {
  PARTS(mListView, btnSacrifice, btnSelectedAll, btnDesc, uiFinalItemRef, uiExpBar);
}

// Gives null for a null item, for one that is no skin and for a skin without a level row, so
// callers must test the result.
static std::shared_ptr<Conf::SkinLevelConf> levelOf(const std::shared_ptr<Inv::Item>& item) {
  const auto skin = std::dynamic_pointer_cast<Inv::SkinData>(item);
  return skin ? skin->LevelConf() : nullptr;
}

void UISkinSacrificeView::OnItemClickEvent(ZVItemView* /*view*/, UIItemRef* icon) {
  // The list has to take the click first, because SelectionChanged adds up what the list holds as
  // selected.
  mListView->DoItemSelectClick(icon);
  SelectionChanged();
}

bool UISkinSacrificeView::OnCustomDataChanged(QuvData::ServerSkinData* /*data*/,
                                              const Value& /*args*/) {
  mUiPending = false;
  // Rebuilding drops the selection, so SelectionChanged then shows zero experience and disables
  // the button.
  FillList();
  SelectionChanged();
  uiFinalItemRef->refresh();
  const int level = uiFinalItemRef->itRef->level;
  // exchange returns the level before the reply and stores the new one: from 3 to 5 the effect
  // gets 2, and the next reply counts from 5.
  mEffects.play(*this, level - std::exchange(mSacrificeCurLevel, level));
  return true;
}

void UISkinSacrificeView::InitUi() {
  if (!mListView) mListView = get<ZVCustomListView>();
  // Clearing first keeps a second InitUi from adding this observer on top of the earlier one.
  ClearEvents();
  InitEvents();
  mListView->InitSettings(true);
  mListView->SetItemClickObserver(this);
  FillList();
  uiFinalItemRef->refresh();
  uiExpBar.SetItem(uiFinalItemRef->itRef);
  SelectionChanged();
  mEffects.find(*btnSacrifice, *uiExpBar.curBar);
  mSacrificeCurLevel = uiFinalItemRef->itRef->level;
  mUiPending = false;
}

void UISkinSacrificeView::onStart() {
  QuvLua::QelCsProxy::Instance()->AddNewLuaUiFxied(
      cPreLuaUiName + std::string(typeOf(*this)->shortName()), this);
}

void UISkinSacrificeView::onDestroy() { ClearEvents(); }

void UISkinSacrificeView::InitEvents() {
  btnSelectedAll->click = {this, &UISkinSacrificeView::OnSelectedAllClick};
  btnSacrifice->click = {this, &UISkinSacrificeView::OnSacrificeClick};
  QuvData::SkinDataManager::Instance()->ObserverProxy()->AddObserver(this);
}

void UISkinSacrificeView::ClearEvents() {
  for (const Ref<ClickListener>& button : {btnSacrifice, btnSelectedAll, btnDesc}) {
    if (button) button->click = nullptr;
  }
  QuvData::SkinDataManager::Instance()->ObserverProxy()->RemoveObserver(this);
}

// What the skin's level takes, without the skin itself.
UISkinSacrificeView::ItemList UISkinSacrificeView::BagItems() const {
  ItemList items;
  const auto level = levelOf(uiFinalItemRef->itRef);
  if (!level) return items;
  for (const auto& skin : QuvData::SkinDataManager::Instance()->PlayerSkinList()) {
    if (skin != uiFinalItemRef->itRef && level->IsItemUpRequired(skin->item_code, skin->level)) {
      items.push_back(skin);
    }
  }
  return items;
}

void UISkinSacrificeView::FillList() {
  mItemLst = BagItems();
  mListView->UnselectedAllItems();
  mListView->InitView(mItemLst);
}

void UISkinSacrificeView::SelectionChanged() {
  int experience = 0;
  for (const auto& item : mListView->SelectedItems()) {
    // Three skins worth 10, 10 and 25 give 45. An item without a level row adds nothing but still
    // counts as selected.
    if (const auto level = levelOf(item)) experience += level->add_exp;
  }
  uiExpBar.Refresh(experience);
  crafting::enable(btnSacrifice, !mListView->SelectedItems().empty());
}

void UISkinSacrificeView::OnSacrificeClick(Node* /*button*/) {
  const ItemList chosen = mListView->SelectedItems();
  // The empty test comes first, so a click with nothing chosen does not set mUiPending.
  if (chosen.empty() || std::exchange(mUiPending, true)) return;
  QuvData::SkinDataManager::Instance()->SendSacrificeSkinEvent(uiFinalItemRef->itRef, chosen);
}

void UISkinSacrificeView::OnSelectedAllClick(Node* /*button*/) {
  for (const auto& item : mItemLst) {
    // Items already selected are passed over, so this only adds to the selection.
    const bool chosen = std::ranges::count(mListView->SelectedItems(), item) > 0;
    if (!chosen) mListView->SetSelectedItem(item);
  }
  SelectionChanged();
}

}  // namespace QuvUI
