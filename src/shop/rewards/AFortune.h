// A strip of prizes that runs past a window and stops on one that is told beforehand.
#pragma once

#include "engine/anim/Curve.h"
#include "engine/object/Component.h"

class Label;
class Particles;
class UIItemRef;

namespace Inv {
struct Gift;
struct Item;
}  // namespace Inv

class AFortune : public Component {
 public:
  enum class FStatus : int { None = 0, Init = 1, Sloting = 2, Gift = 3, Finished = 4, Error = 5 };

  Ref<UIItemRef> pfbItemRef;
  Ref<Node> gridIcons;
  Ref<Label> txtNetlag;
  std::vector<Ref<Particles>> particlePackUps;
  float cellWidth = 80;
  int cellCount = 5, checkStep = 2, preCount = 2;
  Curve speedCurve;
  bool clockwise = true;

  void onWake() override;
  void onFrame() override;
  void InitPrizes(const std::vector<std::shared_ptr<Inv::Item>>& prizes);
  void SetTargetItem(int index) { target_item_idx = index; }
  void OnCloseClick();

 private:
  int mGiftCount = 0;
  float mStartPos = 0, mCurTime = 0;
  float mMaxSlotTime = 1, mMaxSpeedTime = 1;
  std::vector<Ref<UIItemRef>> mUIGifts;
  FStatus mStatus = FStatus::None;
  std::vector<std::shared_ptr<Inv::Item>> mPrizes;
  int target_item_idx = 0;
  DESCRIBED(AFortune)
};
