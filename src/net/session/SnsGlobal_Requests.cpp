// Requests of one step that all screens share, the filter for bad words, and the conversion of
// server maps into the shapes that the local readers expect.
#include "api/items/BuyItemEvent.h"
#include "api/messages/SendReportEvent.h"
#include "api/player/GetAllMissionsEvent.h"
#include "api/player/SetRoleVatEvent.h"
#include "battle_session/BattleKinds.h"
#include "battle_session/requests/ChangeStatusEvent.h"
#include "config/shop/BanConfManager.h"
#include "core/logs/ZVGdb.h"
#include "game/AtHand.h"
#include "game/layouts/LayoutEntry.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/SceneManager.h"
#include "net/requests/AskBackend.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "social/profile/FeedbackData.h"

namespace {

// Only when there is something to send.
template <class T, class... Args>
void upload(Args... args) {
  // The arguments go on to setData, and its result decides: on false the event is dropped here and
  // nothing enters the send queue.
  const auto evt = std::make_shared<T>();
  if (evt->setData(args...)) ZVSnsProxy::Instance()->addToSendQueue(evt);
}

// Both battle-end calls below come through here and differ in isPlayer. The current kind of battle
// supplies the request, so no switch over the kinds is needed.
void endStatus(bool isPlayer) {
  SnsGameManager* const session = SnsGameManager::instance();
  const std::shared_ptr<ChangeStatusEvent> evt = BattleKind::now().requests.end();
  // The session is tested before its flag is read, so without a session the event is told that
  // this is no world battle.
  evt->setData(US_Offline, isPlayer, session && session->isWorldBattle);
  askInBackground(session, evt, [session](const auto& ended) { session->OnOpponentLeft(*ended); });
}

// Keeps the values that are maps holding the marker, and drops the keys they were stored under.
// With marker "battle_id" and name "logs", {"a": {"battle_id": 7}, "code": 0} becomes {"logs":
// [{"battle_id": 7}]}. Without a match the name is still there, with an empty list.
JsonMap entriesWith(const JsonMap& serverFormat, const char* marker, const char* name) {
  JsonList entries;
  for (const auto& [key, value] : serverFormat) {
    if (value.map() && value.map()->contains(marker)) entries.push_back(value);
  }
  return {{name, std::move(entries)}};
}

}  // namespace

void SnsGlobal::SetPlayerOfflineStatus() { endStatus(true); }

void SnsGlobal::SetOpponentBattleEndStatus() {
  endStatus(false);
  // The mission data follows the status request, and only where a session exists.
  if (SnsGameManager* session = SnsGameManager::instance()) session->SendMissionDataOnly();
}

void SnsGlobal::SetOpponentShield(int time) {
  // The event gets the moment of the end, not a length: at server time 1000.4 a shield of 60 goes
  // out as 1060.
  askForListeners(requestWith<ChangeShieldEvent>(false, num::round(GetServerTime() + time)));
}

void SnsGlobal::SetPlayerShield(int time) {
  const int running = player().GetShieldTime();
  // A shield still running is prolonged from its own end: with server time 1000 and an end at
  // 1500, 60 more gives 1560. One that has run out, or ends exactly now, starts afresh and gives
  // 1060.
  const int end = GetServerTime() < running ? running + time : num::round(GetServerTime() + time);
  ZVTools::ZVGdb::L(end);
  player().SetShieldTime(end);
}

void SnsGlobal::ClearPlayerShield() { player().SetShieldTime(0); }

void SnsGlobal::SetOpponentRoleVar() {
  // MessageNeedReset and endPlay raise this flag, and from then until reset() lowers it nothing is
  // uploaded here.
  if (!*isInResetMode) upload<SetRoleVatEvent>(false);
}

// Like the two calls below it passes no arguments, so the event alone decides in setData whether
// there is something to send.
void SnsGlobal::UpdataMissionStatus() { upload<SetMissionEvent>(); }

void SnsGlobal::UpdataNewerMissionStatus() { upload<SetNewerMissionsEvent>(); }

void SnsGlobal::UpdateItemStatus() { upload<SetItemEvent>(); }

void SnsGlobal::InitFeedBack() { GetReports(); }

void SnsGlobal::GetReports() { askForListeners(requestWith<GetReportsEvent>()); }

void SnsGlobal::SendReport(int type, const std::string& feedback, const std::string& deviceID,
                           const std::string& nickName) {
  askBackendForAnyAnswer(requestWith<SendReportEvent>(type, feedback, deviceID, nickName));
}

int SnsGlobal::GetUnreadReportNum() const {
  const auto& reports = PlayerManager::instance()->feedbackDataList;
  // Both conditions must hold: a report that has not been dealt with does not count, read or not.
  return int(std::count_if(reports.begin(), reports.end(),
                           [](const auto& report) { return report->isDealed && !report->isRead; }));
}

bool SnsGlobal::ContainsBanString(const std::string& input) const {
  return Conf::BanConfManager::Instance()->ContainsBanString(input);
}

std::string SnsGlobal::CheckBanString(const std::string& input) const {
  return Conf::BanConfManager::Instance()->GetBanStringEx(input, false);
}

// A base in which something cannot be read is marked with the highest number of such a building:
// what it lacks must not cost the player more, and nothing new may take that place on the server.
JsonMap SnsGlobal::ToLocalBuildFormat(const JsonMap& serverFormat) const {
  JsonList buildings;
  // -1 stands for "nothing damaged". It has to lie below 0, because 0 is a possible mark after the
  // clamp.
  int damaged = -1;
  for (const auto& [key, value] : serverFormat) {
    // Sound buildings lose their key. The key matters only for an unreadable entry, and if it is
    // no number either, the entry is left out without a log line.
    if (value.map() && LayoutEntry::isSound(*value.map())) {
      buildings.push_back(value);
    } else if (int id = 0; text::parse(key, id)) {
      Log::error("building {} of a base cannot be read: {:?}", key,
                 text::cut(ZVSnsProxy::jsonEncode(value), 0, 100));
      // The clamp keeps an odd key from pushing the mark out of range: -5 counts as 0, and
      // anything above RALLY_POINT_UID_MIN counts as that limit. Of the unreadable keys 12 and 40,
      // 40 remains.
      damaged = std::max(damaged, num::clamp(id, 0, SceneManager::RALLY_POINT_UID_MIN));
    }
  }
  JsonMap local{{"map", std::move(buildings)}};
  // The entry is absent when no mark was set, so readers must not expect it in each base.
  if (damaged >= 0) local["damaged"] = damaged;
  return local;
}

JsonMap SnsGlobal::ToLocalBattleResultFormat(const JsonMap& serverFormat) const {
  const JsonMap local = entriesWith(serverFormat, "battle_id", "logs");
  ZVTools::ZVGdb::L(local);
  return local;
}

JsonMap SnsGlobal::ToLocalBattleLogFormat(const JsonMap& serverFormat) const {
  return entriesWith(serverFormat, "act_type", "playdata");
}

JsonMap SnsGlobal::ToLocalPlayerRankFormat(const JsonMap& serverFormat) const {
  const JsonMap local = entriesWith(serverFormat, "achieve_point", "playerRank");
  ZVTools::ZVGdb::L(local);
  return local;
}

// A missing "ret" counts as a refusal, but one that get<bool> does not accept throws, so callers
// have to be ready for both.
bool SnsGlobal::CheckSnsRetData(const JsonMap& hs) {
  const JsonValue* ret = hs.find("ret");
  if (!ret) return false;
  if (const bool* ok = ret->get<bool>()) return *ok;
  throw std::invalid_argument("the reply's \"ret\" is no truth value: " + ret->text());
}
