/*
 * Holds the limits on robbing a base and looks them up by town centre level or level difference.
 * ParseServerConf splits one table by its type column into three lists. The getters read these
 * mostly by position through nearest, so the order of rows in the table matters. Places outside a
 * list fall back to its first or last row.
 */
#include "config/buildings/RobResourceLimitConfManager.h"

#include "config/core/TableFile.h"

namespace Conf {

DESCRIBE_ENUM(RobSk) { MEMBERS(Percent, WorldBattle, Normal); }

DESCRIBE(RobBaseConf) { FIELDS(type); }

DESCRIBE(PercentConf, RobBaseConf) { FIELDS(limitPercent); }

DESCRIBE(WorldBattleLimitConf, RobBaseConf) { FIELDS(townLevel, returnPercent); }

DESCRIBE(RobResourceConf, RobBaseConf) {
  FIELDS(garageRobMaxCount, collectorRobMaxCount, limitPercentsTownMap);
}

DESCRIBE(RobResourceLimitConfManager, Conf::AConf) {}

void RobResourceLimitConfManager::ParseServerConf(const std::string& bts) {
  Dictionary<RobSk, TableRows> rows = SplitRows<RobSk>(DecodeRows(bts), "type");
  cnf_percent_cnfs = ReadRows<PercentConf>(rows[RobSk::Percent]);
  cnf_world_cnfs = ReadRows<WorldBattleLimitConf>(rows[RobSk::WorldBattle]);
  cnf_rob_cnfs = ReadRows<RobResourceConf>(rows[RobSk::Normal]);
}

namespace {

// The nearest row there is; a row of zeros before the table has come.
template <class T>
T nearest(const Rows<T>& rows, int place) {
  // Returning by value lets an empty list yield a fresh row of zeros without a shared default.
  if (rows.empty()) return {};
  // With three rows, place -1 gives row 0 and place 5 gives row 2.
  return *rows[num::clamp(place, 0, static_cast<int>(rows.size()) - 1)];
}

}  // namespace

// The difference is itself the row index, so each negative difference gets the first row.
float RobResourceLimitConfManager::GetLimitPercent(int levelDifference) {
  return nearest(cnf_percent_cnfs, levelDifference).limitPercent;
}

float RobResourceLimitConfManager::GetReturnPercentByTLevel(int townLevel) {
  // These rows are matched by their own townLevel, not by position. If none matches, INT_MAX is
  // clamped to the last row, whatever level was asked for.
  const auto row = Find<&WorldBattleLimitConf::townLevel>(cnf_world_cnfs, townLevel);
  return row ? row->returnPercent : nearest(cnf_world_cnfs, INT_MAX).returnPercent;
}

// Town levels start at 1 and rows at 0, hence the subtraction: level 1 reads row 0, and with five
// rows level 7 still reads row 4.
int RobResourceLimitConfManager::GetGarageMaxCount(int townLevel) {
  return nearest(cnf_rob_cnfs, townLevel - 1).garageRobMaxCount;
}

int RobResourceLimitConfManager::GetCollectorMaxCount(int townLevel) {
  return nearest(cnf_rob_cnfs, townLevel - 1).collectorRobMaxCount;
}

int RobResourceLimitConfManager::GetLimitPercentsTownMap(int townLevel) {
  return nearest(cnf_rob_cnfs, townLevel - 1).limitPercentsTownMap;
}

}  // namespace Conf
