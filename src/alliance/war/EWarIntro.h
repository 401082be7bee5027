// The rules of the war, one tab for each phase. It opens on that of the present one.
#pragma once

#include "engine/object/Component.h"

class CheckBox;
class Image;
class Node;
class ScrollPanel;

namespace EWar {

class EWarIntro : public Component {
 public:
  struct CheckboxCom {
    Ref<CheckBox> ckbox;
    Ref<Node> goContexts;
    DESCRIBED(CheckboxCom)
  };

  std::vector<CheckboxCom> checkboxes;
  Ref<Image> sprArrow;  // stands at the tab
  Ref<Node> clrBg;      // as high as the text
  Ref<ScrollPanel> dgPanel;

  static void Open(Node* root, float uiZ);
  void OnCheckboxStateChanged(bool state);
  CheckboxCom* GetSelectedCheckboxCom(const CheckBox* ck);
  void OnClosedClick();

  void onStart() override;
  void onFrame() override;
  void onDestroy() override;

 private:
  void SetActiveContexts(const CheckboxCom* tab);

  bool mNeedResetTab = false;
  DESCRIBED(EWarIntro)
};

}  // namespace EWar
