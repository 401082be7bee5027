// Where pop-ups and HUDs stand in the scene, and what the VIP button opens.
#pragma once

#include "engine/object/Component.h"

class Node;
class VipButton;

class AutoUIChooser : public Component {
 public:
  Ref<Node> rootPopUI, rootGameInUI;
  Ref<VipButton> btnVip;

  static AutoUIChooser* sInstance();  // none when there is none
  void OnClickVip();
  void DettachEvents();

  void onWake() override;
  void onStart() override;
  DESCRIBED(AutoUIChooser)
};
