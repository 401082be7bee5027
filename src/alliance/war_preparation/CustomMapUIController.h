// The button of the home screen that leads to the layouts of the home base and of the war house.
#pragma once

#include "engine/object/Component.h"

class Node;
class UIButtonEx;

namespace EWar {

class CustomMapUIController : public Component {
 public:
  Ref<Node> uiRoot;
  Ref<UIButtonEx> btnCustomMapEntrance;

  static void Open(Node* uiRoot);
  void OnEntranceClick();
  void OpenPrivacyPolicy();
  DESCRIBED(CustomMapUIController)
};

}  // namespace EWar
