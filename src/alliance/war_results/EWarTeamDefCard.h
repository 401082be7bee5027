// The best attack on one member in a war, and how many he has held off.
#pragma once

#include "ui/lists/ScrollItem.h"

class Label;
class Node;
namespace EWarData {
struct OneBaseBattleDefData;
}

namespace EWar {

class EWarTeamDefCard : public ZVTools::ScrollItem {
 public:
  struct UIPlayerRef {
    Ref<Label> txtOrder, txtLevel, txtName, txtJob;
    DESCRIBED(UIPlayerRef)
  };
  struct UIDefenceRef {
    Ref<Label> txtName, txtJob, txtRate, txtResult, txtCount;
    std::vector<Ref<Node>> stars;
    DESCRIBED(UIDefenceRef)
  };

  UIPlayerRef uiPlayer;
  UIDefenceRef uiDefence;

  void Init(const Value& dt, int idx) override;
  void OnReplayClick() {}

 private:
  void RefreshUI();

  std::shared_ptr<EWarData::OneBaseBattleDefData> mData;
  DESCRIBED(EWarTeamDefCard)
};

}  // namespace EWar
