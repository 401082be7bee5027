/*
 * Asks for three player leaderboards through the same server call, told apart by the number under
 * "type", and stores each in its own list of the player manager. setData fills the request before
 * it is sent, and getData replaces the old list once the reply is there. Rows are inserted one by
 * one by rank, so the result is sorted whatever order the server used.
 */
#include "api/alliance/LBGetTopEvent.h"

#include "alliance/guild/GuildRankData.h"
#include "game/player/PlayerManager.h"
#include "net/requests/Reply.h"
#include "net/session/SnsGlobal.h"

namespace {

using Ranking = std::vector<std::shared_ptr<PlayerRankData>>;

// The binary search needs a list already sorted by Rank, which holds because each reading starts
// from an empty one. Equal ranks keep their order of arrival: into 1, 2, 2, 5 a new 2 goes right
// before the 5.
void insertRow(Ranking& ranking, const std::shared_ptr<PlayerRankData>& row) {
  const auto worse = std::ranges::upper_bound(ranking, row->Rank, {},
                                              [](const auto& other) { return other->Rank; });
  ranking.insert(worse, row);
}

void readRanking(Ranking& ranking, const std::shared_ptr<JsonMap>& reply) {
  ranking.clear();
  if (!reply) return;
  const JsonValue rows = SnsGlobal::instance()->ToLocalPlayerRankFormat(*reply).get("playerRank");
  if (!rows.list()) return;
  for (const JsonValue& row : *rows.list()) insertRow(ranking, recordOf<PlayerRankData>(row));
}

}  // namespace

DESCRIBE(LBGetTopEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void LBGetTopEvent::setData(int max) {
  addJsonData("start", 0);
  addJsonData("end", max);
  addJsonData("type", 1);
}

void LBGetTopEvent::getData() { readRanking(PlayerManager::instance()->playerRank, RecvData()); }

DESCRIBE(LBGetTopWorldEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void LBGetTopWorldEvent::setData(int max) {
  addJsonData("start", 0);
  addJsonData("end", max);
  addJsonData("type", 4);
}

void LBGetTopWorldEvent::getData() {
  readRanking(PlayerManager::instance()->worldRank, RecvData());
}

DESCRIBE(LBTopCaesarEvent, ZVSnsEvent) { CONSTANTS(api_name, CaesarType); }

void LBTopCaesarEvent::setData(int max) {
  addJsonData("start", 0);
  addJsonData("end", max);
  addJsonData("type", 3);
}

void LBTopCaesarEvent::getData() {
  Ranking& ranking = PlayerManager::instance()->caesarRank;
  ranking.clear();
  if (!RecvData()) return;
  // This reply has its rows under the keys "0", "1", "2" and so on, not in a list. The first gap
  // ends the loop: of "0", "1" and "3", the last is not read.
  for (int i = 0; RecvData()->contains(std::to_string(i)); ++i) {
    insertRow(ranking, recordOf<PlayerRankData>(RecvData()->get(std::to_string(i))));
  }
}
