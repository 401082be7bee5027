/*
 * Turns the server's rows into one factor per object id and computes points from them. A talent is
 * the value at a level times the factor's rate, and CulculateDefenceBuildingPoint adds up the
 * talents of a scene's buildings.
 */
#include "config/units/ArmoyTalentConfManager.h"

#include "config/buildings/BuildingConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/core/TableFile.h"
#include "game/objects/QELObject.h"
#include "game/scenes/SceneManager.h"

namespace Conf {

DESCRIBE(GeninusFactorUpgradeConf) { FIELDS(value); }

DESCRIBE(GeninusFactorConf) { FIELDS(id, values, rate); }

DESCRIBE(ArmoyTalentConfManager, Conf::AConf) {}

void ArmoyTalentConfManager::ParseServerConf(const std::string& bts) {
  // Without this, ids that a new table no longer lists would keep their old factors.
  mTalentsDict.clear();
  for (const TableRow& row : DecodeRows(bts)) {
    QELObjectID id = ID_None;
    if (row.word("id").empty() || !ReadKey(row, "id", id)) continue;
    // Rows with the same id fill the same object; only the first one creates it.
    std::shared_ptr<GeninusFactorConf>& factor = mTalentsDict[id];
    if (!factor) factor = std::make_shared<GeninusFactorConf>();
    CopyCombatDataToObject(row, factor, typeOf<GeninusFactorUpgradeConf>());
  }
}

std::shared_ptr<GeninusFactorConf> ArmoyTalentConfManager::GetFactor(QELObjectID id) {
  return mTalentsDict.get(id);
}

float ArmoyTalentConfManager::GetRate(QELObjectID id) {
  const std::shared_ptr<GeninusFactorConf> factor = GetFactor(id);
  return factor ? factor->rate : 0;
}

// A level above the table takes the last entry: with 3 values, level 5 reads index 2.
float ArmoyTalentConfManager::GetValue(QELObjectID id, int level) {
  const std::shared_ptr<GeninusFactorConf> factor = GetFactor(id);
  if (!factor || factor->values.empty() || level < 1) return 0;
  return factor->values[std::min(level, static_cast<int>(factor->values.size())) - 1]->value;
}

int ArmoyTalentConfManager::GetTalent(QELObjectID oid, int level) {
  return num::toInt(GetValue(oid, level) * GetRate(oid));
}

int ArmoyTalentConfManager::CulculateDefenceBuildingPoint(SceneManager* scene) {
  // 64 bits keep the sum from overflowing before it is capped: two talents of 2,000,000,000 make
  // 4,000,000,000, which comes back as 2,147,483,647.
  std::int64_t sum = 0;
  for (const auto& [id, factor] : mTalentsDict) {
    // Ids that are not in the building table count nothing.
    if (!BuildingConfManager::Instance()->GetData(id)) continue;
    for (const Ref<QELObject>& building : scene->GetBuilding(id)) {
      // Buildings below level 1 are left out, and a negative talent counts as 0 instead of
      // lowering the sum.
      if (building && building->level() >= 1) sum += std::max(0, GetTalent(id, building->level()));
    }
  }
  // It is kept for good, and no login takes less than nothing.
  return int(std::min<std::int64_t>(sum, INT_MAX));
}

}  // namespace Conf
