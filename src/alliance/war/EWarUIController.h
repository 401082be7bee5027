// The button of the home screen that leads into the alliance war: to the screen of the phase in
// which it is.
#pragma once

#include "alliance/war/UnionWarData.h"
#include "engine/object/Component.h"

class Node;
class UIButtonEx;

namespace EWar {

class EWarUIController : public Component {
 public:
  Ref<Node> uiRoot;
  Ref<UIButtonEx> btnEWarEntrance;

  static void Open(Node* uiRoot);
  static void Reinit();  // the player has left the alliance
  void OnEntranceClick();

 private:
  void Init();
  void DoEntrance();
  void OnCalendarReceived();

  std::shared_ptr<EWarData::UnionWarData> mEWarData;
  DESCRIBED(EWarUIController)
};

}  // namespace EWar
