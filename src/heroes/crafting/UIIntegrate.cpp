/*
 * Runs the tab as a small state machine that onFrame advances. Choosing a tab or a page only sets
 * mStatus to Init; the next frame rebuilds the list, and later frames add one icon each until the
 * page is full. A plan clicked or dropped goes through doIntegrateUI, which fills the requirement
 * cells and shows the product. The button sends the plan's guid, and the reply in snsReceived
 * updates the bag and switches to the Bags tab, where the new item comes first.
 */
#include "heroes/crafting/UIIntegrate.h"

#include "api/items/InvEnhanceItemEvent.h"
#include "config/items/CompoundsConf.h"
#include "config/items/EquipmentConf.h"
#include "core/logs/ZVGdb.h"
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
#include "heroes/data/RequiredConfig.h"
#include "inventory/items/Consumable.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "ui/controls/UICheckboxEx.h"
#include "ui/grids/UICell.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/grids/UIPageNavigator.h"

using Conf::LangMappingKeys;
using EnumSk = UIItemEnums::EnumSk;

// Gives null when the item's config row is not a plan; doIntegrateUI relies on this to tell plans
// from other items.
static std::shared_ptr<Conf::CompoundsConf> planOf(const Inv::Item& item) {
  return std::dynamic_pointer_cast<Conf::CompoundsConf>(item.ItCf());
}

DESCRIBE(UIIntegrate, Component) {
  PARTS(ckIntegrate, rootCells, rootPlans, rootBags, rootDrag, rootIntegrageUI, goHint,
        propetiesGrid, plansTabs, btnIntegrage, integrateUICell, integrateUICf, txtIntegrateName,
        uiRequirements);
}

UIIntegrate* UIIntegrate::sInstance() { return live<UIIntegrate>->get(); }

// Takes the reply to onIntegrateClick; an event of another type is ignored. The bag is brought up
// to date before GoTab, since the list is rebuilt from it on the next frame.
bool UIIntegrate::snsReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto made = std::dynamic_pointer_cast<InvCompoundItemEvent>(evt);
  if (!made) return true;
  const auto& reply = *made->Data();
  mDataMgr->RemovedUsedItems(reply.UsedItems);
  for (const auto& item : reply.CompoundItem) {
    if (!item) continue;  // no table has its code
    mDataMgr->setRecvItem(item);
    // The mark goes on the item that the manager holds under this guid, because Rearrange looks
    // for it among the manager's items to put it first.
    if (const auto held = mDataMgr->getItemByGuid(item->item_guid)) held->IsIntegrate(true);
  }
  player().ChangeResByServerData(reply.svRes);
  GoTab(TabSk::Bags);
  return true;
}

void UIIntegrate::onWake() { *live<UIIntegrate> = this; }

void UIIntegrate::onStart() {
  // The navigator belongs to the blacksmith's window above this node, not to this tab, so its
  // handler is set in OnPanelTabChanged and dropped in onDestroy.
  pageNavigator = Ref(node().nearestAbove<UIBlacksmithshopCreator>())->pageNavigator;
  mDataMgr = ItemDataManager::Instance();
  mCells = mDataMgr->getSortUICells(rootCells.get(), true);
  mNumInPage = static_cast<int>(mCells.size());
  mTxtProperties = crafting::hiddenLabels(propetiesGrid->node());
  for (const Ref<UICell>& cell : mCells) {
    cell->IsLocked(false);
    // A drop on a cell of the list is only logged; integrateUICell below is the one that selects a
    // plan.
    cell->evtOnCellDrop = {this, [](UICell* target, UIItemRef* dragged) {
                             const auto row = dragged->itRef->ItCf();
                             ZVTools::ZVGdb::L("Drop==>" + target->node().name + ", bagRef==>" +
                                               (row ? row->name : ""));
                           }};
  }
  for (const Ref<UICheckboxEx>& tab : plansTabs) {
    tab->onStateChanged = {this, &UIIntegrate::OnPlansTabChanged};
  }
  integrateUICell->evtOnCellDrop = {this, &UIIntegrate::OnPlanDrop};
  btnIntegrage->click = {this, &UIIntegrate::onIntegrateClick};
  ckIntegrate->onStateChanged = {this, &UIIntegrate::OnPanelTabChanged};
  refreshUI();
  // The tab may have been checked before its handler was attached above, so it is opened by hand
  // here.
  if (ckIntegrate->IsChecked()) OnPanelTabChanged(ckIntegrate.get());
}

void UIIntegrate::onFrame() {
  if (mStatus == EnumSk::Init) {
    // The icons go first, then the selection that may point to one of them, and only then
    // refreshUI, which would otherwise read the plan of a destroyed icon.
    ClearIcons();
    Rearrange();
    mSelectedBagRef = nullptr;
    refreshUI();
    mStatus = EnumSk::Loading;
  } else if (mStatus == EnumSk::Loading) {
    LoadItem();
  }
}

void UIIntegrate::onDestroy() {
  // The handler holds this tab, so it must not stay in a navigator that can outlive it. The
  // pointer is null if onStart never ran.
  if (pageNavigator) pageNavigator->onPageChanged = nullptr;
}

void UIIntegrate::OnPanelTabChanged(UICheckboxEx* tab) {
  if (!tab->IsChecked()) return ClearRequirements();
  // Set at each opening, since the navigator has one handler and it has to lead to the tab in
  // front.
  pageNavigator->onPageChanged = {this, &UIIntegrate::OnPageChanged};
  GoTab(TabSk::Plans);
}

void UIIntegrate::OnPlansTabChanged(UICheckboxEx* tab) {
  if (!tab->IsChecked()) return ClearRequirements();
  const TabSk chosen = tab == plansTabs[0].get() ? TabSk::Plans : TabSk::Bags;
  if (chosen == mCurTab) return;
  if (chosen == TabSk::Plans) {
    // On the way back to the plans, mPlans still holds the items of the Bags tab. Their marks are
    // cleared now, before the rebuild replaces the list, so an item comes first only until the
    // player leaves that tab.
    for (const ItemPtr& item : mPlans) item->IsIntegrate(false);
  }
  mCurTab = chosen;
  mCurPage = 0;
  mStatus = EnumSk::Init;
}

void UIIntegrate::OnPageChanged(int page) {
  mCurPage = page;
  mStatus = EnumSk::Init;
}

// Unlike OnPlansTabChanged, this rebuilds the list even when the tab is already current, which is
// needed after the bag has changed.
void UIIntegrate::GoTab(TabSk tab) {
  mCurPage = 0;
  // Checked before mCurTab is set: should this call OnPlansTabChanged, the handler still sees the
  // old tab and can clear the marks.
  plansTabs[static_cast<std::size_t>(tab)]->IsChecked(true);
  mCurTab = tab;
  mStatus = EnumSk::Init;
}

void UIIntegrate::Rearrange() {
  mPlans.clear();
  if (mCurTab == TabSk::Plans) {
    for (const auto& plan : mDataMgr->getCategories<Inv::Compound>(Inv::Item::InTheBag)) {
      mPlans.push_back(plan);
    }
  } else {
    mPlans = mDataMgr->getExclusionCategories<Inv::Compound>(Inv::Item::InTheBag);
  }
  const auto fresh =
      std::ranges::find_if(mPlans, [](const ItemPtr& item) { return item->IsIntegrate(); });
  // Moves the first marked item to the front and keeps the order of the rest: A, B, C, D with C
  // marked becomes C, A, B, D.
  if (fresh != mPlans.end()) std::rotate(mPlans.begin(), fresh, fresh + 1);
  // With 24 cells, 30 items give 30 / 24 + 1 = 2 pages, and an empty list still gives one. The max
  // avoids a division by zero when there are no cells.
  const int pages = static_cast<int>(mPlans.size()) / std::max(mNumInPage, 1) + 1;
  // The list may have shrunk since the page was chosen: page 5 of 2 becomes page 1, the last one
  // counted from 0.
  mCurPage = std::min(mCurPage, pages - 1);
  pageNavigator->initPage(mCurPage, pages);
  mLoadedCount = 0;
}

void UIIntegrate::LoadItem() {
  // With 24 cells, page 1 and 3 icons loaded, the next item is 1 * 24 + 3 = 27. Loading ends when
  // the page is full or the list runs out.
  const int next = mCurPage * mNumInPage + mLoadedCount;
  if (mLoadedCount >= mNumInPage || next >= std::ssize(mPlans)) {
    mStatus = EnumSk::Ready;
    return;
  }
  const Ref<Node>& root = mCurTab == TabSk::Plans ? rootPlans : rootBags;
  const Ref<UIItemRef> icon = mDataMgr->createUIItemRef(root.get(), rootDrag.get(), mPlans[next]);
  icon->evtOnBagRefClick = {this, &UIIntegrate::onPlansClick};
  icon->cell = mCells[mLoadedCount++];
  icon->refresh();
  mUIPlans.push_back(icon);
}

void UIIntegrate::ClearIcons() { crafting::destroyAll(mUIPlans); }

// A plan is first offered in the item's dialog, which calls confirmPlan when accepted. Other
// items, or a plan when there is no dialog, go to confirmPlan at once.
void UIIntegrate::onPlansClick(UIItemRef* icon) {
  if (mSelectedBagRef == icon) return;
  auto* const dialog = UIItemDialogBox::sInstance();
  if (!dialog || !dynamic_cast<Inv::Compound*>(icon->itRef.get())) return confirmPlan(icon);
  dialog->openDialogSmithyOperation(icon, {this, &UIIntegrate::confirmPlan},
                                    LangMappingKeys::ITEM_Compound());
}

void UIIntegrate::confirmPlan(UIItemRef* icon) {
  auto* const dialog = UIItemDialogBox::sInstance();
  // An icon that did not become the selection, such as an ordinary item of the Bags tab, has its
  // details opened instead.
  if (doIntegrateUI(icon) != IT_Result::Integrate && dialog) dialog->OpenDialogWithItem(icon);
}

void UIIntegrate::OnPlanDrop(UICell* /*cell*/, UIItemRef* dragged) { doIntegrateUI(dragged); }

UIIntegrate::IT_Result UIIntegrate::doIntegrateUI(UIItemRef* icon) {
  if (mSelectedBagRef == icon) return IT_Result::Exist;
  crafting::mark(mSelectedBagRef.get(), false);
  const bool isPlan = planOf(*icon->itRef) != nullptr;
  // An item that is no plan also clears the earlier selection, so mSelectedBagRef is either null
  // or a plan. refreshUI and initRequiredList depend on that and don't check planOf for null.
  mSelectedBagRef = isPlan ? icon : nullptr;
  if (isPlan) {
    initRequiredList();
    crafting::mark(icon, true);
  }
  refreshUI();
  return isPlan ? IT_Result::Integrate : IT_Result::Unavailable;
}

void UIIntegrate::initRequiredList() {
  ClearRequirements();
  const Inv::Item& item = *mSelectedBagRef->itRef;
  const auto plan = planOf(item);
  std::size_t next = 0;
  bool enough = true;
  // Fills the next free cell. Once the cells run out, a requirement is neither shown nor counted
  // in enough, so uiRequirements needs a cell for each one a plan can have.
  const auto show = [&](const auto&... requirement) {
    if (next == uiRequirements.size()) return;
    UIRequiredRef& cell = *uiRequirements[next++];
    cell.setRequiredConfig(item.item_guid, requirement...);
    cell.refreshUI();
    enough = enough && cell.HasEnough();
  };
  for (const auto& required : plan->Require_items()) {
    // The code "-1" stands for an empty entry and uses up no cell: items A and "-1" with one
    // resource fill cells 0 and 1.
    if (required->item_code != "-1") show(required, true);
  }
  for (const ResConfig& required : plan->Require_rescoure()) show(required);
  // One cell that lacks something is enough to disable the button.
  crafting::enable(btnIntegrage, enough);
  txtIntegrateName->text(QELUtility::GetItemName(plan->target_item_code));
}

void UIIntegrate::ClearRequirements() {
  for (const Ref<UIRequiredRef>& cell : uiRequirements) {
    cell->destroyResouceRef();
    cell->removeRequiredConfig();
  }
}

void UIIntegrate::refreshUI() {
  const bool selected = mSelectedBagRef != nullptr;
  goHint->active(!selected);
  rootIntegrageUI->active(selected);
  if (!selected) {
    // With a plan selected the button is left alone here, because initRequiredList has already set
    // it by what the player owns.
    crafting::enable(btnIntegrage, false);
    return ClearRequirements();
  }
  // The product does not exist yet, so a default item is made from the plan's target code just to
  // be displayed.
  integrateUICf->itRef =
      mDataMgr->newDefaultItem(planOf(*mSelectedBagRef->itRef)->target_item_code, 0);
  integrateUICf->refresh();
  initUpgrateProperties();
}

void UIIntegrate::initUpgrateProperties() {
  const auto row =
      integrateUICf->itRef
          ? std::dynamic_pointer_cast<Conf::EquipmentConf>(integrateUICf->itRef->ItCf())
          : nullptr;
  // A product that is missing or is no equipment has no properties and passes this empty list.
  static const std::vector<BenefitConfig> none;
  crafting::showProperties(mTxtProperties, row ? row->Enhance_cfgs() : none, 0, false);
  propetiesGrid->Reposition();
}

void UIIntegrate::onIntegrateClick(Node* /*button*/) {
  if (!mSelectedBagRef) return refreshUI();
  const auto isAbove = [](const Ref<UIRequiredRef>& cell) {
    return cell->IsValid() && cell->UsedMoreLevel() >= 1;
  };
  if (std::ranges::any_of(uiRequirements, isAbove)) {
    // Using equipment of a higher level than asked is only logged; the request still goes out.
    ZVTools::ZVGdb::E("You used more level equipment!");
  }
  const auto evt = std::make_shared<InvCompoundItemEvent>();
  evt->setEnhanceGuid(mSelectedBagRef->itRef->item_guid);
  askBackend(this, evt, [this](const auto& answered) { snsReceived(answered); });
}

DESCRIBE_ENUM(UIIntegrate::TabSk) { MEMBERS(Plans, Bags); }

DESCRIBE_ENUM(UIIntegrate::IT_Result) { MEMBERS(None, Exist, Integrate, Unavailable); }
