// The laboratory's screen: a card for each kind of troop and spell that can get better, or the
// research that is running. One research runs at a time.
#pragma once

#include "engine/object/Component.h"

class Grid;
class Image;
class Label;
class Laboratory;
class Node;
class ResearchInfoUI;
class ResearchMagicInfoUI;
class ResearchUI;
enum QELObjectID : int;
enum Resource : int;

std::string researchName(int id);  // of a troop or spell, and of its picture

class ResearchItemCard : public Component {
 public:
  Ref<Image> icon;
  Ref<Node> enableRoot, disableRoot, maxLevelRoot;
  Ref<Image> spriteRes;
  Ref<Label> disableTip, enableResNum, maxLevelTip;
  Ref<Node> pfbStar;

  void Init(ResearchUI* root, int objID, int laboratoryLevel);
  void InitDisabled(ResearchUI* root, int objectID);  // its building's level is too low
  void HideCard();                                    // when the spell is switched off
  void OnClick();
  QELObjectID ResearchId() const { return mObjectID; }

 private:
  void ShowKind(ResearchUI* root, QELObjectID id, int stars);
  void ShowPart(const Ref<Node>& part);  // of its three looks

  std::vector<Ref<Node>> mLvStars;
  Ref<ResearchUI> mRoot;
  QELObjectID mObjectID{};
  bool mEnable = false;
  std::string mTapTip;  // why it cannot be chosen
  Resource mUpgradeResource{};
  int mUpgradeCost = 0;
  DESCRIBED(ResearchItemCard)
};

class ResearchUI : public Component {
 public:
  Ref<Node> contentRoot, isResearchRoot;
  Ref<ResearchInfoUI> infoRoot;
  Ref<ResearchMagicInfoUI> magicInfoRoot;
  Ref<Label> title, totalTimePrefix, totalTimeValue, genNeed;
  Ref<Image> isResearchIcon;
  Ref<Grid> itemGrid;
  Ref<ResearchItemCard> itemCardPrefab;

  void Init(Laboratory* lab);
  void GoTOInfoMenu(int objectID, Resource upgradeResource, int upgradeCost);
  void OnClickResearch();
  void OnFinishNow();
  void OnReturnClick();
  void OnCloseClick();

  void onFrame() override;

 private:
  void ShowRunningResearch();
  void InitSoldierCards();
  void InitMagicCards();
  void AddCards(const std::vector<std::pair<QELObjectID, bool>>& kinds);
  void DestroyCards();

  std::vector<Ref<ResearchItemCard>> mItemCardList;
  Ref<Laboratory> mLab;
  QELObjectID mResearchID{};  // chosen
  Resource mUpgradeResource{};
  int mUpgradeCost = 0;
  DESCRIBED(ResearchUI)
};
