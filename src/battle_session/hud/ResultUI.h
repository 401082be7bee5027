// The result of an attack: victory or defeat, stars and gains counting up, the units used, awards.
// Battles of the campaign, of challenges and of the older alliance war also send their result here
// and show what the reply brings.
#pragma once

#include "battle_session/replay/ReplayUI.h"
#include "engine/anim/Curve.h"
#include "game/player/Resource.h"
#include "ui/windows/QuvUIBase.h"

class Grid;
class Image;
class Label;
class Node;
class Particles;
class Routine;
class ScrollPanel;
struct SearchOpponentEvent_MedalAward;
class SoldierCard_Camp;
class UICenterGrid;
class UIItemRef;
namespace Inv {
struct Item;
}

class ResultUI : public QuvUIBase {
 public:
  struct UIChestAwards {
    Ref<Node> uiRoot;
    Ref<Particles> psGlow;
    std::vector<Ref<Node>> chestIcons;  // one for each level
    Ref<Label> txtGold, txtOil;

    void RefreshUI(int stars);
    DESCRIBED(UIChestAwards)
  };
  using Cards = std::vector<Ref<SoldierCard_Camp>>;  // the screen takes them over

  // Hints after a defeat.
  static inline const std::vector<std::string> TexNames = {
      "BattleHints/BattleAtk01", "BattleHints/BattleAtk02", "BattleHints/BattleAtk03",
      "BattleHints/BattleAtk04", "BattleHints/BattleAtk05", "BattleHints/BattleAtk06"};
  static inline const std::vector<std::string> HintStrKeys = {
      "BattleHints_Atk01", "BattleHints_Atk02", "BattleHints_Atk03",
      "BattleHints_Atk04", "BattleHints_Atk05", "BattleHints_Atk06"};
  static constexpr const char* cAsyncResAtEnd = "AsyncResAtBattleEnd";  // a gameplay setting

  // Parts.
  Ref<Label> m_LblResultText, m_LblOverallDamageText;
  Array<Ref<Image>> m_ArrSprStar;
  Ref<Label> m_LblNormalGotGold, m_LblNormalGotFood, m_LblNormalGotAchieve;
  Ref<Image> m_SprNormalIcon, m_SprWorldIcon;
  Ref<Label> m_LblSingleGotGold, m_LblSingleGotFood;
  Ref<Image> m_SprECResourceGotIcon;
  Ref<Label> m_LblECResourceGotValue;
  Ref<Label> m_LblEWStar;
  Ref<UICenterGrid> m_GridEWLoot;
  Ref<Node> m_RootMedal;
  Ref<Image> sprLadderIcon, sprLadderLv;
  Ref<Label> m_LblMedalGotGold, m_LblMedalGotFood;
  Ref<Grid> m_GridTroopsRoot;
  Ref<ScrollPanel> m_DgpnlTroopsClipPanel;
  Ref<Node> m_ResultRoot, m_ProcessingMask;
  Ref<Node> m_NormalResultElements, m_SingleResultElements;
  Ref<Node> m_EmpireChallengeResultElements, m_EmpireWarResultElements;
  Ref<Node> m_LootRoot, m_EmpireChallengeLootRoot;
  Ref<Node> m_TsfBtnReturnHome, m_GOBtnShare;
  Ref<UICenterGrid> mCenterGrid;
  Ref<Node> m_WorldResultElements;
  Ref<Label> m_LblWorldGotFood, m_LblWorldGotGold, m_LblWorldWarAchieve, m_LblWorldExploitAchieve;
  ReplayUI_BattleHintRef hintRef;
  Curve m_StarAnimation;          // size of a star while it appears
  float m_AnimationDuration = 0;  // seconds for each star
  Ref<Label> txtNickname, txtLevel;
  UIChestAwards chestUI;

  // One for each kind of battle: a normal attack, a world attack, the campaign, a challenge of the
  // alliance, the older alliance war.
  void Init(const std::string& text, int damage, int stars, int gold, int food, int achieve,
            const Cards& cards, const std::shared_ptr<SearchOpponentEvent_MedalAward>& award);
  void Init(const std::string& text, int damage, int stars, int gold, int food, int worldPoint,
            int exploitPoint, const Cards& cards,
            const std::shared_ptr<SearchOpponentEvent_MedalAward>& award);
  void Init(const std::string& text, int damage, int stars, int gold, int food, int startGold,
            int startFood, const Cards& cards);
  void Init(const std::string& text, int damage, int stars, Resource resource, int value,
            const Cards& cards);
  void Init(const std::string& text, int damage, int stars, const Cards& cards);

  // The reply to the result; a failed one leads home.
  void ResultCome(bool ok);
  void ResultCome(bool ok, const std::shared_ptr<Inv::Item>& loot);
  void ResultCome(bool ok, const std::vector<std::shared_ptr<Inv::Item>>& loots);

  static void SetAsyncRes(bool flag);  // the way home waits for the player's new resources
  void OnReturnHomeClick();
  void CloudFadeInEnd();  // home, whether a result is shown or not
  void SetLootItems(const std::vector<std::shared_ptr<Inv::Item>>& items);
  void ClearLootItems();
  int GetChestGold(int stars) const;
  int GetChestOil(int stars) const;

  void onWake() override;
  void onFrame() override;

 protected:
  void OnOpenComplete() override { enabled(true); }  // it still counts up

 private:
  void OpenCommon(const std::string& text, int stars, const Cards& cards);
  void InitAnimation(int stars, int damage, std::vector<int> gots, std::vector<Ref<Label>> labels);
  void TakeCards(const Cards& cards);
  void ShowStar(int index);
  void ShowAttack(int stars, int points,
                  const std::shared_ptr<SearchOpponentEvent_MedalAward>& award);
  void SendStageResult(int damage, int stars, int gold, int food);
  void CountHeroes();
  Ref<UIItemRef> NewItem(const std::shared_ptr<Inv::Item>& item, Node* root);
  void ShowItems(const std::vector<std::shared_ptr<Inv::Item>>& items, Node* root);
  void AwaitReply();
  void ShowResult();
  Routine ShowMaskLater();
  void UpdateStars();
  void UpdateTexts(float part);

  Cards mTroopCards;
  bool mResultUpdated = false;  // everything is shown and counts up
  std::vector<Vec3> mPlayStarFinalScale;
  std::vector<Ref<Node>> mTsfPlayStars;
  Ref<UIItemRef> mLootRef, mEmpireChallengeLootRef;
  std::vector<Ref<UIItemRef>> mEmpireWarLootRefList;
  int mStarCount = 0;
  float mTotalTime = 0, mTime = 0;
  std::vector<int> mResourceGots;
  std::vector<Ref<Label>> mResourceGotLabels;
  int mTotalDamage = 0;
  int mPlayStarIndex = 0;  // the star that appears, and its node
  Ref<Node> mTsfPlayStar;
  bool mAnimationFinished = false;
  DESCRIBED(ResultUI)
};
