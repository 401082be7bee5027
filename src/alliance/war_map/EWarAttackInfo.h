// The panel about a house on the map, while the battles go on: what it has lost, who did best
// against it, what it offers. It only tells the map what the player has chosen.
#pragma once

#include "alliance/war_results/EWarResultUI.h"

class Image;
class Label;
class Node;

namespace EWar {

class EWarBlockHouse;

class EWarAttackInfo : public Component {
 public:
  enum class AtkInfoSK : int { View = 0, Battle = 1, Replay = 2, ChangedHouse = 3 };
  using RespDlg = Delegate<void(AtkInfoSK answer, EWarBlockHouse* house)>;
  using HouseList = std::vector<Ref<EWarBlockHouse>>;

  Ref<Label> txtName, txtAtkName, txtAtkRate;
  std::vector<Ref<Image>> stars;
  EWarResultUI_UIResRef uiRes;
  Ref<Node> btnReplay, btnBattle, btnViewOppo;

  // The open one, for another house, or a new one.
  static Ref<EWarAttackInfo> Open(Node* root, float z, EWarBlockHouse* selHouse,
                                  const HouseList& houses);
  static void OnClose();
  void Init(EWarBlockHouse* selHouse, const HouseList& houses);
  void SetRespDlg(const RespDlg& callback, bool canBattle, bool inOppo);
  void RefreshUis();

  void OnClosedClick();
  void OnIntroClick();
  void OnPreBlockHouse();
  void OnNextBlockHouse();
  void OnReplayClick();
  void OnViewOppoClick();
  void OnBattleClick();

 private:
  void Step(int by);  // to another house

  RespDlg mRespDlg;
  Ref<EWarBlockHouse> mSelHouse;
  HouseList mHouses;
  bool mCanBattle = false, mInOppo = false;
  DESCRIBED(EWarAttackInfo)
};

}  // namespace EWar
