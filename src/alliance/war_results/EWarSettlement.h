// The screen of the phase in which the server counts the war. When that is over, the result takes
// its place.
#pragma once

#include "alliance/war/EWarBaseState.h"
#include "alliance/war/UnionWarData.h"

class Label;
class Node;

namespace EWar {

class EWarSettlement : public EWarBaseState {
 public:
  Ref<Label> txtTime;

  static void Open(Node* root);
  void OnClosedClick();
  void OnIntroClick();

  void OnEnterNextState() override;
  void OnCalendarDataChanged() override;
  void onStart() override;

 private:
  void RefreshUis();

  std::shared_ptr<EWarData::UnionWarData> mData;
  DESCRIBED(EWarSettlement)
};

}  // namespace EWar
