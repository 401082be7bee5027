// How the last war has ended, and what the alliance has won.
#pragma once

#include "alliance/war_results/EWarResultUI.h"

class Image;
class Label;
class Node;
namespace EWarData {
struct UnionBattleFreeData;
}

namespace EWar {

class EWarFree : public Component {
 public:
  struct UITeamRef {
    Ref<Label> txtName;
    Ref<Image> sprFlag;
    DESCRIBED(UITeamRef)
  };
  struct UIResultRef {
    Ref<Label> txtResult, txtStar, txtMyRate, txtOppoRate, txtDetail;
    DESCRIBED(UIResultRef)
  };

  // RefreshUI fills myTeam from my_union and oppoTeam from opp_union, so the prefab must bind each
  // to its own side.
  UITeamRef myTeam, oppoTeam;
  UIResultRef uiResult;
  EWarResultUI_UIResRef uiRewards;

  static void Open(Node* root);
  void OnFreeDataReceived(const std::shared_ptr<EWarData::UnionBattleFreeData>& dt);
  void OnClosedClick();

  void onStart() override;

 private:
  void RefreshUI();

  // Null until the reply comes; RefreshUI then returns without touching a label.
  std::shared_ptr<EWarData::UnionBattleFreeData> mData;
  DESCRIBED(EWarFree)
};

}  // namespace EWar
