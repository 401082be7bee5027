// Turns souls into the skin that they belong to.
#pragma once

#include "heroes/crafting/UISmithView.h"

namespace Inv {
struct SkinData;
}
namespace QuvUI {
class UIItemDesc;
}

namespace QuvUI {

class UISkinCompoundView : public UISmithView {
 public:
  Ref<UIItemRef> tgtSkinSoul;
  Ref<UIItemDesc> tgtSkinDesc;  // what chance has added to the new skin

  void BeginView() override;
  void EndView() override;
  ItemList FindBagItems() override;
  void InitBagData() override;
  void InitBagView() override;
  void OnSkinViewClick(ZVItemView* view, UIItemRef* icon) override;
  bool OnCustomDataChanged(QuvData::ServerSkinData* data, const Value& args) override;
  void OnCompoundClick();

 private:
  struct DataRef {
    std::shared_ptr<Inv::SkinData> selSoul;
    std::shared_ptr<Inv::SkinData> tgtSkin;  // a sample, then the new skin
  };

  void ShowExtraValues();

  DataRef mDataRef;
  DESCRIBED(UISkinCompoundView)
};

}  // namespace QuvUI
