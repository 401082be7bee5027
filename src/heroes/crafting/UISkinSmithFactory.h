// The window in which skins are made and improved, a tab for each way. The scripts open it.
#pragma once

#include "engine/object/Component.h"

class UICheckboxEx;
namespace QuvUI {
class UISmithView;
}

namespace QuvUI {

class UISkinSmithFactory : public Component {
 public:
  enum class eSmithType : int {
    Compound = 0,
    Enhance = 1,
    Integrage = 2,
    Decompose = 3,
    Refine = 4
  };
  struct SkinSmithViewRef {
    std::string tabName;
    Ref<UICheckboxEx> ckTab;
    Ref<UISmithView> skinView;
    DESCRIBED(SkinSmithViewRef)
  };

  static constexpr const char* cSkinAb = "UiHeroSkins";  // the bundle of all skin screens

  std::vector<SkinSmithViewRef> skinSmithViews;

  void Open();
  void GoTabView(UISmithView* view);
  void OnCloseClick();
  void OnOpenSkinBag();

  void onDestroy() override;

 private:
  void OnTabChanged(UICheckboxEx* tab);
  DESCRIBED(UISkinSmithFactory)
};

}  // namespace QuvUI
