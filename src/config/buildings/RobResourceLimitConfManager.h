// How much an attacker can take from a base, by the town centres of both sides.
#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

enum class RobSk : int { Percent = 0, WorldBattle = 1, Normal = 2 };

struct RobBaseConf {
  RobSk type = RobSk::Percent;
  DESCRIBED(RobBaseConf)
};

struct PercentConf : RobBaseConf {
  float limitPercent = 0;
  DESCRIBED(PercentConf)
};

struct WorldBattleLimitConf : RobBaseConf {
  int townLevel = 0;
  float returnPercent = 0;  // what the defender gets back
  DESCRIBED(WorldBattleLimitConf)
};

struct RobResourceConf : RobBaseConf {
  int garageRobMaxCount = 0, collectorRobMaxCount = 0;  // buildings that can be robbed
  int limitPercentsTownMap = 0;                         // the class of this town centre's level
  DESCRIBED(RobResourceConf)
};

class RobResourceLimitConfManager : public BaseConf<RobResourceLimitConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_client_robresourcelimit";

  void ParseServerConf(const std::string& bts) override;

  // The difference is the attacker's class less the defender's.
  float GetLimitPercent(int levelDifference);
  float GetReturnPercentByTLevel(int townLevel);
  int GetGarageMaxCount(int townLevel);
  int GetCollectorMaxCount(int townLevel);
  int GetLimitPercentsTownMap(int townLevel);

 private:
  Rows<PercentConf> cnf_percent_cnfs;         // by level difference
  Rows<WorldBattleLimitConf> cnf_world_cnfs;  // by their own level
  Rows<RobResourceConf> cnf_rob_cnfs;         // from town centre level 1 on
  DESCRIBED(RobResourceLimitConfManager)
};

}  // namespace Conf
