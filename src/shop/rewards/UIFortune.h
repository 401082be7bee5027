// Opens gifts of the bag: each gift runs the strip of its prizes once.
#pragma once

#include "engine/anim/Curve.h"
#include "engine/object/Component.h"
#include "shop/rewards/PrizeStrip.h"

class BoxCollider;
class Image;
class Label;
class Particles;
class UIItemRef;
class InvUseGiftEvent;

namespace Inv {
struct Gift;
struct Item;
}  // namespace Inv

class UIFortune : public Component {
 public:
  enum class FStatus : int {
    None = 0,
    Init = 1,
    RequestGift = 2,
    Sloting = 3,
    Gift = 4,
    Finished = 5,
    Error = 6
  };

  Ref<Node> uiRoot;
  Ref<Node> gridIcons;
  std::vector<Ref<Particles>> particlePackUps;
  float cellWidth = 80;
  int cellCount = 5;
  Ref<Image> spriteGift;
  Ref<Label> txtLeftNumber;
  Curve speedCurve;  // how far the strip runs in a frame
  Ref<BoxCollider> btnNext;
  bool clockwise = true;

  static Ref<UIFortune> Instance();
  void onWake() override;
  void onFrame() override;
  void OpenSlot(const std::shared_ptr<Inv::Item>& item);
  void OnNextSlot();
  void CloseSlot();
  std::shared_ptr<Inv::Item> FirstGift() const;

 private:
  void ShowLeft();
  void LoadStrip();
  void RequestGift();
  void TakePrize(InvUseGiftEvent& opened);
  void Run();
  void SetNext(bool enabled);
  Routine ShowPrize(int icon);

  PrizeStrip mStrip;
  float mCurTime = 0;
  float mMaxSpeedTime = 1;           // from then on it may slow down
  std::vector<std::string> mPrizes;  // codes of what can be in the gift
  FStatus mStatus = FStatus::None;
  std::vector<std::shared_ptr<Inv::Item>> mLeftGifts;
  int mLeftNumber = 0;
  std::string target_item_code;
  DESCRIBED(UIFortune)
};
