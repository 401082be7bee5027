// The blacksmith's tab that makes an item from its plan.
#pragma once

#include "engine/object/Component.h"
#include "heroes/bag/UIItemEnums.h"

class ClickListener;
class ItemDataManager;
class Label;
class Node;
class UICell;
class UICenterGrid;
class UICheckboxEx;
class UIItemRef;
class UIPageNavigator;
class UIRequiredRef;
class ZVSnsEvent;
namespace Inv {
struct Item;
}

class UIIntegrate : public Component {
 public:
  // The values are the indices of plansTabs, which GoTab uses directly, so the order of both must
  // match.
  enum class TabSk : int { Plans = 0, Bags = 1 };
  // What doIntegrateUI did with an icon. Anything but Integrate makes confirmPlan open the item's
  // details.
  enum class IT_Result : int {
    None = 0,
    Exist = 1,  // it was selected already
    Integrate = 2,
    Unavailable = 3  // it is no plan
  };

  Ref<UICheckboxEx> ckIntegrate;
  Ref<Node> rootCells, rootPlans, rootBags;
  Ref<Node> rootDrag;         // holds an icon while it is dragged
  Ref<Node> rootIntegrageUI;  // the product and what it takes
  Ref<Node> goHint;           // while no plan is selected
  Ref<UICenterGrid> propetiesGrid;
  std::vector<Ref<UICheckboxEx>> plansTabs;  // by TabSk
  Ref<ClickListener> btnIntegrage;
  Ref<UICell> integrateUICell;
  // Shows the product as a default item made for display, which is not in the bag.
  Ref<UIItemRef> integrateUICf;
  Ref<Label> txtIntegrateName;
  // Filled from the front, items before resources; cells left over stay cleared.
  std::vector<Ref<UIRequiredRef>> uiRequirements;

  static UIIntegrate* sInstance();
  bool snsReceived(const std::shared_ptr<ZVSnsEvent>& evt);

  void onWake() override;
  void onStart() override;
  void onFrame() override;
  void onDestroy() override;

 private:
  using ItemPtr = std::shared_ptr<Inv::Item>;

  void OnPanelTabChanged(UICheckboxEx* tab);
  void OnPlansTabChanged(UICheckboxEx* tab);
  void OnPageChanged(int page);
  void GoTab(TabSk tab);
  void Rearrange();
  void LoadItem();
  void ClearIcons();
  void onPlansClick(UIItemRef* icon);
  void confirmPlan(UIItemRef* icon);
  void OnPlanDrop(UICell* cell, UIItemRef* dragged);
  IT_Result doIntegrateUI(UIItemRef* icon);
  void initRequiredList();
  void ClearRequirements();
  void refreshUI();
  void initUpgrateProperties();
  void onIntegrateClick(Node* button);

  Ref<ItemDataManager> mDataMgr;
  std::vector<Ref<UICell>> mCells;
  // The number of cells in mCells, and so of icons on a page.
  int mNumInPage = 0;
  // The whole list of the current tab over all its pages: plans, or in the Bags tab everything
  // else.
  std::vector<ItemPtr> mPlans;
  std::vector<Ref<UIItemRef>> mUIPlans;  // of the page
  // None until the tab is first opened, then Init, Loading and Ready; a change of tab or page
  // returns it to Init.
  UIItemEnums::EnumSk mStatus = UIItemEnums::EnumSk::None;
  // Null or the icon of a plan; reset whenever the page is rebuilt.
  Ref<UIItemRef> mSelectedBagRef;
  Ref<UIPageNavigator> pageNavigator;
  // mLoadedCount is also the index of the next cell to fill.
  int mCurPage = 0, mLoadedCount = 0;
  TabSk mCurTab = TabSk::Plans;
  std::vector<Ref<Label>> mTxtProperties;
  DESCRIBED(UIIntegrate)
};
