// What each building counts at each level. The sum over a base is the experience of its owner, and
// so decides the player's level.
#pragma once

#include "config/core/BaseConf.h"
#include "game/objects/QELObjectID.h"

class SceneManager;

namespace Conf {

struct GeninusFactorUpgradeConf {
  int value = 0;
  DESCRIBED(GeninusFactorUpgradeConf)
};

struct GeninusFactorConf {
  QELObjectID id = AID_Titan;
  Rows<GeninusFactorUpgradeConf> values;  // from level 1 on
  float rate = 0;
  DESCRIBED(GeninusFactorConf)
};

class ArmoyTalentConfManager : public BaseConf<ArmoyTalentConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_client_armoytalents";

  void ParseServerConf(const std::string& bts) override;

  std::shared_ptr<GeninusFactorConf> GetFactor(QELObjectID id);
  float GetRate(QELObjectID id);
  float GetValue(QELObjectID id, int level);
  int GetTalent(QELObjectID oid, int level);
  int CulculateDefenceBuildingPoint(SceneManager* scene);  // of all its buildings

 private:
  Dictionary<QELObjectID, std::shared_ptr<GeninusFactorConf>> mTalentsDict;
  DESCRIBED(ArmoyTalentConfManager)
};

}  // namespace Conf
