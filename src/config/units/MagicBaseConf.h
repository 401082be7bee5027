// What the table says of a spell: one row for the spell, one for each of its levels. Every spell
// has classes of its own.
#pragma once

#include "config/core/Levels.h"
#include "game/objects/QELObjectID.h"
#include "game/player/Resource.h"

namespace Conf {

struct MagicBaseConf {
  QELObjectID id = BID_TownCenter;
  int enable = -1;   // offered when above 0
  std::string name;  // also that of its icon
  int m_TrainingTime = 0;
  int maxBuild = 0;
  int alchemyLevel = 0;  // that unlocks it
  float effectRange = 0;
  float effectInterval = 0;  // in seconds
  float effectTimes = 0;

  virtual ~MagicBaseConf() = default;
  int trainingTime() const { return m_TrainingTime; }
  DESCRIBED(MagicBaseConf)
};

// A level, with price and time of the research that leads to the next one.
struct MagicUpgradeConf {
  int laboratoryLevel = 0;
  int upgradeTimeDay = 0, upgradeTimeHour = 0, upgradeTimeMinute = 0;
  Resource trainingResource = RESOURCE_Food;
  Resource upgradeResource = RESOURCE_Food;
  int trainingCost = 0;
  int upgradeCost = 0;

  virtual ~MagicUpgradeConf() = default;
  DESCRIBED(MagicUpgradeConf)
};

struct OffPosition {
  float offX = 0, offY = 0;
  DESCRIBED(OffPosition)
};

// One pattern of strikes around the aim.
struct LightingPos {
  std::vector<OffPosition> offPositions;
  DESCRIBED(LightingPos)
};

struct MagLightingUpgradeConf : MagicUpgradeConf {
  int perDamage = 0;  // of one strike
  DESCRIBED(MagLightingUpgradeConf)
};

struct MagLightingConf : MagicBaseConf {
  float effectRandomRange = 0;
  std::string LightingPos;  // the patterns, as JSON
  LevelsFrom1<MagLightingUpgradeConf> upgradeData;

  const std::vector<Conf::LightingPos>& LightingPoses() const;

 private:
  Parsed<std::vector<Conf::LightingPos>> mPoses;
  DESCRIBED(MagLightingConf)
};

struct MagHealUpgradeConf : MagicUpgradeConf {
  int perHeal = 0;
  DESCRIBED(MagHealUpgradeConf)
};

struct MagHealConf : MagicBaseConf {
  LevelsFrom1<MagHealUpgradeConf> upgradeData;
  DESCRIBED(MagHealConf)
};

struct MagRageUpgradeConf : MagicUpgradeConf {
  float attackScale = 0, speedPlus = 0;  // what is added, as fractions
  DESCRIBED(MagRageUpgradeConf)
};

struct MagRageConf : MagicBaseConf {
  LevelsFrom1<MagRageUpgradeConf> upgradeData;
  DESCRIBED(MagRageConf)
};

struct MagJumpUpgradeConf : MagicUpgradeConf {
  float lastSeconds = 0;
  DESCRIBED(MagJumpUpgradeConf)
};

struct MagJumpConf : MagicBaseConf {
  LevelsFrom1<MagJumpUpgradeConf> upgradeData;
  DESCRIBED(MagJumpConf)
};

struct MagFrozeUpgradeConf : MagicUpgradeConf {
  float lastSeconds = 0;
  float speedPlus = 0;  // factor of the attacks
  DESCRIBED(MagFrozeUpgradeConf)
};

struct MagFrozeConf : MagicBaseConf {
  LevelsFrom1<MagFrozeUpgradeConf> upgradeData;
  DESCRIBED(MagFrozeConf)
};

struct MagEarthquakeUpgradeConf : MagicUpgradeConf {
  float innerDamage = 0, outerDamage = 0;  // shares of the hit points that a building has left
  float innerWallDamage = 0, outerWallDamage = 0;
  DESCRIBED(MagEarthquakeUpgradeConf)
};

struct MagEarthquakeConf : MagicBaseConf {
  std::string damageReduce;              // factors for the first, second, ... use on a building
  std::string immunityBuilding;          // object ids
  float innerCycle = 0, outerCycle = 0;  // radii
  LevelsFrom1<MagEarthquakeUpgradeConf> upgradeData;

  const std::vector<QELObjectID>& immunityID() const;
  float DamageReduceByTime(int times) const;  // after so many uses before

 private:
  Parsed<std::vector<QELObjectID>> mImmunityIDs;
  Parsed<std::vector<float>> mDamageReduces;
  DESCRIBED(MagEarthquakeConf)
};

}  // namespace Conf
