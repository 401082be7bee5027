// For an alliance that does not take part in the running war: the time until the next one.
#pragma once

#include "engine/object/Component.h"

class Label;
class Node;

namespace EWar {

class EWarNextSignUp : public Component {
 public:
  Ref<Label> txtTime, txtInfo;

  static void Open(Node* root);
  void OnJoinClick();
  void OnIntroClick();
  void OnEnterBattleMap();
  void OnClosedClick();

  void onStart() override;

 private:
  void RefreshUI();
  DESCRIBED(EWarNextSignUp)
};

}  // namespace EWar
