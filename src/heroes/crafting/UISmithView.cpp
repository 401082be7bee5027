/*
 * Shared groundwork for the skin views. BeginView prepares the bag list and the heroes, then
 * starts to observe SkinDataManager; EndView stops that, and onDestroy calls it too. Derived views
 * fill the lists through InitBagView and InitEquipView and react in OnSkinViewClick, while the
 * helpers keep resource cells, target cells and list marks in step. mUiPending is shared with the
 * derived views and is cleared by news of the skins, by the end of the success effect and when a
 * view begins or ends.
 */
#include "heroes/crafting/UISmithView.h"

#include "config/items/SkinConf.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/effects_and_sound/ZVCustomEffectUtils.h"
#include "game/player/PlayerData.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/bag/UIRequiredRef.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/RequiredConfig.h"
#include "heroes/data/SkinDataManager.h"
#include "heroes/data/cSkinType.h"
#include "heroes/screens/HeroModel.h"
#include "heroes/screens/UISkinDialogView.h"
#include "heroes/screens/UISkinEquipView.h"
#include "inventory/items/Equipment.h"
#include "scripting/QelCsProxy.h"
#include "ui/grids/UIPageNavigator.h"
#include "ui/lists/ZVCustomListView.h"
#include "ui/texts_and_pictures/UIRotateObject.h"

namespace QuvUI {

DESCRIBE_ENUM(UISmithView_eTabSk) { MEMBERS(InBag, InHero); }

DESCRIBE(UISmithView, Component, IItemClickEvent) {
  PARTS(bagView, equipView, mPageHero, pfbSkin, mCanSelBagItem);
}

void UISmithView::OnItemBeforeClickEvent(ZVItemView* view, UIItemRef* icon) {
  OnItemBeforeChanged(view, icon);
}

void UISmithView::OnItemClickEvent(ZVItemView* view, UIItemRef* icon) {
  OnSkinViewClick(view, icon);
}

void UISmithView::onStart() {
  QuvLua::QelCsProxy::Instance()->AddNewLuaUiFxied(
      cPreLuaUiName + std::string(typeOf(*this)->shortName()), this);
}

void UISmithView::onDestroy() { EndView(); }

void UISmithView::BeginView() {
  InitBagData();
  InitHeroData();
  // Must follow InitHeroData, which sets the current page and the page count that initPage is
  // given.
  if (mPageHero) {
    mPageHero->onPageChanged = {this, &UISmithView::OnHeroPageChanged};
    mPageHero->initPage(mCurHeroPage, mMaxHeroPage);
  }
  QuvData::SkinDataManager::Instance()->ObserverProxy()->AddObserver(this);
  mUiPending = false;
}

void UISmithView::EndView() {
  QuvData::SkinDataManager::Instance()->ObserverProxy()->RemoveObserver(this);
  mUiPending = false;
  if (mSuccCfx) mSuccCfx->active(false);
}

UISmithView::ItemList UISmithView::FindBagItems() {
  ItemList items;
  for (const auto& skin : QuvData::SkinDataManager::Instance()->PlayerSkinList()) {
    // PlayerSkinList can also hold skins that lie elsewhere, such as those a hero wears, so the
    // place is checked for each.
    if (skin->CalculatePlace() == Inv::Item::InTheBag) items.push_back(skin);
  }
  return items;
}

void UISmithView::InitBagData() {
  bagView->SetCustomPrefab(pfbSkin.get());
  bagView->InitSettings(mCanSelBagItem);
  bagView->SetItemClickObserver(this);
}

void UISmithView::InitBagView() {
  // Old marks go before the new items come, so that none outlives the list it was made in.
  bagView->UnselectedAllItems();
  bagView->InitView(FindBagItems());
}

void UISmithView::OnItemBeforeChanged(ZVItemView* /*view*/, UIItemRef* icon) {
  // The icon's state is read before the click changes it, so a click on an icon already selected
  // opens its details.
  if (icon->IsSelected()) UISkinDialogView::Open(icon->itRef, nullptr);
}

void UISmithView::InitHeroData() {
  if (!equipView) return;
  mCurHeroPage = 0;
  mHeroLst.clear();
  // Copies the heroes into a list, one page each: three heroes give pages 0 to 2 and mMaxHeroPage
  // 3. The copy is renewed only by another call. Without equipView nothing here is filled and the
  // page count stays 0.
  for (const auto& [id, hero] : player().heroDict) {
    mHeroLst.push_back(hero);
  }
  mMaxHeroPage = static_cast<int>(mHeroLst.size());
  mSelHero = mHeroLst.empty() ? nullptr : mHeroLst[0];
  equipView->SetCustomPrefab(pfbSkin.get());
  equipView->SetItemClickObserver(this);
}

void UISmithView::InitEquipView() {
  if (!equipView) return;
  equipView->InitData(mSelHero);
  ShowHero();
}

bool UISmithView::OnCustomDataChanged(QuvData::ServerSkinData* /*data*/, const Value& /*args*/) {
  mUiPending = false;
  return true;
}

// Pairs cells and resources by index. With four cells and two resources, cells 0 and 1 are filled
// and cells 2 and 3 are emptied; resources beyond the last cell are not shown.
void UISmithView::RefreshResesUi(const std::string& guid, const Cells& cells,
                                 const std::vector<ResConfig>& resources) {
  for (std::size_t i = 0; i < cells.size(); ++i) {
    if (i < resources.size()) {
      cells[i]->setRequiredConfig(guid, resources[i]);
      cells[i]->refreshUI();
    } else {
      cells[i]->destroyResouceRef();
      cells[i]->removeRequiredConfig();
    }
  }
}

// When the item is null, is no skin or has no level row, the cells keep what they show;
// ClearResesUi is the way to empty them.
void UISmithView::RefreshUpRequiredResesUi(const ItemPtr& item, const Cells& cells) {
  const auto skin = std::dynamic_pointer_cast<Inv::SkinData>(item);
  const auto level = skin ? skin->LevelConf() : nullptr;
  if (level) RefreshResesUi(item->item_guid, cells, level->UpRequiredReses());
}

void UISmithView::RefreshIntegratedResesUi(const ItemPtr& item, const Cells& cells) {
  const auto skin = std::dynamic_pointer_cast<Inv::SkinData>(item);
  const auto row = skin ? skin->SkinCnf() : nullptr;
  if (row) RefreshResesUi(item->item_guid, cells, row->IntegratedReses());
}

// An empty resource list sends each cell down the clearing branch of RefreshResesUi.
void UISmithView::ClearResesUi(const Cells& cells) { RefreshResesUi("", cells, {}); }

void UISmithView::SetSelectedListView(ZVCustomListView* list, const ItemPtr& item, bool selected) {
  // Only skins in the bag are marked; for a worn skin, or for null, the call does nothing.
  if (!list || !item || item->CalculatePlace() != Inv::Item::InTheBag) return;
  if (selected) {
    list->SetSelectedItem(item);
  } else {
    list->UnSetSelectedItem(item);
  }
}

void UISmithView::SetSelectedBagView(const ItemPtr& item, bool selected) {
  SetSelectedListView(bagView.get(), item, selected);
}

void UISmithView::SetTgtSkinRefByListView(ZVCustomListView* list, UIItemRef* icon,
                                          const ItemPtr& item) {
  // The old item must be unmarked before itRef is overwritten, since the cell is the only record
  // of it here. Passing the same item again unmarks and marks it, so it ends up selected.
  SetSelectedListView(list, icon->itRef, false);
  icon->itRef = item;
  icon->refresh();
  SetSelectedListView(list, item, true);
  // A null item empties the cell and hides it.
  icon->node().active(item != nullptr);
}

void UISmithView::SetTgtSkinRef(UIItemRef* icon, const ItemPtr& item) {
  SetTgtSkinRefByListView(bagView.get(), icon, item);
}

void UISmithView::FilterItemBySkinType(ItemList& list, QuvData::cSkinType type) {
  std::erase_if(list, [&](const ItemPtr& item) { return !IsSkinOf(item, type); });
}

// False for a null item and for one whose config is no SkinConf, so FilterItemBySkinType drops
// those as well.
bool UISmithView::IsSkinOf(const ItemPtr& item, QuvData::cSkinType type) {
  const auto row = item ? std::dynamic_pointer_cast<Conf::SkinConf>(item->ItCf()) : nullptr;
  return row && row->skin_type == static_cast<int>(type);
}

// The effect is created on the first call and shown again on later ones, so root and position are
// used only at creation.
void UISmithView::PlaySuccessCfx(Node* root, Vec3 position) {
  ZVCustomEffectUtils& effects = *ZVCustomEffectUtils::Instance();
  if (mSuccCfx) {
    mSuccCfx->active(true);
  } else {
    mSuccCfx = effects.PlayCommonEffect(root, effects.sAbCommonEffectName, "Cfx_Awards");
    // With no effect to wait for, the end is reported at once; otherwise mUiPending would stay
    // set.
    if (!mSuccCfx) return OnCfxFinished();
    mSuccCfx->localPosition({position.x, position.y, -10});
  }
  effects.LaterCloseEffect(mSuccCfx.get(), 1, {this, &UISmithView::OnCfxFinished});
}

void UISmithView::OnHeroPageChanged(int page) {
  // Also covers an empty hero list, where page 0 is already out of range.
  if (page < 0 || page >= std::ssize(mHeroLst)) return;
  mCurHeroPage = page;
  mSelHero = mHeroLst[static_cast<std::size_t>(page)];
  InitEquipView();
}

void UISmithView::ShowHero() {
  // The old model goes first, so turning pages does not pile up models on the stand. equipView is
  // not null here, because InitEquipView tests it before calling.
  if (mUiHero) mUiHero->destroy();
  mUiHero = nullptr;
  Node* const stand = equipView->node().findBelow("UIHeroRoot");
  if (!mSelHero || !stand) return;
  mUiHero = showHeroModel(mSelHero->objectID, *stand, mSelHero);
  if (auto* const turn = stand->get<UIRotateObject>()) turn->target = mUiHero;
}

void UISmithView::OnCfxFinished() { mUiPending = false; }

}  // namespace QuvUI
