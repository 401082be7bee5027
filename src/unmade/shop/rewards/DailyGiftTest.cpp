/*
 * Sends requests for the daily gifts and for a login in the background, and listens to ZVSnsProxy
 * for the answers. The listener is added at start and removed on destruction. snsReceived tells
 * the requests apart by their type: the state of the gifts goes on to the window, a claim is
 * logged if its code is not 0.
 */
#include "unmade/shop/rewards/DailyGiftTest.h"

#include "boot/login/DTLoginEvent.h"
#include "boot/login/LocalStorageUtility.h"
#include "boot/start/ServerConfig.h"
#include "core/logs/ZVGdb.h"
#include "engine/time/Clock.h"
#include "net/requests/AskBackend.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGlobal.h"
#include "shop/rewards/DailyGiftsUI.h"

DESCRIBE(DailyGiftTest, Component) {
  PARTS(dailyGifts);
  HANDLERS(RequestGift, Login);
}

void DailyGiftTest::onStart() {
  ZVSnsProxy::Instance()->addListener({this, &DailyGiftTest::snsReceived});
}

void DailyGiftTest::onDestroy() {
  // The proxy may be gone by the time this component is destroyed, hence the check.
  if (ZVSnsProxy* const proxy = ZVSnsProxy::Instance()) {
    // The pair of object and method must be the same as in onStart, as it is what names the
    // listener.
    proxy->removeListener({this, &DailyGiftTest::snsReceived});
  }
}

void DailyGiftTest::RequestGift() { askInBackground(std::make_shared<DailyLoginRewardEvent>()); }

void DailyGiftTest::Login() {
  const auto login = std::make_shared<DTLoginEvent>();
  login->setData(ZVTools::LocalStorageUtility::Instance()->DeviceID(), ServerConfig::IntSiteID());
  askInBackground(login);
}

// The window counts the days from here on, claims included.
bool DailyGiftTest::snsReceived(const std::shared_ptr<ZVSnsEvent>& request) {
  constexpr int secondsOfDay = 86400;
  if (const auto state = std::dynamic_pointer_cast<DailyLoginRewardEvent>(request)) {
    const SnsGlobal* const global = SnsGlobal::instance();
    // The server's time is preferred; the device's clock stands in while there is no SnsGlobal.
    const std::int64_t now = global ? global->GetIntServerTime() : Clock::unixSeconds();
    const auto reply = state->RecvReward();
    // Both times are cut to whole days, so what counts is a change of the date in UTC and not 24
    // hours gone by. A time of 86399 against a now of 86400 gives days 0 and 1, so interval is 1;
    // 86400 against 172799 gives day 1 twice, so it is 0.
    reply->interval = reply->time / secondsOfDay < now / secondsOfDay ? 1 : 0;
    dailyGifts->InitGiftDatas(reply);
  }
  if (const auto claim = std::dynamic_pointer_cast<DailyReceiveRewardEvent>(request)) {
    const int code = claim->RecvReward()->code;
    if (code != 0) ZVTools::ZVGdb::L(fmt::format("code=>{}", code));
  }
  return true;
}
