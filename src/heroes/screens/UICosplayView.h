// The page of the cosplay panel that lists the skins in the bag.
#pragma once

#include "engine/object/Component.h"

class UIItemRef;
namespace Inv {
struct Item;
}
namespace QuvUI {
class ZVCustomListView;
}

namespace QuvUI {

class UICosplayView : public Component {
 public:
  void InitView(const std::shared_ptr<Inv::Item>& item);
  void OnItemChanged(UIItemRef* /*icon*/) {}

 private:
  Ref<ZVCustomListView> mListView;  // of the same node
  std::vector<std::shared_ptr<Inv::Item>> mItemLst;
  DESCRIBED(UICosplayView)
};

}  // namespace QuvUI
