// The screen of the phase in which alliances sign up. Only some jobs may do it. When the next phase
// begins, the map takes its place.
#pragma once

#include "alliance/war/EWarBaseState.h"
#include "alliance/war/UnionWarData.h"

class Label;
class Node;

namespace EWar {

class EWarSignUp : public EWarBaseState {
 public:
  Ref<Node> btnSignUp;
  Ref<Label> txtInfo, txtTime;

  static void Open(Node* root);
  void OnJoinClick();
  void OnClosedClick();
  void OnIntroClick();

  void OnEnterNextState() override;
  void OnCalendarDataChanged() override;
  void onStart() override;

 private:
  void RefreshUis();

  std::shared_ptr<EWarData::UnionWarData> mData;
  DESCRIBED(EWarSignUp)
};

}  // namespace EWar
