// A tab of the blacksmith on which the player puts equipment of the bag into cells, by a click or
// by dragging it there. What becomes of it is the tab's business.
#pragma once

#include "engine/object/Component.h"
#include "heroes/crafting/ItemPages.h"

class UICheckboxEx;

class EquipmentTab : public Component {
 public:
  enum class PlaceResult : int {
    None = 0,
    Add = 1,
    Exist = 2,      // the item lies in a cell already
    Occupancy = 3,  // another item lies in that cell
    Full = 4
  };

  Ref<Node> rootUIBagCells, rootUIEquipments;
  Ref<Node> rootUIDrag;                  // holds an icon while it is dragged
  std::vector<Ref<UICell>> dropUICells;  // into which items are put

  void onFrame() override;
  void onDestroy() override;

 protected:
  using ItemPtr = ItemPages::ItemPtr;

  void Start(UICheckboxEx* tab, Node* placedRoot);
  virtual bool Accepts(const ItemPtr& item) = 0;
  virtual void PlacedChanged() = 0;
  virtual void LogUnplaced(PlaceResult why) const = 0;
  virtual void OnLeave() {}  // for another tab
  std::vector<ItemPtr> PlacedItems() const;
  void ClearPlaced();

  ItemPages mPages;
  std::vector<Ref<UIItemRef>> mPlaced;  // in the order they were placed

 private:
  void OnTabChanged(UICheckboxEx* tab);
  void OnEquipmentClick(UIItemRef* icon);
  void OnCellDrop(UICell* cell, UIItemRef* dragged);
  PlaceResult Place(UIItemRef* icon, UICell* cell);  // without a cell the first free one
  void TakeBack(UIItemRef* icon);
  bool IsPlaced(const Inv::Item& item) const;

  Ref<Node> mPlacedRoot;
  Ref<UIPageNavigator> pageNavigator;
  DESCRIBED(EquipmentTab)
};
