// Offers the stars that the alliance lacks for its next level.
#pragma once

#include "game/player/Resource.h"
#include "ui/windows/QuvUIBase.h"

class Label;
class Node;

class BuyResUpgradeEmpireUI : public QuvUIBase {
 public:
  Ref<Label> m_Title, m_Message;
  Ref<Node> m_IconGold, m_IconFood, m_IconDiamond, m_IconIron;
  Ref<Label> m_lbl_StarPrice;

  void Init(int lackStarNum, Resource res, int starPrice);  // opens it
  void OnBuyClick();
  void OnGOClick();
  void CloseDialog();

 private:
  bool IsQuestion() const override { return true; }
  int m_lackStarNum = 0;
  Resource m_res = RESOURCE_Gold;
  DESCRIBED(BuyResUpgradeEmpireUI)
};
