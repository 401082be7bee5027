// The blacksmith's tab that turns a set of good equipment into an artifact.
#pragma once

#include "engine/object/Component.h"
#include "heroes/bag/UIItemEnums.h"

class ClickListener;
class ItemDataManager;
class Node;
class Routine;
class UICell;
class UICheckboxEx;
class UIItemRef;
class UIPageNavigator;
class ZVSnsEvent;
namespace Inv {
struct Item;
}

namespace QuvUI {

// Constants of the game: which items are good enough.
struct UIRefine_RefineItemConf {
  int RefineRequiredQuality = 0;
  int RefineRequiredLevel = 0;  // that it asks of a hero, at least
  int RefineMaxLevel = 0;       // of the item, at most
  DESCRIBED(UIRefine_RefineItemConf)
};

class UIRefine : public Component {
 public:
  using RefineItemConf = UIRefine_RefineItemConf;
  enum class Refine_Result : int {
    None = 0,
    Add = 1,
    Exist = 2,      // the item lies in a cell already
    Occupancy = 3,  // another item lies in that cell
    Full = 4
  };

  Ref<Node> rootUIBagCells, rootUIEquipments;
  Ref<Node> rootUIDrag;                  // holds an icon while it is dragged
  std::vector<Ref<UICell>> dropUICells;  // all must be filled
  Ref<Node> rootUIRefine;
  Ref<ClickListener> btnRefine;
  Ref<UICheckboxEx> ckRefine;
  Ref<UIItemRef> uiFinalItemRef;
  Ref<Node> popupDesc;

  bool OnSnsReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void OnPopupDescClick();
  void OnPopupDescCloseClick();

  void onStart() override;
  void onFrame() override;
  void onDisable() override;
  void onDestroy() override;

 private:
  using ItemPtr = std::shared_ptr<Inv::Item>;

  const RefineItemConf& ReqCfg();
  bool IsItemCanBeRefine(const ItemPtr& item);
  void OnTabChanged(UICheckboxEx* tab);
  void OnPageChanged(int page);
  void RearrangeItems();
  void LoadItem();
  void OnEquipmentClick(UIItemRef* icon);
  void OnCellDrop(UICell* cell, UIItemRef* dragged);
  Refine_Result AddToRefineViews(UIItemRef* icon, UICell* cell);  // without a cell the first free
  bool IsPlaced(const Inv::Item& item) const;
  void RemoveFromRefineViews(UIItemRef* icon);
  void ClearRefineViews();
  void OnRefineClick(Node* button);
  Routine HideCfx();

  Ref<ItemDataManager> mDataMgr;
  std::vector<Ref<UICell>> mBagCells;
  int mNumOfPage = 0;  // items on a page
  std::vector<ItemPtr> mLoadedBagRefs;
  std::vector<Ref<UIItemRef>> mUIEquipments;      // of the page
  std::vector<Ref<UIItemRef>> mUIRefineRequires;  // in the order they were placed
  UIItemEnums::EnumSk mStatus = UIItemEnums::EnumSk::None;
  Ref<UIPageNavigator> pageNavigator;
  int mCurPage = 0, mLoadCount = 0;
  Ref<Node> mCfxRefine;
  std::shared_ptr<RefineItemConf> mReqCfg;
  bool mAsked = false;  // the server has not answered yet
  DESCRIBED(UIRefine)
};

}  // namespace QuvUI
