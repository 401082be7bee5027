// What the level of the town centre allows: how many buildings of each kind may stand, up to which
// level they go (troops and spells too), and which player level its own next upgrade needs.
#pragma once

#include "config/core/BaseConf.h"
#include "game/objects/QELObjectID.h"

namespace Conf {

struct BuildingLimitedConf {
  int level = 0;  // of the town centre
  int allowCount = 0;
  int allowLevel = 0;
  int upgrade_required_player_level = 0;  // of the town centre only
  DESCRIBED(BuildingLimitedConf)
};

struct BuildingCountConf {
  QELObjectID objectID = BID_TownCenter;
  QELObjectID id = BID_TownCenter;        // the same
  Rows<BuildingLimitedConf> allowCounts;  // from town centre level 1 on

  int Count(int townLevel) const;
  // At the present level of the player's town centre.
  int Count() const;
  bool IsMax() const;       // no level allows more
  int Requirement() const;  // the next level that allows more
  int RequiredPlayerLevel(int townLevel) const;

 private:
  const BuildingLimitedConf& RowOf(int townLevel) const;  // the nearest one
  DESCRIBED(BuildingCountConf)
};

class TownLimitedConfManager : public BaseConf<TownLimitedConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_client_townlevel";

  Rows<BuildingCountConf> townLimitedCfgs;

  void ParseServerConf(const std::string& bts) override;

  std::shared_ptr<BuildingCountConf> GetData(QELObjectID id);
  std::shared_ptr<BuildingCountConf> GetConf(QELObjectID id) { return GetData(id); }
  int GetMaxLevel(QELObjectID id);
  int GetBuildingMaxUpgradeLevel(QELObjectID id);
  int GetBuildingTownLevel(QELObjectID id, int level);  // the first that allows this level
  int GetRequiredPlayerLevel(QELObjectID id, int townLevel);

 private:
  DESCRIBED(TownLimitedConfManager)
};

}  // namespace Conf
