// Stands beside the visited base of a war member: who he is, and the way into the battle or to the
// next base.
#pragma once

#include "alliance/war_results/EWarResultUI.h"

class Image;
class Label;
class Node;
class PlayerAvatar;
class UIButtonEx;
namespace EWarData {
struct EWarNewMapData;
}

namespace EWar {

class EWarBlockHouse;

class EWarBattleUI : public Component {
 public:
  using HouseList = std::vector<Ref<EWarBlockHouse>>;

  Ref<Label> txtPlayerName, txtLevel;
  Ref<Node> AvatarPanel;
  Ref<Label> txtName;
  Ref<UIButtonEx> btnBattle;
  EWarResultUI_UIResRef uiRes;
  Ref<Label> txtRate;
  std::vector<Ref<Image>> stars;

  static void Open(Node* tRoot, EWarBlockHouse* sel, const HouseList& members, bool canBattle);
  static void Close();
  void Init(EWarBlockHouse* sel, const HouseList& members, bool canBattle);
  void RefreshUI();

  void OnPreClick();
  void OnNextClick();
  void OnBattleClick();
  void OnEWarMapViewTrigger(const std::shared_ptr<EWarData::EWarNewMapData>& dt);
  void OnEWarSnsBattleTrigger();

 private:
  void Step(int by);  // to another member's base

  Ref<EWarBlockHouse> mCurSelected;
  HouseList mMembers;
  bool mCanBattle = false;
  Ref<PlayerAvatar> avatar;
  DESCRIBED(EWarBattleUI)
};

}  // namespace EWar
