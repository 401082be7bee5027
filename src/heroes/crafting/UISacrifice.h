// Feeds an artifact with others, which gives it experience and levels. The item's dialog opens it.
#pragma once

#include "engine/object/Component.h"
#include "heroes/crafting/ItemPages.h"
#include "heroes/crafting/SacrificeEffects.h"

class ClickListener;
class InvSacrificeItemsEvent;
class Image;
class Label;
class Node;
class UIItemRef;
class UIPageNavigator;
namespace Inv {
struct Item;
}

namespace QuvUI {

// The bar of experience, with what would be added.
struct UISacrifice_UIExpRef {
  Ref<Label> txtExp, txtDesc;
  Ref<Image> preBar, curBar;  // with it, without it

  void SetItem(const std::shared_ptr<Inv::Item>& item) { mTgtItem = item; }
  void Refresh(int addExp) const;

 private:
  std::shared_ptr<Inv::Item> mTgtItem;
  DESCRIBED(UISacrifice_UIExpRef)
};

class UISacrifice : public Component {
 public:
  using UIExpRef = UISacrifice_UIExpRef;
  using ItemPtr = std::shared_ptr<Inv::Item>;

  static constexpr const char* cResName = "SacrificeUIRoot";

  Ref<Node> rootUIBagCells, rootUIBag;
  Ref<ClickListener> btnSacrifice, btnSelectedAll, btnDesc;
  Ref<UIItemRef> uiFinalItemRef;  // the artifact
  Ref<UIPageNavigator> pageNavigator;
  UIExpRef uiExpBar;

  static UISacrifice* sInstance();
  static void Open(const ItemPtr& target);
  static void Close();
  void InitUI();
  void OnCloseClick();

  void onFrame() override;

 private:
  void Prepare();
  std::vector<ItemPtr> Offerings() const;
  void OnEquipmentClick(UIItemRef* icon);
  void OnSelectedAllClick(Node* button);
  void OnDescClick(Node* button);
  void OnSacrificeClick(Node* button);
  void OnSacrificeReceived(InvSacrificeItemsEvent& given);
  void SelectionChanged();
  int GetItemsExp() const;  // of the selected items

  ItemPages mPages;
  std::vector<ItemPtr> mSelItems;  // in the order of selection
  SacrificeEffects mEffects;
  int mSacrificeCurLevel = 0;  // before the reply
  DESCRIBED(UISacrifice)
};

}  // namespace QuvUI
