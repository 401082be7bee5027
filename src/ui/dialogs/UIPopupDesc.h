// A page of rules or explanations that is opened from a bundle or the resources, and gives its
// bundle back when it is closed.
#pragma once

#include "engine/object/Component.h"

class Node;

namespace QuvUI {

class UIPopupDesc : public Component {
 public:
  static Ref<UIPopupDesc> OpenAbUi(Node* tRoot, const std::string& abName,
                                   const std::string& uiName, const Action& dlg);
  static Ref<Node> OpenResUI(Node* tsf, const std::string& resName, const Action& dlg);
  void OnCloseClick();

 private:
  std::string mAbName;  // empty when it came from the resources
  Action OnCloseDlg;
  DESCRIBED(UIPopupDesc)
};

struct UIHints {
  std::string battleFollowHint;
  DESCRIBED(UIHints)
};

}  // namespace QuvUI
