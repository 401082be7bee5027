// For an alliance that does not take part in the running war: the time until the next one.
#pragma once

#include "alliance/war/UnionWarData.h"
#include "engine/object/Component.h"

class Label;
class Node;

namespace EWar {

class EWarNextSignUp : public Component {
 public:
  Ref<Label> txtTime, txtInfo;
  Ref<Node> btnSignUp;  // may be missing

  static void Open(Node* root);
  void OnJoinClick();
  void OnIntroClick();
  void OnEnterBattleMap();
  void OnClosedClick();

  void onStart() override;

 private:
  void OnCalendarReceived();
  void RefreshUI();

  std::shared_ptr<EWarData::UnionWarData> mData;
  DESCRIBED(EWarNextSignUp)
};

}  // namespace EWar
