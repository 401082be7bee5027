/*
 * Names the fields of each spell's row and of its level rows for reflection; the derived rows name
 * their base, which holds what all spells share. Three columns pack a list into one string, and
 * their getters hand a parser to a Parsed member and return a reference into what it keeps.
 */
#include "config/units/MagicBaseConf.h"

#include "config/buildings/BuildingConf.h"
#include "core/json/JsonDataReflector.h"
#include "net/requests/ZVSnsProxy.h"

namespace Conf {

DESCRIBE(MagicBaseConf) {
  FIELDS(id, enable, name, m_TrainingTime, maxBuild, alchemyLevel, effectRange, effectInterval,
         effectTimes);
}

DESCRIBE(MagicUpgradeConf) {
  FIELDS(laboratoryLevel, upgradeTimeDay, upgradeTimeHour, upgradeTimeMinute, trainingResource,
         upgradeResource, trainingCost, upgradeCost);
}

DESCRIBE(OffPosition) { FIELDS(offX, offY); }

DESCRIBE(LightingPos) { FIELDS(offPositions); }

DESCRIBE(MagLightingUpgradeConf, MagicUpgradeConf) { FIELDS(perDamage); }

DESCRIBE(MagLightingConf, MagicBaseConf) { FIELDS(effectRandomRange, LightingPos, upgradeData); }

// Inside this class LightingPos is the JSON string, so the struct of that name needs its Conf::
// qualifier.
const std::vector<Conf::LightingPos>& MagLightingConf::LightingPoses() const {
  return mPoses.get([this] {
    return VqJson::JsonDataReflector::Instance()
        ->getCustomGenericObjectFromArray<std::vector<Conf::LightingPos>>(
            ZVSnsProxy::jsonDecode(LightingPos));
  });
}

DESCRIBE(MagHealUpgradeConf, MagicUpgradeConf) { FIELDS(perHeal); }

DESCRIBE(MagHealConf, MagicBaseConf) { FIELDS(upgradeData); }

DESCRIBE(MagRageUpgradeConf, MagicUpgradeConf) { FIELDS(attackScale, speedPlus); }

DESCRIBE(MagRageConf, MagicBaseConf) { FIELDS(upgradeData); }

DESCRIBE(MagJumpUpgradeConf, MagicUpgradeConf) { FIELDS(lastSeconds); }

DESCRIBE(MagJumpConf, MagicBaseConf) { FIELDS(upgradeData); }

DESCRIBE(MagFrozeUpgradeConf, MagicUpgradeConf) { FIELDS(lastSeconds, speedPlus); }

DESCRIBE(MagFrozeConf, MagicBaseConf) { FIELDS(upgradeData); }

DESCRIBE(MagEarthquakeUpgradeConf, MagicUpgradeConf) {
  FIELDS(innerDamage, outerDamage, innerWallDamage, outerWallDamage);
}

DESCRIBE(MagEarthquakeConf, MagicBaseConf) {
  FIELDS(damageReduce, immunityBuilding, innerCycle, outerCycle, upgradeData);
}

const std::vector<QELObjectID>& MagEarthquakeConf::immunityID() const {
  return mImmunityIDs.get([this] { return BuildingConf::SplitIds(immunityBuilding); });
}

// With "1|0.5|0.2", times 0 gives 1, times 1 gives 0.5, and 2 or more stays at 0.2; negative times
// count as 0.
float MagEarthquakeConf::DamageReduceByTime(int times) const {
  const std::vector<float>& factors = mDamageReduces.get([this] {
    std::vector<float> read;
    for (const std::string& word : text::split(damageReduce, '|')) {
      float factor = 0;
      if (word.empty()) continue;
      // A word that is no number becomes 0 and keeps its place, while an empty one is dropped and
      // later factors move up.
      if (!text::parse(word, factor)) factor = 0;
      read.push_back(factor);
    }
    return read;
  });
  // No factors means undiminished damage; the clamp below also needs at least one entry.
  if (factors.empty()) return 1;
  return factors[num::clamp(times, 0, static_cast<int>(factors.size()) - 1)];
}

}  // namespace Conf
