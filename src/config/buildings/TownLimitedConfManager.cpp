/*
 * Answers what a town centre level permits for each kind of object. ParseServerConf gathers the
 * table's rows by object id, one BuildingCountConf for each id with its rows in table order. Count
 * questions go through RowOf, which treats the position as the town level, so the rows must run
 * upward from level 1. Calls without a level use the present town centre.
 */
#include "config/buildings/TownLimitedConfManager.h"

#include "base/buildings/TownCenter.h"
#include "base/scene/BuildSceneManager.h"
#include "config/core/TableFile.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/player/PlayerData.h"

namespace Conf {

DESCRIBE(BuildingLimitedConf) {
  FIELDS(level, allowCount, allowLevel, upgrade_required_player_level);
}

DESCRIBE(BuildingCountConf) { FIELDS(objectID, id, allowCounts); }

namespace {

// The town centre standing in the player's city comes first; the stored player data serves when
// there is no city or no town centre in it.
int presentTownLevel() {
  const Ref<BuildSceneManager> city = ownCity();
  const Ref<TownCenter> town = city ? city->townCenter() : nullptr;
  return town ? town->level() : player().GetTownCenterLevel();
}

}  // namespace

// Levels outside the table take the nearest end: with ten rows, level 0 reads the first and level
// 12 the last. An empty table gives a static row of zeros, so the returned reference stays valid.
const BuildingLimitedConf& BuildingCountConf::RowOf(int townLevel) const {
  static const BuildingLimitedConf none;
  if (allowCounts.empty()) return none;
  return *allowCounts[num::clamp(townLevel, 1, static_cast<int>(allowCounts.size())) - 1];
}

int BuildingCountConf::Count(int townLevel) const { return RowOf(townLevel).allowCount; }

int BuildingCountConf::Count() const { return Count(presentTownLevel()); }

// Compares the present count with that of the last row. With no rows both are 0, so the answer is
// true.
bool BuildingCountConf::IsMax() const {
  return Count() == RowOf(static_cast<int>(allowCounts.size())).allowCount;
}

// With counts 1, 1, 2, 2 and town level 1, the result is 3. At level 3 no later row allows more,
// so the result is merely 4; it names a real gain only while IsMax is false.
int BuildingCountConf::Requirement() const {
  const int last = static_cast<int>(allowCounts.size());
  // The upper bound is at least 1, which keeps the clamp range valid when there are no rows.
  const int present = num::clamp(presentTownLevel(), 1, std::max(1, last));
  for (int level = present; level <= last; ++level) {
    if (RowOf(level).allowCount > RowOf(present).allowCount) return level;
  }
  return present + 1;
}

int BuildingCountConf::RequiredPlayerLevel(int townLevel) const {
  return RowOf(townLevel).upgrade_required_player_level;
}

DESCRIBE(TownLimitedConfManager, Conf::AConf) { FIELDS(townLimitedCfgs); }

void TownLimitedConfManager::ParseServerConf(const std::string& bts) {
  townLimitedCfgs.clear();
  for (const TableRow& row : DecodeRows(bts)) {
    QELObjectID id = ID_None;
    if (!ReadKey(row, "id", id)) continue;
    std::shared_ptr<BuildingCountConf> kind = GetData(id);
    // Only the first row of an id makes a new kind; later rows add to it.
    if (!kind) townLimitedCfgs.push_back(kind = std::make_shared<BuildingCountConf>());
    CopyCombatDataToObject(row, kind, typeOf<BuildingLimitedConf>());
    // GetData searches by this field. Without it a new kind could keep the default BID_TownCenter,
    // and the next row of the same id would not find it.
    kind->objectID = id;
  }
}

std::shared_ptr<BuildingCountConf> TownLimitedConfManager::GetData(QELObjectID id) {
  return Find<&BuildingCountConf::objectID>(townLimitedCfgs, id);
}

int TownLimitedConfManager::GetMaxLevel(QELObjectID id) {
  const std::shared_ptr<BuildingCountConf> kind = GetData(id);
  return kind ? static_cast<int>(kind->allowCounts.size()) - 1 : 0;
}

// The last row holds the answer only if the rows rise with the town level.
int TownLimitedConfManager::GetBuildingMaxUpgradeLevel(QELObjectID id) {
  const std::shared_ptr<BuildingCountConf> kind = GetData(id);
  return kind ? kind->allowCounts.back()->allowLevel : 0;
}

// With allowed levels 1, 3 and 5 at town levels 1 to 3, level 4 needs town level 3. The result 0
// means either an unknown id or a level that no row allows.
int TownLimitedConfManager::GetBuildingTownLevel(QELObjectID id, int level) {
  const std::shared_ptr<BuildingCountConf> kind = GetData(id);
  if (!kind) return 0;
  for (const std::shared_ptr<BuildingLimitedConf>& row : kind->allowCounts) {
    if (row->allowLevel >= level) return row->level;
  }
  return 0;
}

int TownLimitedConfManager::GetRequiredPlayerLevel(QELObjectID id, int townLevel) {
  // Other ids skip the lookup and get 0, because the player level applies to the town centre
  // alone.
  const std::shared_ptr<BuildingCountConf> kind = id == BID_TownCenter ? GetData(id) : nullptr;
  return kind ? kind->RequiredPlayerLevel(townLevel) : 0;
}

}  // namespace Conf
