/*
 * Asks for lists of alliances and turns the replies into rows for the player manager. The setData
 * methods add the request parameters; the getData methods check the reply's ret and let readRows
 * refill guildJoin, guildSearch or guildRank. Rows are built by joinRow or rankRow, which share
 * seenRow for the common fields, and are passed on to EmpireDataCache as well.
 */
#include "api/alliance/GetRandomUnionsEvent.h"

#include "alliance/guild/EmpireDataCache.h"
#include "alliance/guild/GuildRankData.h"
#include "game/player/PlayerManager.h"
#include "net/requests/Reply.h"

namespace {

// Works for any row type that has these seven members. The keys differ from the member names, for
// example repute fills ReputationPoint and flag fills BannerId.
template <class Row>
std::shared_ptr<Row> seenRow(const JsonMap& record) {
  const auto number = [&](const char* key) { return ZVSnsEvent::jsEmptyToInt(record.get(key)); };
  auto row = std::make_shared<Row>();
  row->GuildID = ZVSnsEvent::jsToString(record.get("union_id"));
  row->GuildName = ZVSnsEvent::jsToString(record.get("name"));
  row->ReputationPoint = number("repute");
  row->MemberCount = number("cur_num");
  row->MaxCount = number("max_num");
  row->BannerId = number("flag");
  row->Level = number("level");
  return row;
}

std::shared_ptr<GuildJoinData> joinRow(const JsonMap& record) {
  auto row = seenRow<GuildJoinData>(record);
  row->RequirementId = ZVSnsEvent::jsEmptyToInt(record.get("restriction"));
  return row;
}

std::shared_ptr<GuildRankData> rankRow(const JsonMap& record) {
  auto row = seenRow<GuildRankData>(record);
  row->Rank = ZVSnsEvent::jsEmptyToInt(record.get("rank"));
  const int before = ZVSnsEvent::jsEmptyToInt(record.get("s_rank"));
  // A former rank is raised by one, but -1 is kept as a mark of its own: 0 becomes 1, 4 becomes 5
  // and -1 stays -1. Without the test it would turn into 0.
  row->OldRank = before == -1 ? -1 : before + 1;
  return row;
}

// Empties the list before looking at the reply, so a reply without a list of unions leaves no
// rows. Entries that are not maps are skipped, which can make the result shorter than the reply.
template <class Row>
void readRows(std::vector<std::shared_ptr<Row>>& rows, const std::shared_ptr<JsonMap>& reply,
              std::shared_ptr<Row> (*read)(const JsonMap&)) {
  rows.clear();
  const JsonValue unions = partOf(reply, "unions");
  if (!unions.list()) return;
  for (const JsonValue& record : *unions.list()) {
    if (!record.map()) continue;
    rows.push_back(read(*record.map()));
    EmpireDataCache::CacheData(*rows.back());
  }
}

}  // namespace

DESCRIBE(GetRandomUnionsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetRandomUnionsEvent::setData(int limit) { addJsonData("number", limit); }

bool GetRandomUnionsEvent::getData() {
  // Returns before readRows, so a refusal leaves the earlier rows in guildJoin.
  if (!GetJsonBool(partOf(RecvData(), "ret"))) return false;
  readRows(PlayerManager::instance()->guildJoin, RecvData(), joinRow);
  return true;
}

DESCRIBE(GetUnionsWithNameEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetUnionsWithNameEvent::setData(const std::string& searchName, int limit) {
  addJsonData("name", searchName);
  addJsonData("number", limit);
}

bool GetUnionsWithNameEvent::getData() {
  // Cleared ahead of the ret check, unlike in the other two events, so that a refused search
  // doesn't leave the hits of an earlier name.
  PlayerManager::instance()->guildSearch.clear();
  if (!GetJsonBool(partOf(RecvData(), "ret"))) return false;
  readRows(PlayerManager::instance()->guildSearch, RecvData(), joinRow);
  return true;
}

DESCRIBE(GetTopUnionsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The first argument has no effect: a call with 10 and 20 sends start 0 and end 20.
void GetTopUnionsEvent::setData(int /*start*/, int num) {
  addJsonData("start", 0);
  addJsonData("end", num);
  addJsonData("type", 2);
}

bool GetTopUnionsEvent::getData() {
  if (!GetJsonBool(partOf(RecvData(), "ret"))) return false;
  readRows(PlayerManager::instance()->guildRank, RecvData(), rankRow);
  return true;
}
