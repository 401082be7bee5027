// A lottery machine: prizes around a circle, and a pointer that runs for a coin and stops on one.
#pragma once

#include "engine/anim/Curve.h"
#include "engine/object/Component.h"

class Image;
class Label;
class Particles;
class UICircleGrid;
class UILotteryRef;
class ZVSnsEvent;
struct LotteryAssets_Gift;
struct RequestLotteryItems_LotteryData;
struct UseLotteryItem_LotteryData;

namespace Inv {
struct Item;
}  // namespace Inv

enum class UILotteryMachine_CoinType : int { bronze = 0, sliver = 1, gold = 2 };

enum class UILotteryMachine_LottterySk : int {
  None = 0,
  Init = 1,
  RequestGifts = 2,
  Waiting = 3,
  Ready = 4,
  Sloting = 5,
  Lottery = 6,
  Done = 7
};

class UILotteryMachine : public Component {
 public:
  using CoinType = UILotteryMachine_CoinType;
  using LottterySk = UILotteryMachine_LottterySk;
  using Gift = std::shared_ptr<LotteryAssets_Gift>;

  Ref<Node> rootDisplayGo;
  Ref<Node> rootPrompt;  // there are no coins
  Ref<UICircleGrid> rootGifts;
  Ref<Node> slotVernier;  // the pointer
  Curve speed;            // cells per frame over time
  Ref<Label> txtNextRenewalTime, txtCoins;
  Ref<Image> sprCoinIcon;
  std::vector<Ref<Particles>> ptAnimator;
  int renewCounter = 100;  // frames between two looks at the clock
  Ref<Node> LotteryInfoView;

  static Ref<UILotteryMachine> Instance();
  void onWake() override;
  void onStart() override;
  void onFrame() override;
  void onDestroy() override;
  virtual void FillTargetItems();
  virtual void SendRequestEvent();
  virtual void SendUseEvent();
  virtual std::vector<Gift> LotteryGifts() const;
  virtual void OnSlotClick();

  void OpenBronzeSlot();
  void OpenSliverSlot();
  void OpenGoldSlot();
  void OpenSlot(const std::shared_ptr<Inv::Item>& coin);
  void OnMultiSlotClick();
  void OnPromptClose();
  void OnEnterShop();
  void OnCloseClick();
  void OnReturnClick();
  void OnLotteryInfoClick();
  void OnLotterInfoClose();

 protected:
  void OpenKind(CoinType coin);
  void UIRefresh();
  bool Advance(float time);
  void TurnFor(const std::shared_ptr<ZVSnsEvent>& request);  // which spends a coin
  void LeaveWheel();                                         // whatever it still draws is not shown
  void OnDrawn(const std::shared_ptr<ZVSnsEvent>& request,
               const std::shared_ptr<UseLotteryItem_LotteryData>& reply);
  void Congratulate();
  void ShowCoin(const std::string& code);  // which kind pays
  void CheckNextCoin();
  void StartSlot();
  void SetPartices(bool play);
  Gift SearchLotteryGift(int uid) const;
  void ClearUILotteryRefs();

  std::shared_ptr<RequestLotteryItems_LotteryData> mServerData;
  std::vector<std::shared_ptr<Inv::Item>> mCurCoins;
  std::vector<Ref<UILotteryRef>> mUiLotteryRefs;
  std::shared_ptr<ZVSnsEvent> mDraw;  // of the running spin
  std::vector<Gift> mGainItems;       // drawn, not yet shown
  LottterySk mStatus = LottterySk::None;
  std::shared_ptr<Inv::Item> mSelLottery;  // the coin
  Gift mGainItemCode;                      // where it will stop
  int mCurLottery = 0;
  float mCurTime = 0, mStep = 0, mMaxSpeedTime = 0;
  int mLeftCoins = 0;
  int mCounter = 0;
  DESCRIBED(UILotteryMachine)
};
