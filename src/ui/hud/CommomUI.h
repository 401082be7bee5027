// What the HUDs of several modes share: the resources, which count up to their new values, and the
// operations of the selected building, which fly in and out as buttons. It also offers the items
// that speed a building up.
#pragma once

#include "engine/anim/Curve.h"
#include "engine/object/Component.h"

class BOAccItem;
class BoxCollider;
class BuildingOperate;
class CardFadeEffect;
class ClipPlayer;
class Label;
class Node;
class QELBuilding;
class Slider;
class UICenterGrid;
enum BuildingOperate_OperateType : int;
struct PlayerData;

class CommomUI : public Component {
 public:
  // A resource on its way to a new value.
  struct Count {
    double target = 0, cur = 0, step = 0;  // amounts that a float may not hold
    bool update = false;
  };
  using OperateList = std::shared_ptr<std::vector<BuildingOperate_OperateType>>;

  Ref<Label> GoldNumTxt, GoldMaxNumTxt;
  Ref<Slider> GoldBar;
  Ref<ClipPlayer> GoldAnim;
  Ref<Label> FoodNumTxt, FoodMaxNumTxt;
  Ref<Slider> FoodBar;
  Ref<ClipPlayer> FoodAnim;
  Ref<Label> IronNumTxt, IronMaxNumTxt;
  Ref<Slider> IronBar;
  Ref<ClipPlayer> IronAnim;
  Ref<Node> IronGameObject;
  Ref<UICenterGrid> m_OperateGrid;  // its children are the buttons
  Ref<Label> m_SelectionName;
  Action onSelectCommon;  // a building was selected
  // How a button flies: height and alpha over its way from 0 to 1.
  Curve m_BOAnimationCurve = Curve::line(), m_BOAlphaAnimationCurve = Curve::line();
  float m_BOLowPosition = 0, m_BOHighPosition = 0;
  float m_BOFlyDeltaValue = 0;         // of the way, per second
  float m_WaitingTimeInterval = 0.2f;  // between two buttons
  Ref<Node> boAccBg;
  Ref<BOAccItem> pfbAccItem;
  Ref<BoxCollider> cldGoldRoot;  // its parent holds all resources

  void OnSelect(const OperateList& opCodes, QELBuilding* building);
  void OnSelect(int operateList, QELBuilding* building);  // a bit for each button
  void OnUnSelect();
  void OnOperateFlyEnd(BuildingOperate* bo, float target);
  void showBuildingOperate(bool show);
  void ResetBuildingOperate();
  bool IsSelect() const { return !mOperateUIList.empty(); }
  void NotifySelectCommon();
  void OnSelectionNameFadeEnd(CardFadeEffect* fx);
  static int SortBuildingOperate(const BuildingOperate& bo1,
                                 const BuildingOperate& bo2);  // by name

  void ShowMoreItems(QELBuilding* bld);
  void HideMoreItems();
  void OnAccItemClick(BOAccItem* card);
  void OnPurchasedClick();
  void SetResourceUI(bool bShow);

  void onStart() override;
  void onFrame() override;
  void onDisable() override;

 private:
  static constexpr float StepMax = 10;        // steps of each count
  static constexpr float UpdateTime = 0.03f;  // between two of them

  static bool Step(Count& count, Label& label, Slider& bar, int capacity);
  void Select(QELBuilding* building, const std::function<bool(int)>& offered);
  void ShowSelectionName(QELBuilding& building);
  void CheckReadyFlyin();
  void InitMoreUi(QELBuilding* bld);
  void RefreshMoreItemUI();
  void SetupInReviewUI();

  std::shared_ptr<PlayerData> ptrPlayerData;
  std::vector<int> mOperateUIList;       // places of the buttons that are offered
  int mWaitingOperateUIFlyoutCount = 0;  // those that still fly out
  Ref<QELBuilding> mSelectedBuilding;
  std::vector<Ref<BuildingOperate>> mOperates;
  Ref<CardFadeEffect> m_SelectionNameAnimation;
  float deltaTime = 0;
  Count mGold, mFood, mIron;
  Ref<UICenterGrid> mGrid;  // of the items that speed up
  std::vector<Ref<BOAccItem>> mUiItems;
  Ref<QELBuilding> mMoreItemBld;  // for which they are shown
  DESCRIBED(CommomUI)
};
