// The blacksmith's tab that breaks equipment down into other items and resources. Each item takes
// time, which gems make up for.
#pragma once

#include "engine/object/Component.h"
#include "heroes/bag/UIItemEnums.h"

class ClickListener;
class ItemDataManager;
class Label;
class Node;
class UIBrokenRef;
class UICell;
class UICheckboxEx;
class UIItemRef;
class UIPageNavigator;
class ZVSnsEvent;
namespace Inv {
struct Item;
}

class UIDecompose : public Component {
 public:
  enum class DP_Result : int {
    None = 0,
    Add = 1,
    Exist = 2,      // the item lies in a cell already
    Occupancy = 3,  // another item lies in that cell
    Full = 4
  };

  Ref<Node> rootUIBagCells, rootUIEquipments;
  Ref<Node> rootUIDrag;  // holds an icon while it is dragged
  Ref<Node> rootUIDecompositions;
  std::vector<Ref<UICell>> dropUICells;  // for the items to break down
  std::vector<Ref<UIBrokenRef>> uiBrokendowns;
  Ref<ClickListener> btnDecomposed, btnClearCD;
  Ref<Label> txtCD;  // hidden with its parent
  Ref<UICheckboxEx> ckDecomposition;

  bool snsReceived(const std::shared_ptr<ZVSnsEvent>& evt);

  void onStart() override;
  void onFrame() override;
  void onDestroy() override;

 private:
  using ItemPtr = std::shared_ptr<Inv::Item>;

  void OnTabChanged(UICheckboxEx* tab);
  void OnPageChanged(int page);
  void RearrangeItems();
  void LoadItem();
  void RefreshCountDown();
  void OnEquipmentClick(UIItemRef* icon);
  void OnCellDrop(UICell* cell, UIItemRef* dragged);
  DP_Result AddToDecompositions(UIItemRef* icon, UICell* cell);  // without a cell the first free
  bool IsPlaced(const Inv::Item& item) const;
  void RemoveFromDecompositions(UIItemRef* icon);
  void ClearDecompositions();
  void PredictYields();
  void HideYields();
  void OnDecomposeClick(Node* button);
  void OnClearCDClick(Node* button);
  void OnConfirmClearCD(bool ok);

  Ref<ItemDataManager> mDataMgr;
  std::vector<Ref<UICell>> mBagCells;
  int mNumOfPage = 0;  // items on a page
  std::vector<ItemPtr> mLoadedBagRefs;
  std::vector<Ref<UIItemRef>> mUIEquipmentsAndDecompositions;  // of the page
  std::vector<Ref<UIItemRef>> mUIDecompositions;               // in the order they were placed
  UIItemEnums::EnumSk mStatus = UIItemEnums::EnumSk::None;
  Ref<UIPageNavigator> pageNavigator;
  int mCurPage = 0, mLoadCount = 0;
  float lastRealTime = 0;  // of the last look at the clock
  int addIronNumber = 0;   // what the items will yield
  int mCostGem = 0;
  bool mAsked = false;  // the server has not answered yet
  DESCRIBED(UIDecompose)
};
