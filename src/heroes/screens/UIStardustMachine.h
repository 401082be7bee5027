// The lottery machine for stardust coins. Each kind of coin has a tab with awards of its own; the
// spin, the states and the cells are those of the ordinary machine.
#pragma once

#include "shop/window/UILotteryMachine.h"

class RequestStardustItems;
class Routine;
class UICheckboxEx;
class ZVSnsEvent;
struct RequestStardustItems_GiftData;
struct RequestStardustItems_StardustData;
namespace Inv {
struct Item;
}

namespace QuvUI {

class UIStardustMachine : public UILotteryMachine {
 public:
  struct CheckDataRef {
    Ref<UICheckboxEx> ck;
    std::shared_ptr<RequestStardustItems_GiftData> data;
    DESCRIBED(CheckDataRef)
  };

  static constexpr const char* cResName = "UIStardustMachine";

  Ref<UICheckboxEx> pfbTab;

  static Ref<UIStardustMachine> Open(const std::shared_ptr<Inv::Item>& coin);
  void OpenStardust(const std::shared_ptr<Inv::Item>& coin);

  void onWake() override;
  void onStart() override;
  void SendRequestEvent() override;
  void SendUseEvent() override;
  void OnSlotClick() override;
  std::vector<Gift> LotteryGifts() const override;
  void OnCheckboxClick(UICheckboxEx* tab);

 private:
  void FillTabs();
  Routine SelectFirstTab();
  static void SetTabDesc(const CheckDataRef& tab);
  std::shared_ptr<CheckDataRef> GetSelectedGiftData(const UICheckboxEx* tab) const;
  Ref<UICheckboxEx> SelectedTab() const;
  void OnGiftsReceived(RequestStardustItems& answered);

  std::shared_ptr<RequestStardustItems_StardustData> mData;
  std::vector<std::shared_ptr<CheckDataRef>> mCkDatas;
  std::shared_ptr<CheckDataRef> mSelData;
  DESCRIBED(UIStardustMachine)
};

}  // namespace QuvUI
