// UISkinBagView does this now.
// The older form of the skins' tab: bag and hero in one grid.
#pragma once

#include "core/patterns/CustomObserverProxy.h"
#include "unmade/ui/lists/ZVBagView.h"

namespace QuvData {
// The forward declaration is enough for the pointer in OnCustomDataChanged; code that reads the
// fields needs the full type.
struct ServerSkinData;
}

namespace QuvUI {

// The same object is the bag view and an observer of ServerSkinData, so events of the grid and
// changes of the skin data both reach it through overridden methods.
class UISkinBagViewOld : public ZVBagView, public Gof::ICustomObserver<QuvData::ServerSkinData> {
 public:
  // FindPrefab takes the item and returns one template, so the choice can differ from item to
  // item.
  Ref<UIItemRef> pfbSkin, pfbSoul;
  Ref<Node> rootDragging;
  Ref<Node> tsfBagRoot, tsfEquipRoot;

  void onDestroy() override;
  Ref<UIItemRef> FindPrefab(const std::shared_ptr<Inv::Item>& item) override;
  Ref<Node> FindItemRoot(const std::shared_ptr<Inv::Item>& item) override;
  Ref<UIItemRef> NewItemUi(std::vector<Ref<UIItemRef>>& icons,
                           const std::shared_ptr<Inv::Item>& item) override;
  bool ProcessBagEvent(UICell* cell, UIItemRef* dragged) override;
  bool ProcessEquipEvent(UICell* cell, UIItemRef* dragged) override;
  bool ProcessSwapItemEvent(UIItemRef* target, UIItemRef* dragged) override;
  bool OnCustomDataChanged(QuvData::ServerSkinData* data, const Value& args) override;

  void InitData(int heroId);
  DESCRIBED(UISkinBagViewOld)
};

}  // namespace QuvUI
