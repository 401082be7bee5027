// A strip of prizes that runs past a window and stops on one that is told beforehand.
#pragma once

#include "engine/anim/Curve.h"
#include "engine/object/Component.h"
#include "shop/rewards/PrizeStrip.h"

class Label;
class Particles;

namespace Inv {
struct Item;
}  // namespace Inv

class AFortune : public Component {
 public:
  enum class FStatus : int { None = 0, Init = 1, Sloting = 2, Gift = 3, Finished = 4, Error = 5 };

  Ref<UIItemRef> pfbItemRef;
  Ref<Node> gridIcons;
  Ref<Label> txtNetlag;  // until the prizes are known
  std::vector<Ref<Particles>> particlePackUps;
  float cellWidth = 80;
  int cellCount = 5;
  Curve speedCurve = FortuneSpeed();  // how far the strip runs in a frame
  bool clockwise = true;

  static Curve FortuneSpeed();
  static void PlayPrize(const std::vector<Ref<Particles>>& effects);

  void onWake() override;
  void onFrame() override;
  void InitPrizes(const std::vector<std::shared_ptr<Inv::Item>>& prizes);
  void SetTargetItem(int index) { target_item_idx = index; }
  virtual void OnCloseClick();

 protected:
  FStatus mStatus = FStatus::None;  // Finished for a single frame

 private:
  void LoadStrip();
  void Run();

  PrizeStrip mStrip;
  float mCurTime = 0;
  float mMaxSpeedTime = 1;  // from then on it may slow down
  std::vector<std::shared_ptr<Inv::Item>> mPrizes;
  int target_item_idx = 0;
  DESCRIBED(AFortune)
};
