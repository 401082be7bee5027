// UISkinBagView does this now.
// The bag and the equipment of one hero side by side, with icons that can be dragged between them.
#pragma once

#include "engine/object/Component.h"

class Node;
class UICell;
class UIItemRef;
namespace Inv {
struct Item;
}

namespace QuvUI {

class ZVBagView : public Component {
 public:
  using ItemPtr = std::shared_ptr<Inv::Item>;
  using ItemList = std::vector<ItemPtr>;

  std::vector<Ref<UICell>> bagCells;      // of one page
  std::vector<std::string> typeWhiteLst;  // full class names of the items it takes
  std::vector<Ref<UICell>> equipCells;    // one for each part of the equipment

  void onDestroy() override;
  virtual Ref<UIItemRef> FindPrefab(const ItemPtr& item);  // here none
  virtual Ref<Node> FindItemRoot(const ItemPtr& item);     // here none
  virtual Ref<UIItemRef> NewItemUi(std::vector<Ref<UIItemRef>>& icons, const ItemPtr& item);
  virtual bool ProcessBagEvent(UICell* cell, UIItemRef* dragged);
  virtual bool ProcessEquipEvent(UICell* cell, UIItemRef* dragged);
  virtual bool ProcessSwapItemEvent(UIItemRef* target, UIItemRef* dragged);

  void InitView(const ItemList& items, int heroId);
  void SetHeroId(int heroId);
  void RefreshUis();
  bool IsValidType(const std::string& typeName) const;

 protected:
  int mCurPage = 0;
  ItemList mBagItems;
  std::vector<Ref<UIItemRef>> mUiItems, mUiEquips;
  bool mInited = false;
  int hero_id = 0;

 private:
  void PrepareCells();
  Vec3 CalculateUiPosition(const ItemPtr& item);
  bool IsWorn(const Inv::Item& item) const;  // by the hero shown
  ItemPtr WornOn(const UICell& cell) const;
  void Fill(const std::vector<Ref<UICell>>& cells, std::vector<Ref<UIItemRef>>& icons,
            const std::function<ItemPtr(UICell*)>& itemOf);
  int OffPos() const;
  DESCRIBED(ZVBagView)
};

}  // namespace QuvUI
