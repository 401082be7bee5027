// Where the player chooses whom to attack: a player whom the server finds, the world war, a stage
// of the campaign, a hero dungeon.
#pragma once

#include "ui/dialogs/GemPromptBox.h"
#include "ui/windows/QuvUIBase.h"

class Camera;
class Grid;
class Label;
class Node;
class ReplaceShopBackground;
class ScrollPanel;
class SinglePlayChallengeCard;
class UITextureHelper;
namespace Conf {
struct StageConf;
}

class BattleChooseUI : public QuvUIBase {
 public:
  // What the gem prompt needs for buying energy: the price, and what to do once the player agrees.
  struct CConfirmUseDiamond_BuyEnergy : GemPromptBox_IConfirmUseDiamond {
    void Confirm() override;
    int payDiamondCount() const override;
    DESCRIBED(CConfirmUseDiamond_BuyEnergy)
  };

  // Parts.
  Ref<Label> m_LblAchievePoint, m_LblSearchCost;
  Ref<Label> m_LblTotalStar1, m_LblTotalStar2;
  Ref<Label> m_LblEnergy1, m_LblEnergy2, m_LblDungeonEnergy;
  Ref<Node> m_TsfSingleMapCard, m_TsfMapSprite;
  Ref<Grid> m_GridChallengeCard;
  // ShowStage copies it for each challenge and switches every copy on, so the template itself may
  // stay off.
  Ref<SinglePlayChallengeCard> m_ChallengeCardTemplate;
  Ref<Label> m_LblStageName, m_LblStageDesc;
  Ref<Label> m_LblWorldSearchCost, m_LBLWorldAchievePoint;
  Ref<Node> m_SinglePlayerRoot, m_MultiPlayerRoot, m_WorldWarRoot, m_EmpireRoot;
  Ref<Node> m_MultiPanel, m_WorldPanel, m_SinglePanel;
  Ref<Node> m_GoChoiceElements, m_GoSingleElements, m_GoSingleStageElements;
  Ref<Node> m_GoPanelChoiceMode, m_GoPanelSingleMap, m_GoClipPanelChallenges;
  Ref<ReplaceShopBackground> m_ReplaceShopBackground;
  Ref<Node> btnHeroDungeon;
  // May be missing, unlike the labels, which are used untested.
  Ref<UITextureHelper> pvpMultiBg;

  void Init();  // opens it

  void OnClickNormalFind();
  void OnClickWorldWar();
  void OnClickSingle();
  void OnStageClick(Node* sender);  // named like its stage
  void OnClickSingleBattleClose();
  void OnReturnClick();
  void OnCloseClick();
  void OnPvpBattleClick();
  void OnClickEmpireWar(Node* sender);
  void OpenDungeonsUI();

  // Works out the countdown and passes it to the overload below. Both need the campaign's data.
  void UpdateEnergyString(int count);
  void UpdateEnergyString(int count, const std::string& countdown);
  // Adds to the stars won; 0 only writes the labels again. The next stage opened builds its cards
  // anew.
  void UpdateSinglePlayStar(int addStar);
  void PopupBuyEnergyDialog();
  // Starts the battle that is already chosen, or offers energy when none is left.
  void RequestEnergyDataReturn();
  void OnNewStageClick(const std::shared_ptr<Conf::StageConf>& stage);
  void CloudFadeInEnd();  // an opponent is found and the clouds are closed

 protected:
  void OnOpen() override;
  void OnOpenComplete() override;
  void OnClose() override;
  void OnCloseComplete() override;

 private:
  void InitOnce();
  void FitScreen();
  void CountStars();
  void ShowChoice();
  // Defined in BattleChooseUI.cpp and therefore usable only there.
  template <class Challenge>
  void ShowStage(const std::string& id, const std::vector<std::shared_ptr<Challenge>>& challenges);
  void CheckShield(bool isWorldBattle);
  void FindOpponent(bool isWorldBattle);
  void ForPictures(void (UITextureHelper::*change)());

  bool mInited = false;
  int mTotalStar = -1, mSinglePlayStar = -1;  // -1: not counted yet
  // Those of the stage in mLastStage, destroyed when another one is shown.
  std::vector<Ref<SinglePlayChallengeCard>> mChallengeCards;
  // Empty when the next stage must build its cards in any case.
  std::string mLastStage;
  Ref<ScrollPanel> mDraggablePanel;
  Vec2 mScreen;  // that it fits
  // Filled when the window is fully open, and emptied as soon as they are given back.
  std::vector<Ref<Camera>> mDisabledCameras;
  DESCRIBED(BattleChooseUI)
};
