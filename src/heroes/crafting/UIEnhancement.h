// The blacksmith's first tab, which raises the level of a piece of equipment, in the bag or worn by
// a hero. It takes a copy of the item and a resource, and it may fail.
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
class UIRotateObject;
class ZVSnsEvent;
struct BagItemData;
struct HeroData;
namespace Inv {
struct Item;
}

class UIEnhancement : public Component {
 public:
  Ref<UICheckboxEx> ckEnhancement;
  Ref<UICheckboxEx> ckBagEquipments, ckArmedEquipments;  // what they show holds the icons
  Ref<Node> rootCells, rootHeroCells;
  Ref<Node> rootDrag;  // holds an icon while it is dragged
  Ref<UIRotateObject> uiHeroRoot;
  Ref<Node> goHint;  // while nothing is selected
  Ref<Node> goEnhancementRoot;
  Ref<UICell> enhanceUICell;
  Ref<UIItemRef> enhanceUIBagRef;
  Ref<UICenterGrid> propetiesGrid;
  std::vector<Ref<UIRequiredRef>> uiRequirements;  // the copy, the resource
  Ref<Label> txtName, txtRate;
  Ref<ClickListener> btnEnhance;
  Ref<Node> pfbHammer;  // marks the selected icon

  static UIEnhancement* sInstance();
  bool snsReceived(const std::shared_ptr<ZVSnsEvent>& evt);

  void onWake() override;
  void onStart() override;
  void onFrame() override;

 private:
  using ItemPtr = std::shared_ptr<Inv::Item>;

  void OnTabChanged(UICheckboxEx* tab);
  void OnSourceChanged(UICheckboxEx* tab);
  void OnPageChanged(int page);
  void Clear();
  void ListBagItems();
  void ListHeroItems();
  void ShowHero(const std::shared_ptr<HeroData>& hero);
  void SetArtifactCells(const HeroData& hero);
  void LoadItem();
  void OnItemClick(UIItemRef* icon);
  void OnCellDrop(UICell* cell, UIItemRef* dragged);
  void OnEnhanceCellDrop(UICell* cell, UIItemRef* dragged);
  void Select(UIItemRef* icon);
  bool InitRequirements();  // false when the item cannot be improved
  void ShowGrowth(const Inv::Item& item);
  void ClearRequirements();
  void RefreshUI();
  void OnEnhanceClick(Node* button);

  Ref<ItemDataManager> mDataMgr;
  std::shared_ptr<BagItemData> mBagItemData;
  std::vector<Ref<UICell>> mCells, mHeroCells;
  std::vector<ItemPtr> mEquipments;
  std::vector<Ref<UIItemRef>> mUIBagRefs;
  int loadedCount = 0;
  int mCurPlace = 0;  // 0 for the bag, 1 for what heroes wear
  int mCurPage = 0;   // or the hero
  UIItemEnums::EnumSk mStatus = UIItemEnums::EnumSk::None;
  Ref<UIItemRef> mSelectedRef;
  Ref<UIPageNavigator> pageNavigator;
  Ref<Node> m3dHero;
  std::vector<Ref<Label>> mTxtProperties;
  ItemPtr mImproved;  // whose answer is awaited
  DESCRIBED(UIEnhancement)
};
