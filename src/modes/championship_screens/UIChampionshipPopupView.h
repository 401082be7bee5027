// A page of explanations about the championship. The text is the template's.
#pragma once

#include "engine/object/Component.h"

namespace Championship {

class UIChampionshipPopupView : public Component {
 public:
  static Ref<UIChampionshipPopupView> Open(Node* tRoot, const std::string& uiname,
                                           const Action& dlg);
  void OnCloseClick();

 private:
  Action mClickDlg;
  DESCRIBED(UIChampionshipPopupView)
};

}  // namespace Championship
