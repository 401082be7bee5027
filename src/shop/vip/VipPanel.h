// The privileges of all VIP levels, a page for each, side by side.
#pragma once

#include "ui/QuvUIBase.h"

class CheckBox;
class Label;
class VipPackIntroPanel;

class VipPanel : public QuvUIBase {
 public:
  static constexpr float PREVILEGE_LIST_SX = -367, PREVILEGE_LIST_SY = 607;
  static constexpr float PREVILEGE_LIST_GAP = 10;
  static constexpr float PREVILEGE_HEIGHT_BASE = 242, PREVILEGE_MIN_PLUS = 40;

  Ref<Node> leftArrow, rightArrow;
  Ref<Node> leftPart, rightPart;  // the pages of a move
  Ref<Node> moveObject, movePanel;
  Ref<Label> label_title;
  Ref<CheckBox> btn_recharge;
  Ref<Node> exp_foreground;
  Ref<Label> label_nextIntro, label_vipIcon;
  Ref<Node> pfbPage, pageRoot, pfbPrevilege;
  Ref<VipPackIntroPanel> vipPackIntroPanel;

  void OnPopPackInformation();
  void OnPackClose();
  void OnRightArrowClick();
  void OnLeftArrowClick();
  void OnClickRecharge();
  void OnClickFreeGet() {}
  void OnCloseClick();

 protected:
  void OnOpen() override;

 private:
  int mCurrentLevel = 0;
  float mCurrentCost = 0;
  Dictionary<int, Ref<Node>> mPrevilegePage;
  int mCurrentPageIndex = 0;
  bool mFreeEnable = false;
  Ref<Component> tweenPosition;
  DESCRIBED(VipPanel)
};
