// The layouts that the player can edit: three of the home base, and that of the war house.
#pragma once

#include "engine/object/Component.h"

class Node;

namespace EWar {

class EWarShowMaps : public Component {
 public:
  Ref<Node> mainBtns, homeBtns;
  Ref<Node> btnEWar;

  static void Open(Node* root);
  void OnHomeRootClick();
  void OnHomeMapClick_1();
  void OnHomeMapClick_2();
  void OnHomeMapClick_3();
  void OnEWarMapClick();
  void OnClosedClick();

  void onStart() override;

 private:
  void EditHomeMap(int slot);
  void OpenEditor();  // behind the clouds
  DESCRIBED(EWarShowMaps)
};

}  // namespace EWar
