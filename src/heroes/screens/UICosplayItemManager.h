// The panel for one skin: feeding it with others, and the player's skins. The item's dialog opens
// it.
#pragma once

#include "engine/object/Component.h"

class Routine;
class UICheckboxEx;
namespace Inv {
struct Item;
}
namespace QuvUI {
class UICosplayView;
class UISkinSacrificeView;
}  // namespace QuvUI

namespace QuvUI {

class UICosplayItemManager : public Component {
 public:
  using ItemPtr = std::shared_ptr<Inv::Item>;

  Ref<UICheckboxEx> tabEnhance, tabCosplay;
  Ref<UISkinSacrificeView> uiEnhance;
  Ref<UICosplayView> uiCosplay;

  static Ref<UICosplayItemManager> OpenWithEnhance(const ItemPtr& item);
  static Ref<UICosplayItemManager> OpenWithCosplay(const ItemPtr& item);
  static Ref<UICosplayItemManager> NewInstance(const ItemPtr& item);  // or the one that is open

  void Init(const ItemPtr& item) { mSelItem = item; }
  void InitEnhance(const ItemPtr& item);
  void InitCosplay(const ItemPtr& item);
  void OnCloseClick();

 private:
  Routine LaterOpenTab(Ref<UICheckboxEx> tab);
  void InitTabEvents();
  void OnTabChanged(UICheckboxEx* tab);

  ItemPtr mSelItem;
  DESCRIBED(UICosplayItemManager)
};

}  // namespace QuvUI
