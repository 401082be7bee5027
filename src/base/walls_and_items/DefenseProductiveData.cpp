/*
 * Finds the configuration for what a tower was filled with and derives its bonuses from it.
 */
#include "base/walls_and_items/DefenseProductiveData.h"

#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/DefenseProductiveConf.h"

namespace QuvData {

DESCRIBE(DefenseProductiveData) { FIELDS(build_id, fill_type, free_end_time); }

std::shared_ptr<Conf::DefenseProductiveConf> DefenseProductiveData::Cnf() {
  // Looked up once and kept, so SetBuildType and fill_type must be set before the first call. A
  // failed lookup is tried again next time.
  if (!mCfg) {
    mCfg = Conf::BuildingConfManager::Instance()->GetDefenseProductive(mBuildType, fill_type);
  }
  return mCfg;
}

int DefenseProductiveData::AttackVal() {
  // Configured in hundredths: a damage_val of 300 gives 3.
  return Cnf() ? num::toInt(float(mCfg->damage_val) / 100.0f) : 0;
}

int DefenseProductiveData::RangeVal() {
  return Cnf() ? num::toInt(float(mCfg->range_val) / 100.0f) : 0;
}

}  // namespace QuvData
