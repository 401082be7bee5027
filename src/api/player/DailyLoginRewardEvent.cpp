/*
 * Reads the backend's answers about login rewards, typed-in codes and leaderboard awards. The
 * reward and code events convert the reply into a record each time they are asked, whereas
 * GetNextAwardTimeEvent writes its times straight into PlayerManager. There, -1 replaces a time
 * that has passed.
 */
#include "api/player/DailyLoginRewardEvent.h"

#include "boot/start/ServerConfig.h"
#include "channels/platform/CurrentPlatform.h"
#include "core/logs/ZVGdb.h"
#include "game/AtHand.h"
#include "game/player/PlayerManager.h"
#include "inventory/items/Item.h"
#include "net/requests/BaseServerData.h"
#include "net/requests/Reply.h"

namespace {

// The current platform decides first, then the portal's id if it has one, and "-1" is the last
// resort.
std::string channelId() {
  if (QuvSP::IPlatform* const store = QuvSP::IPlatform::Current()) return store->ChannelId();
  return QuvSP::portalChannelId().value_or("-1");
}

}  // namespace

DESCRIBE(DailyLoginRewardEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<DailyLoginRewardEvent::Rewards> DailyLoginRewardEvent::RecvReward() {
  return recordOf<Rewards>(RecvData());
}

DESCRIBE(DailyLoginRewardEvent::Rewards) { FIELDS(code, day, time, interval, achieve); }

DESCRIBE(DailyReceiveRewardEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<DailyReceiveRewardEvent::Rewards> DailyReceiveRewardEvent::RecvReward() {
  return recordOf<Rewards>(RecvData());
}

DESCRIBE(DailyReceiveRewardEvent::Rewards) { FIELDS(code, gold, oil, gem, items); }

DESCRIBE(RewardCodeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void RewardCodeEvent::setData(const std::string& code) {
  addJsonData("cd_key", code);
  addJsonData("site_id", ServerConfig::IntSiteID());
  addJsonData("channel_id", channelId());
}

void RewardCodeEvent::getData() { ZVTools::ZVGdb::L("RewardCodeEvent: ", JsonValue(*RecvData())); }

std::shared_ptr<QuvData::BaseServerData> RewardCodeEvent::Data() {
  return recordOf<QuvData::BaseServerData>(RecvData());
}

// Reads the code directly from the reply, without building the record that Data returns.
int RewardCodeEvent::getResult() { return jsToInt(partOf(RecvData(), "code")); }

DESCRIBE(GetNextAwardTimeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetNextAwardTimeEvent::getData() {
  PlayerManager& players = *PlayerManager::instance();
  const int now = serverNow();
  if (CodeErr() != 0) {  // a time that has passed would be asked for again each second
    // Future times survive a failed request: with now at 1000, a stored 900 becomes -1 but 1200
    // stays. The pet time is left alone.
    for (int* const time : {&players.PlayerRankAwardTime, &players.EmpireRankAwardTime,
                            &players.CaesarRankAwardTime}) {
      if (*time < now) *time = -1;
    }
    return;
  }
  const auto time = [&](const char* key) { return jsToInt(partOf(RecvData(), key)); };
  // A time equal to now still counts as coming: at 1000, 999 gives -1 and 1000 is kept. Only the
  // player and union times pass through this; the others are stored as received.
  const auto coming = [&](const char* key) { return time(key) < now ? -1 : time(key); };
  players.PlayerRankAwardTime = coming("player");
  players.EmpireRankAwardTime = coming("union");
  players.CaesarRankAwardTime = time("caesar");
  players.PetRankAwardTime = time("pet");
  players.CaesarReqiredPoint = time("caesar_point");
}
