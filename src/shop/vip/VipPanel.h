// The privileges of all VIP levels, a page for each, side by side.
#pragma once

#include "ui/windows/QuvUIBase.h"

class CheckBox;
class Label;
class VipPackIntroPanel;

class VipPanel : public QuvUIBase {
 public:
  static constexpr float PREVILEGE_LIST_SX = -367, PREVILEGE_LIST_SY = 607;
  static constexpr float PREVILEGE_LIST_GAP = 10;
  static constexpr float PREVILEGE_HEIGHT_BASE = 242, PREVILEGE_MIN_PLUS = 40;

  Ref<Node> leftArrow, rightArrow;
  Ref<Node> moveObject, movePanel;  // the strip of pages, and what scrolls it up and down
  Ref<Label> label_title;
  Ref<CheckBox> btn_recharge;
  Ref<Node> exp_foreground;
  Ref<Label> label_nextIntro, label_vipIcon;
  Ref<Node> pfbPage, pageRoot, pfbPrevilege;
  Ref<VipPackIntroPanel> vipPackIntroPanel;

  void onStart() override;
  void OnPopPackInformation();
  void OnPackClose();
  void OnRightArrowClick() { Slide(1); }
  void OnLeftArrowClick() { Slide(-1); }
  void OnClickRecharge();
  void OnClickFreeGet() {}
  void OnCloseClick() { Close(false); }

 private:
  static constexpr int cMaxLevel = 11;
  static constexpr float cPageWidth = 900, cPageY = -800, cPageZ = -5;

  void ShowLevel(int level, int cost);
  void ShowArrows(bool shown);
  void Slide(int step);
  Node* Page(int level);  // made when it is first shown
  Node* MakePage(int level);

  Dictionary<int, Ref<Node>> mPrevilegePage;
  int mCurrentPageIndex = 1;
  DESCRIBED(VipPanel)
};
