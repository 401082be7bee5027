/*
 * Keeps the daily gift button in step with the server. When the value of Today changes, onFrame
 * asks for the login state; the answer comes back through the listener set in onStart, Count turns
 * it into the day due, and Shine shows it. A click opens the window with OnRewardsReceived as its
 * callback, so the shine ends with the claim without another request from here.
 */
#include "shop/rewards/DailyGiftChooser.h"

#include "config/core/GameSettingsConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Tween.h"
#include "game/AtHand.h"
#include "game/scenes/QuvGameManager.h"
#include "net/requests/AskBackend.h"
#include "net/requests/ZVSnsProxy.h"
#include "shop/rewards/DailyAssets.h"
#include "shop/rewards/DailyGiftsUI.h"

DESCRIBE(DailyGiftChooser, Component) {
  PARTS(dailyGiftRoot, tweener);
  HANDLERS(OnClick, OnRewardsReceived, OnSnsDailyDataReceived);
}

void DailyGiftChooser::onStart() {
  const bool offered = Conf::GameSettingsConfManager::Instance()->hasDailyGift();
  node().active(offered);
  if (!offered) return;
  ZVSnsProxy::Instance()->addListener({this, &DailyGiftChooser::snsReceived});
}

// At 172830 seconds this is still day 1, at 172860 it is day 2.
int DailyGiftChooser::Today() { return (serverNow() - 60) / 86400; }

void DailyGiftChooser::onFrame() {
  const int today = Today();
  // The day is stored before the request goes out, so a failed one is not repeated here until the
  // next day.
  if (std::exchange(mAskedOn, today) != today) {
    askForListeners(std::make_shared<DailyLoginRewardEvent>());
  }
}

bool DailyGiftChooser::snsReceived(const std::shared_ptr<ZVSnsEvent>& request) {
  OnSnsDailyDataReceived(request);
  return true;
}

// With 7 days, day 3 and interval 1 make 4 due and 5 next; interval 0 makes none due and 4 next;
// after day 7 comes 1. A negative day becomes 0 with interval 1, so 1 is due. A second call on the
// same reply gives the same result.
void DailyGiftChooser::Count(DailyLoginRewardEvent::Rewards& reply, int& due, int& next) {
  const int days = static_cast<int>(DailyAssets::Instance()->dailyCfgs.size());
  if (reply.day < 0) {
    reply.day = 0;
    reply.interval = 1;
  }
  const auto behind = [days](int day) { return day >= days ? 1 : day + 1; };
  due = reply.interval < 1 ? -1 : behind(reply.day);
  next = behind(due > 0 ? due : reply.day);
}

void DailyGiftChooser::Shine() {
  auto* const colors = tweener ? tweener->get<TweenColor>() : nullptr;
  if (!colors) return;
  colors->play = Tween::Play::PingPong;
  colors->enabled(rewardDay > 0);
  if (rewardDay > 0) return colors->forward();
  colors->reset();
  if (auto* const picture = tweener->get<Image>()) picture->color = Color::white();
}

void DailyGiftChooser::onDestroy() {
  if (ZVSnsProxy* const proxy = ZVSnsProxy::Instance()) {
    proxy->removeListener({this, &DailyGiftChooser::snsReceived});
  }
}

void DailyGiftChooser::OnClick() {
  const Ref<Node> shop = QuvGameManager::instance()->ShopUI;
  Node* const windows = dailyGiftRoot ? dailyGiftRoot.get() : shop ? shop->parent() : nullptr;
  DailyGiftsUI::Open(windows, {this, &DailyGiftChooser::OnRewardsReceived});
}

void DailyGiftChooser::OnRewardsReceived() {
  rewardDay = -1;
  Shine();
}

void DailyGiftChooser::OnSnsDailyDataReceived(const std::shared_ptr<ZVSnsEvent>& request) {
  const auto state = std::dynamic_pointer_cast<DailyLoginRewardEvent>(request);
  if (!state || state->CodeErr() != 0) return;  // the window answers the others
  dailyRewards = state->RecvReward();
  Count(*dailyRewards, rewardDay, nextRewardDay);
  Shine();
}
