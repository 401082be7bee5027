// The lists of alliances and players that the alliance window shows.
#include "alliance/guild/EmpireDataCache.h"
#include "alliance/guild/GuildDetailData.h"
#include "alliance/guild/GuildInfoData.h"
#include "alliance/guild/GuildManager.h"
#include "alliance/guild/UnionBuyStar.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "api/alliance/GetRandomUnionsEvent.h"
#include "api/alliance/LBGetTopEvent.h"
#include "api/alliance/UnionOpEvent.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "net/requests/AskBackend.h"

// Only one list is asked for at a time: while the request in mAsked is still awaited, nothing is
// sent and false is returned. mAsked is set before sending, so the next call already finds it.
template <class Request, class Function>
bool GuildManager::AskForList(const std::shared_ptr<Request>& list, Function answered) {
  if (isAwaited(mAsked)) return false;
  mAsked = list;
  list->WhenRefused({this, [this] { listRefused(); }});
  askInBackground(this, list, answered);
  return true;
}

// The operation is announced after a refusal too, though getData then isn't called. A listener
// must not take the announcement as proof of new data.
template <class Request>
bool GuildManager::FillList(const std::shared_ptr<Request>& list, GuildOperate operation) {
  return AskForList(list, [this, operation](const auto& answered) {
    tellRefusal(*answered);
    if (answered->code == ServerErrorCode::OK) answered->getData();
    guildOperateCompleteDelegate(operation);
  });
}

bool GuildManager::GetGuildList() {
  return FillList(requestWith<GetTopUnionsEvent>(0, MAX_NUM), GuildOperate::GetGuildList);
}

bool GuildManager::GetPlayerList() {
  return FillList(requestWith<LBGetTopEvent>(MAX_NUM), GuildOperate::GetPlayerList);
}

// Announced as GetPlayerList, like the player and Caesar lists, so the operation alone does not
// tell a listener which of the three was filled.
bool GuildManager::GetWorldList() {
  return FillList(requestWith<LBGetTopWorldEvent>(MAX_NUM), GuildOperate::GetPlayerList);
}

bool GuildManager::GetCaesarList() {
  return FillList(requestWith<LBTopCaesarEvent>(MAX_NUM), GuildOperate::GetPlayerList);
}

bool GuildManager::GetCanJoinGuildList() {
  return FillList(requestWith<GetRandomUnionsEvent>(MAX_NUM), GuildOperate::GetCanJoinGuildList);
}

bool GuildManager::SearchGuild(const std::string& name, int limit) {
  // FillList returns false while another list is awaited, and then the earlier search results
  // stay.
  const bool asked =
      FillList(requestWith<GetUnionsWithNameEvent>(name, limit), GuildOperate::SearchGuild);
  // What another name has found is no result of this one, also when it is refused.
  if (asked) PlayerManager::instance()->guildSearch.clear();
  return asked;
}

// The limit is ignored: MAX_NUM is asked for whatever the caller passes.
bool GuildManager::GetInvitePlayerList(int /*limit*/) {
  return FillList(requestWith<GetRandomPlayers>(MAX_NUM), GuildOperate::GetInvitePlayerList);
}

// Other members may have changed the player's alliance.
void GuildManager::TakeOwn(const GuildDetailData& told, const JsonValue& banner) {
  GuildInfoData& own = *player().GuildInfo;
  own.Description = told.Description;
  own.RequirementId = told.RequirementId;
  // std::exchange stores the new level and returns the old one. From 4 to 5 the test is 4 < 5 and
  // the challenges are refreshed; when 5 is told again, 5 < 5 is false.
  const bool opensChallenges = std::exchange(own.Level, told.Level) < told.Level;
  if (opensChallenges) QuvGameManager::instance()->empireAndRankUI->ChallengesRefreshed();
  // A reply without a flag leaves both the banner id and the badge on the castle as they are.
  if (!banner.isNone()) {
    own.BannerId = ZVSnsEvent::jsEmptyToInt(banner);
    ShowBanner();
  }
  EmpireDataCache::CacheData(own, told);  // also when another page than its own has asked
}

bool GuildManager::GetGuildMembers(const std::string& guildID) {
  const auto request = std::make_shared<UnionOpEvent>();
  request->setDataGetNumbers(guildID);
  return AskForList(request, [this](const auto& members) {
    // A failed reply ends here, without announcing the operation.
    if (!members->getData()) return tellRefusal(*members);
    // Any alliance can be looked up, but only the page of the player's own may change GuildInfo.
    // The ids are compared without regard to case.
    if (text::equalsIgnoringCase(members->GuildId, player().GuildInfo->GuildID)) {
      TakeOwn(*PlayerManager::instance()->guildDetail, members->LuaRecvData()->get("flag"));
    }
    guildOperateCompleteDelegate(GuildOperate::GetGuildMemberList);
  });
}
