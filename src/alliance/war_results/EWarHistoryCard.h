// A past war in the list of an alliance, and the panel that explains the rewards.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class Node;
namespace EWarData {
struct UnionBattleResultData;
}

namespace EWar {

class EWarHistoryCard : public Component {
 public:
  struct UITeamRef {
    Ref<Image> sprBroken;  // over the flag of the loser
    Ref<Image> sprFlag;
    Ref<Label> txtName, txtStar;
    DESCRIBED(UITeamRef)
  };

  UITeamRef myTeam, oppoTeam;
  Ref<Label> txtTime, txtVs;
  Ref<Node> btnDetails;
  Ref<Image> sprBg;
  Color winColor{0, 1, 0, 1}, drawColor{1, 1, 1, 1}, loseColor{1, 0, 0, 1};

  void Init(const std::shared_ptr<EWarData::UnionBattleResultData>& dt);
  void RefreshUI();
  void OnDetailsClick();

 private:
  std::shared_ptr<EWarData::UnionBattleResultData> mData;
  DESCRIBED(EWarHistoryCard)
};

class EWarRewardsInfo : public Component {
 public:
  static void Open(Node* tRoot);
  void OnOKClick();
  DESCRIBED(EWarRewardsInfo)
};

}  // namespace EWar
