// One attack on the player's base in the list of battles: what the enemy took, won and spent, with
// buttons for the replay and for revenge.
#pragma once

#include "alliance/inbox/InboxCardUI.h"

struct BattleLogData;
class Button;
class EmpireAndRankUI;
class Grid;
class Image;
class Label;
class Node;
class SoldierCard_Camp;

class BattleLogCardUI : public InboxCardUI {
 public:
  static Color sWinColor() { return Color::white(); }
  static Color sDefeatColor() { return {0.8f, 0.8f, 0.8f}; }

  Ref<Label> m_EnemyLevel, m_EnemyName, m_EnemyEmpireName, m_EnemyEP;
  Ref<Label> m_EnemyGotGold, m_EnemyGotFood;
  Ref<Label> m_BattleResult, m_BattleTimeAgo, m_EPDelta;
  Ref<Image> m_EnemyEmpireBanner, m_BattleResultBackground;
  Ref<Image> m_sprEPIcon, m_sprEPIconLarge, m_sprWorldEPIcon, m_sprWorldEPIconLarge;
  Ref<Node> m_MenuIcon;
  Ref<Button> m_BtnReplay, m_BtnRevenge;
  Ref<Grid> m_SoldierCardGrid;
  Ref<SoldierCard_Camp> m_SoldierCardTemplate;
  std::vector<Ref<Image>> mBattleStars;

  using InboxCardUI::Init;
  void Init(Node* messageReceiver, const std::shared_ptr<BattleLogData>& data);
  void OnReplayClick();
  void OnRevengeClick();
  void OnClick();
  void OnDrag();

 private:
  void CloudFadeInEnd();
  void Revenge();
  void FillArmy();
  Ref<EmpireAndRankUI> window() const;

  Ref<Node> mMessageReceiver;  // the window
  std::shared_ptr<BattleLogData> mData;
  DESCRIBED(BattleLogCardUI)
};
