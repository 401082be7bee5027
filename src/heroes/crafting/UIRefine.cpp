#include "heroes/crafting/UIRefine.h"

#include "api/InvEnhanceItemEvent.h"
#include "config/core/GameplayConfManager.h"
#include "config/items/EquipmentConf.h"
#include "core/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Button.h"
#include "heroes/bag/UIItemDialogBox.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/crafting/Crafting.h"
#include "heroes/crafting/UIBlacksmithshopCreator.h"
#include "inventory/Equipment.h"
#include "inventory/ItemDataManager.h"
#include "inventory/ResItem.h"
#include "net/SnsGameManager.h"
#include "net/ZVSnsProxy.h"
#include "ui/UICell.h"
#include "ui/UICheckboxEx.h"
#include "ui/UIPageNavigator.h"

using EnumSk = UIItemEnums::EnumSk;

namespace QuvUI {

DESCRIBE(UIRefine::RefineItemConf) {
  FIELDS(RefineRequiredQuality, RefineRequiredLevel, RefineMaxLevel);
}

DESCRIBE(UIRefine, Component) {
  PARTS(rootUIBagCells, rootUIEquipments, rootUIDrag, dropUICells, rootUIRefine, btnRefine,
        ckRefine, uiFinalItemRef, popupDesc);
  HANDLERS(OnPopupDescClick, OnPopupDescCloseClick);
}

bool UIRefine::OnSnsReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto refined = std::dynamic_pointer_cast<InvRefineItemsEvent>(evt);
  if (!refined) return true;
  mAsked = false;
  const auto& reply = *refined->Data();
  if (reply.code != 0) return true;
  crafting::destroyAll(mUIRefineRequires);
  crafting::enable(btnRefine, false);
  if (!reply.GainItems.empty()) {
    uiFinalItemRef->itRef = mDataMgr->newDefaultItem(reply.GainItems[0]->item_code, 0);
    uiFinalItemRef->node().active(true);
    uiFinalItemRef->refresh();
  }
  if (mCfxRefine) mCfxRefine->active(true);
  run(HideCfx());
  mStatus = EnumSk::Init;
  return true;
}

void UIRefine::OnPopupDescClick() { popupDesc->active(true); }

void UIRefine::OnPopupDescCloseClick() { popupDesc->active(false); }

void UIRefine::onStart() {
  pageNavigator = node().nearestAbove<UIBlacksmithshopCreator>()->pageNavigator;
  mDataMgr = ItemDataManager::Instance();
  mBagCells = mDataMgr->getSortUICells(rootUIBagCells.get(), true);
  mNumOfPage = static_cast<int>(mBagCells.size());
  for (const Ref<UICell>& cell : dropUICells) cell->evtOnCellDrop = {this, &UIRefine::OnCellDrop};
  ckRefine->onStateChanged = {this, &UIRefine::OnTabChanged};
  btnRefine->click = {this, &UIRefine::OnRefineClick};
  mCfxRefine = btnRefine->node().parent()->find("LMrefine_glow");
  if (mCfxRefine) {
    mCfxRefine->active(false);
  } else {
    ZVTools::ZVGdb::E("Can not find {LMrefine_glow}");
  }
  uiFinalItemRef->node().active(false);
  crafting::enable(btnRefine, false);
  if (ckRefine->IsChecked()) OnTabChanged(ckRefine.get());
}

void UIRefine::onFrame() {
  if (mStatus == EnumSk::Init || mStatus == EnumSk::RearrangeItems) {
    RearrangeItems();
    mStatus = EnumSk::Loading;
  } else if (mStatus == EnumSk::Loading) {
    LoadItem();
  }
}

void UIRefine::onDisable() {
  if (uiFinalItemRef) uiFinalItemRef->node().active(false);
}

void UIRefine::onDestroy() {
  if (pageNavigator) pageNavigator->onPageChanged = nullptr;
}

const UIRefine::RefineItemConf& UIRefine::ReqCfg() {
  if (!mReqCfg) mReqCfg = Conf::GameplayConfManager::Instance()->GetConfig<RefineItemConf>();
  return *mReqCfg;
}

bool UIRefine::IsItemCanBeRefine(const ItemPtr& item) {
  const auto row = item ? std::dynamic_pointer_cast<Conf::EquipmentConf>(item->ItCf()) : nullptr;
  return row && static_cast<int>(row->quality) == ReqCfg().RefineRequiredQuality &&
         row->level_requirement >= ReqCfg().RefineRequiredLevel &&
         item->level <= ReqCfg().RefineMaxLevel;
}

void UIRefine::OnTabChanged(UICheckboxEx* tab) {
  if (tab->IsChecked()) {
    pageNavigator->onPageChanged = {this, &UIRefine::OnPageChanged};
    mCurPage = 0;
    mStatus = EnumSk::Init;
  } else {
    stopRoutines();
    if (mCfxRefine) mCfxRefine->active(false);
    ClearRefineViews();
  }
}

void UIRefine::OnPageChanged(int page) {
  mCurPage = page;
  mStatus = EnumSk::Init;
}

void UIRefine::RearrangeItems() {
  mLoadedBagRefs.clear();
  for (const auto& item : mDataMgr->getCategories<Inv::Equipment>(Inv::Item::InTheBag)) {
    if (IsItemCanBeRefine(item)) mLoadedBagRefs.push_back(item);
  }
  crafting::destroyAll(mUIEquipments);
  mLoadCount = 0;
  const int pages = static_cast<int>(mLoadedBagRefs.size()) / std::max(mNumOfPage, 1) + 1;
  mCurPage = std::min(mCurPage, pages - 1);
  pageNavigator->initPage(mCurPage, pages);
}

void UIRefine::LoadItem() {
  const int next = mCurPage * mNumOfPage + mLoadCount;
  if (mLoadCount >= mNumOfPage || next >= std::ssize(mLoadedBagRefs)) {
    mStatus = EnumSk::Ready;
    return;
  }
  const Ref<UIItemRef> icon =
      mDataMgr->createUIItemRef(rootUIEquipments.get(), rootUIDrag.get(), mLoadedBagRefs[next]);
  icon->evtOnBagRefClick = {this, &UIRefine::OnEquipmentClick};
  icon->cell = mBagCells[mLoadCount++];
  icon->refresh();
  mUIEquipments.push_back(icon);
  if (IsPlaced(*icon->itRef)) crafting::mark(icon.get(), true);
}

void UIRefine::OnEquipmentClick(UIItemRef* icon) {
  if (IsItemCanBeRefine(icon->itRef) && AddToRefineViews(icon, nullptr) == Refine_Result::Add) {
    return;
  }
  if (auto* const dialog = UIItemDialogBox::sInstance()) dialog->OpenDialogWithItem(icon);
}

void UIRefine::OnCellDrop(UICell* cell, UIItemRef* dragged) {
  if (IsItemCanBeRefine(dragged->itRef)) AddToRefineViews(dragged, cell);
}

UIRefine::Refine_Result UIRefine::AddToRefineViews(UIItemRef* icon, UICell* cell) {
  const auto taken = [this](const Ref<UICell>& one) {
    return std::ranges::any_of(mUIRefineRequires,
                               [&](const auto& placed) { return placed->cell == one; });
  };
  if (IsPlaced(*icon->itRef)) return Refine_Result::Exist;
  if (cell && taken(cell)) return Refine_Result::Occupancy;
  if (!cell) {
    const auto free = std::ranges::find_if_not(dropUICells, taken);
    if (free == dropUICells.end()) return Refine_Result::Full;
    cell = free->get();
  }
  crafting::mark(icon, true);
  const Ref<UIItemRef> placed =
      mDataMgr->createTemporaryUIItemRef(icon->itRef, rootUIRefine.get(), nullptr);
  placed->cell = cell;
  placed->evtOnBagRefClick = {this, &UIRefine::RemoveFromRefineViews};
  placed->refresh();
  mUIRefineRequires.push_back(placed);
  crafting::enable(btnRefine, mUIRefineRequires.size() >= dropUICells.size());
  uiFinalItemRef->node().active(false);
  return Refine_Result::Add;
}

bool UIRefine::IsPlaced(const Inv::Item& item) const {
  return std::ranges::any_of(mUIRefineRequires, [&](const auto& placed) {
    return placed->itRef->item_guid == item.item_guid;
  });
}

void UIRefine::RemoveFromRefineViews(UIItemRef* icon) {
  for (const Ref<UIItemRef>& listed : mUIEquipments) {
    if (listed->itRef == icon->itRef) crafting::mark(listed.get(), false);
  }
  std::erase(mUIRefineRequires, icon);
  icon->node().destroy();
  crafting::enable(btnRefine, false);
}

void UIRefine::ClearRefineViews() {
  for (const Ref<UIItemRef>& listed : mUIEquipments) {
    if (listed && IsPlaced(*listed->itRef)) crafting::mark(listed.get(), false);
  }
  crafting::destroyAll(mUIRefineRequires);
  crafting::enable(btnRefine, false);
}

void UIRefine::OnRefineClick(Node* /*button*/) {
  if (mUIRefineRequires.size() < dropUICells.size()) return;
  if (mUIRefineRequires.empty()) return crafting::tell("ITEM_NoItem");
  if (std::exchange(mAsked, true)) return;
  SnsGameManager::instance()->BindAllSendData();
  std::vector<ItemPtr> items;
  for (const Ref<UIItemRef>& placed : mUIRefineRequires) items.push_back(placed->itRef);
  const auto evt = std::make_shared<InvRefineItemsEvent>();
  evt->SetRefineItems(items);
  evt->SetSnsDlg({this, [this](const auto& reply) { OnSnsReceived(reply); }});
  ZVSnsProxy::Instance()->addToSendQueue(evt);
}

Routine UIRefine::HideCfx() {
  co_await seconds(2);
  if (mCfxRefine) mCfxRefine->active(false);
}

DESCRIBE_ENUM(UIRefine::Refine_Result) { MEMBERS(None, Add, Exist, Occupancy, Full); }

}  // namespace QuvUI
