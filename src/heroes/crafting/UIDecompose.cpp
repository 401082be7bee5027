#include "heroes/crafting/UIDecompose.h"

#include "api/InvEnhanceItemEvent.h"
#include "config/items/EquipmentConf.h"
#include "core/QELUtility.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "game/PlayerData.h"
#include "game/PlayerManager.h"
#include "heroes/bag/UIItemDialogBox.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/crafting/Crafting.h"
#include "heroes/crafting/UIBlacksmithshopCreator.h"
#include "heroes/crafting/UIBrokenRef.h"
#include "heroes/data/RequiredConfig.h"
#include "inventory/BagItemData.h"
#include "inventory/Equipment.h"
#include "inventory/ItemAssets.h"
#include "inventory/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/SnsGameManager.h"
#include "net/SnsGlobal.h"
#include "net/ZVSnsProxy.h"
#include "ui/DialogUI.h"
#include "ui/UICell.h"
#include "ui/UICheckboxEx.h"
#include "ui/UIPageNavigator.h"

using Conf::LangMappingKeys;
using EnumSk = UIItemEnums::EnumSk;

DESCRIBE(UIDecompose, Component) {
  PARTS(rootUIBagCells, rootUIEquipments, rootUIDrag, rootUIDecompositions, dropUICells,
        uiBrokendowns, btnDecomposed, btnClearCD, txtCD, ckDecomposition);
}

bool UIDecompose::snsReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  mAsked = false;
  if (const auto broken = std::dynamic_pointer_cast<InvDecomposedItemsEvent>(evt)) {
    const auto& reply = *broken->Data();
    if (reply.code != 0) {
      SnsGlobal::instance()->PopupUnkowError(reply.code);
      return true;
    }
    mDataMgr->SelfData()->next_decompose_ts =
        SnsGlobal::instance()->GetIntServerTime() +
        ItemAssets::Instance()->unitCountDown * static_cast<int>(reply.UsedItems.size());
    mDataMgr->RemovedUsedItems(reply.UsedItems);
    mDataMgr->AddGainItems(reply.GainItems);
    PlayerManager::instance()->Player->ChangeResByServerData(reply.svRes);
    ClearDecompositions();
    HideYields();
    mStatus = EnumSk::RearrangeItems;
  } else if (const auto cleared = std::dynamic_pointer_cast<InvClearDecomposedCDEvent>(evt)) {
    if (cleared->CodeErr() != 0) {
      SnsGlobal::instance()->PopupUnkowError(cleared->CodeErr());
      return true;
    }
    if (cleared->Data() && cleared->Data()->contains("gem")) cleared->reinitGem();
    mDataMgr->SelfData()->next_decompose_ts = SnsGlobal::instance()->GetIntServerTime();
  }
  return true;
}

void UIDecompose::onStart() {
  pageNavigator = node().nearestAbove<UIBlacksmithshopCreator>()->pageNavigator;
  mDataMgr = ItemDataManager::Instance();
  mBagCells = mDataMgr->getSortUICells(rootUIBagCells.get(), true);
  mNumOfPage = static_cast<int>(mBagCells.size());
  for (const Ref<UICell>& cell : dropUICells)
    cell->evtOnCellDrop = {this, &UIDecompose::OnCellDrop};
  ckDecomposition->onStateChanged = {this, &UIDecompose::OnTabChanged};
  btnDecomposed->click = {this, &UIDecompose::OnDecomposeClick};
  btnClearCD->click = {this, &UIDecompose::OnClearCDClick};
  HideYields();
  if (ckDecomposition->IsChecked()) OnTabChanged(ckDecomposition.get());
}

void UIDecompose::onFrame() {
  if (mStatus == EnumSk::Init || mStatus == EnumSk::RearrangeItems) {
    if (mStatus == EnumSk::Init) HideYields();
    RearrangeItems();
    if (!mUIDecompositions.empty()) PredictYields();
    mStatus = EnumSk::Loading;
  } else if (mStatus == EnumSk::Loading) {
    LoadItem();
  }
  RefreshCountDown();
}

void UIDecompose::onDestroy() {
  if (pageNavigator) pageNavigator->onPageChanged = nullptr;
}

void UIDecompose::OnTabChanged(UICheckboxEx* tab) {
  if (tab->IsChecked()) {
    pageNavigator->onPageChanged = {this, &UIDecompose::OnPageChanged};
    mCurPage = 0;
    mStatus = EnumSk::Init;
  } else {
    ClearDecompositions();
    HideYields();
  }
}

void UIDecompose::OnPageChanged(int page) {
  mCurPage = page;
  mStatus = EnumSk::Init;
}

void UIDecompose::RearrangeItems() {
  mLoadedBagRefs.clear();
  for (const auto& item : mDataMgr->getCategories<Inv::Equipment>(Inv::Item::InTheBag)) {
    const auto row = std::dynamic_pointer_cast<Conf::EquipmentConf>(item->ItCf());
    if (row && item->CanDecomposed() && row->sacrifice < 1) mLoadedBagRefs.push_back(item);
  }
  crafting::destroyAll(mUIEquipmentsAndDecompositions);
  mLoadCount = 0;
  const int pages = static_cast<int>(mLoadedBagRefs.size()) / std::max(mNumOfPage, 1) + 1;
  mCurPage = std::min(mCurPage, pages - 1);
  pageNavigator->initPage(mCurPage, pages);
}

void UIDecompose::LoadItem() {
  const int next = mCurPage * mNumOfPage + mLoadCount;
  if (mLoadCount >= mNumOfPage || next >= std::ssize(mLoadedBagRefs)) {
    mStatus = EnumSk::Ready;
    return;
  }
  const Ref<UIItemRef> icon =
      mDataMgr->createUIItemRef(rootUIEquipments.get(), rootUIDrag.get(), mLoadedBagRefs[next]);
  icon->evtOnBagRefClick = {this, &UIDecompose::OnEquipmentClick};
  icon->cell = mBagCells[mLoadCount++];
  icon->refresh();
  mUIEquipmentsAndDecompositions.push_back(icon);
  if (IsPlaced(*icon->itRef)) crafting::mark(icon.get(), true);
}

void UIDecompose::RefreshCountDown() {
  const int left = mDataMgr->CountDown();
  if (btnClearCD->node().active() != (left >= 1)) {
    btnClearCD->node().active(left >= 1);
    txtCD->node().parent()->active(left >= 1);
  }
  const auto now = static_cast<float>(Clock::realNow());
  if (left < 1 || now - lastRealTime < 1) return;
  lastRealTime = now;
  txtCD->text(QELUtility::ConvertToString(left));
}

void UIDecompose::OnEquipmentClick(UIItemRef* icon) {
  const bool isEquipment = dynamic_cast<Conf::EquipmentConf*>(icon->itRef->ItCf().get()) != nullptr;
  if (isEquipment && AddToDecompositions(icon, nullptr) == DP_Result::Add) return;
  if (auto* const dialog = UIItemDialogBox::sInstance()) dialog->OpenDialogWithItem(icon);
}

void UIDecompose::OnCellDrop(UICell* cell, UIItemRef* dragged) {
  if (dynamic_cast<Conf::EquipmentConf*>(dragged->itRef->ItCf().get())) {
    AddToDecompositions(dragged, cell);
  }
}

UIDecompose::DP_Result UIDecompose::AddToDecompositions(UIItemRef* icon, UICell* cell) {
  const auto taken = [this](const Ref<UICell>& one) {
    return std::ranges::any_of(mUIDecompositions,
                               [&](const auto& icon) { return icon->cell == one; });
  };
  if (IsPlaced(*icon->itRef)) return DP_Result::Exist;
  if (cell && taken(cell)) return DP_Result::Occupancy;
  if (!cell) {
    const auto free = std::ranges::find_if_not(dropUICells, taken);
    if (free == dropUICells.end()) return DP_Result::Full;
    cell = free->get();
  }
  crafting::mark(icon, true);
  const Ref<UIItemRef> placed =
      mDataMgr->createTemporaryUIItemRef(icon->itRef, rootUIDecompositions.get(), nullptr);
  placed->cell = cell;
  placed->evtOnBagRefClick = {this, &UIDecompose::RemoveFromDecompositions};
  placed->refresh();
  mUIDecompositions.push_back(placed);
  PredictYields();
  return DP_Result::Add;
}

bool UIDecompose::IsPlaced(const Inv::Item& item) const {
  return std::ranges::any_of(mUIDecompositions, [&](const auto& icon) {
    return icon->itRef->item_guid == item.item_guid;
  });
}

void UIDecompose::RemoveFromDecompositions(UIItemRef* icon) {
  for (const Ref<UIItemRef>& listed : mUIEquipmentsAndDecompositions) {
    if (listed->itRef == icon->itRef) crafting::mark(listed.get(), false);
  }
  std::erase(mUIDecompositions, icon);
  icon->node().destroy();
  PredictYields();
}

void UIDecompose::ClearDecompositions() {
  for (const Ref<UIItemRef>& listed : mUIEquipmentsAndDecompositions) {
    if (listed && IsPlaced(*listed->itRef)) crafting::mark(listed.get(), false);
  }
  crafting::destroyAll(mUIDecompositions);
}

void UIDecompose::PredictYields() {
  HideYields();
  std::vector<std::pair<std::string, int>> items;
  std::vector<std::pair<Resource, int>> resources;
  const auto add = [](auto& list, const auto& kind, int number) {
    auto entry = std::ranges::find(list, kind, [](const auto& one) { return one.first; });
    if (entry == list.end()) entry = list.insert(list.end(), {kind, 0});
    entry->second += number;
  };
  for (const Ref<UIItemRef>& icon : mUIDecompositions) {
    const auto row = std::dynamic_pointer_cast<Conf::EquipmentConf>(icon->itRef->ItCf());
    if (!row || !icon->itRef->CanDecomposed()) continue;
    const int times = icon->itRef->level + 1;
    for (const auto& part : row->Item_decompositions()) {
      add(items, part.item_code, part.number * times);
    }
    for (const auto& part : row->Resouce_decompositions()) {
      add(resources, part.resouce_type, part.number * times);
    }
  }
  addIronNumber = 0;
  std::size_t next = 0;
  for (const auto& [code, number] : items) {
    if (next == uiBrokendowns.size()) break;
    UIBrokenRef& yield = *uiBrokendowns[next++];
    yield.setVisible(true);
    yield.uiRef->itRef = mDataMgr->newDefaultItem(code, 0);
    yield.uiRef->node().active(true);
    yield.setNumber(number);
    yield.refresh();
  }
  for (const auto& [resource, number] : resources) {
    if (resource == RESOURCE_Iron) addIronNumber = number;
    if (next == uiBrokendowns.size()) continue;
    Resouce_BreakdownConfig yield;
    yield.resouce_type = resource;
    yield.number = number;
    uiBrokendowns[next++]->SetResConf(&yield);
  }
}

void UIDecompose::HideYields() {
  for (const Ref<UIBrokenRef>& yield : uiBrokendowns) {
    yield->destroyResouceRef();
    yield->setVisible(false);
  }
}

void UIDecompose::OnDecomposeClick(Node* /*button*/) {
  const PlayerData& player = *PlayerManager::instance()->Player;
  if (mUIDecompositions.empty()) return crafting::tell("ITEM_NoItem");
  if (mDataMgr->CountDown() >= 1) return crafting::tell("ITEM_Countdown");
  if (player.GetIron() + addIronNumber > player.GetIronMax()) {
    return crafting::tell("SCM_BUILDMOREIRON");
  }
  if (std::exchange(mAsked, true)) return;
  std::vector<ItemPtr> items;
  for (const Ref<UIItemRef>& icon : mUIDecompositions) items.push_back(icon->itRef);
  SnsGameManager::instance()->BindAllSendData();
  const auto evt = std::make_shared<InvDecomposedItemsEvent>();
  evt->setDecomposedItems(items);
  evt->SetSnsDlg({this, [this](const auto& reply) { snsReceived(reply); }});
  ZVSnsProxy::Instance()->addToSendQueue(evt);
}

void UIDecompose::OnClearCDClick(Node* /*button*/) {
  const int left = mDataMgr->CountDown();
  if (left < 1) return;
  mCostGem = QELUtility::ConvertTimeToGem(left);
  SnsGlobal::instance()->dialogUI->InitComplex(
      {this, &UIDecompose::OnConfirmClearCD},
      text::format(LangMappingKeys::GetString("ITEM_WarningClearCD"), {mCostGem}));
}

void UIDecompose::OnConfirmClearCD(bool ok) {
  if (!ok) return;
  const auto evt = std::make_shared<InvClearDecomposedCDEvent>();
  evt->setUseGem(mCostGem);
  evt->SetSnsDlg({this, [this](const auto& reply) { snsReceived(reply); }});
  ZVSnsProxy::Instance()->addToSendQueue(evt);
}

DESCRIBE_ENUM(UIDecompose::DP_Result) { MEMBERS(None, Add, Exist, Occupancy, Full); }
