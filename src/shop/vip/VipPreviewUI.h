// The VIP levels side by side. It opens on the player's own and glides from one to the next.
#pragma once

#include "config/core/Rows.h"
#include "engine/anim/Curve.h"
#include "engine/object/Component.h"

class Grid;
class Label;
class PrivilegeCard;
class ScrollPanel;
class Slider;

namespace Conf {
struct VipConf;
}  // namespace Conf

struct VipPreviewUI_UIVipBar {
  Ref<Label> txtVipVal, txtVipPro;
  Ref<Slider> sliderVip;

  void RefreshUI(int curCost);
  DESCRIBED(VipPreviewUI_UIVipBar)
};

class VipPreviewUI : public Component {
 public:
  // None holds until the first glide, Done after one has ended. onFrame tests for Moving alone, so
  // the other two behave alike.
  enum class PreviewSk : int { None = 0, Moving = 1, Done = 2 };
  using UIVipBar = VipPreviewUI_UIVipBar;

  Ref<Grid> RootPrevileges;
  Ref<PrivilegeCard> pfbCard;
  UIVipBar vipBar;
  Curve mCurve;  // of the glide

  static Ref<VipPreviewUI> Open(Node* parent, int cost);
  void onWake() override;
  void onStart() override;
  void onFrame() override;
  void RefreshUI(const Conf::Rows<Conf::VipConf>& table);
  void ClearVipCards();
  void Close();
  void OnPreClick();
  void OnNextClick();
  void OnRechargeClick();
  void MoveToCurVipPage(int cost);
  void OnUpdateLanguage();

 private:
  float PositionOf(int card) const;
  void Glide(int step);

  PreviewSk mStatus = PreviewSk::None;
  // One glide: the factor that brings the curve's peak to 1, its length, the time spent so far,
  // and the scroll shares where it starts and ends. Glide sets them all anew.
  float mCvScale = 0, mCvTime = 0, mElapse = 0, mCurPos = 0, mToPos = 0;
  Ref<ScrollPanel> mCachedPanel;
  // In the order of the table's rows, the index being the card number that PositionOf takes.
  std::vector<Ref<PrivilegeCard>> mVipCards;
  // Frames left until the bar and the place are refreshed; 0 means that nothing is due.
  int mRefreshCount = 0;
  int mCost = 0;
  DESCRIBED(VipPreviewUI)
};
