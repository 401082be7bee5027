// Built-in values of spells. Battles go by the spell table instead; the spell windows still read
// these.
#pragma once

#include "engine/store/DataAsset.h"
#include "game/objects/QELObjectID.h"
#include "game/player/Resource.h"

// An offset on two axes, used as one entry of a strike pattern.
struct OffPosition {
  float offX = 0, offY = 0;
  DESCRIBED(OffPosition)
};

// One pattern of lightning strikes, around the place of the spell.
struct LightingPos {
  Array<OffPosition> offPositions;
  DESCRIBED(LightingPos)
};

// What all spells share. The upgrade rows are left to the derived classes because their type
// differs, so they can't be reached through a pointer to this base.
struct MagicBasePredefinedData {
  int id = 0;  // a QELObjectID
  std::string name;
  int m_TrainingTime = 0;  // seconds
  int alchemyLevel = 0;
  float effectRange = 0, effectInterval = 0, effectTimes = 0;

  // Makes the class polymorphic, so the base pointer from GetData can be cast down to the spell's
  // own class with a check at run time.
  virtual ~MagicBasePredefinedData() = default;
  int trainingTime() const { return m_TrainingTime; }
  DESCRIBED(MagicBasePredefinedData)
};

// Costs, times and laboratory level common to the rows of all spells; what the spell does at that
// level is added by the derived row.
struct MagicUpgradePredefinedData {
  int laboratoryLevel = 0;
  // The time is kept in three parts and isn't added up here, so a reader who wants one duration
  // has to combine all of them.
  int upgradeTimeDay = 0, upgradeTimeHour = 0, upgradeTimeMinute = 0;
  Resource trainingResource = RESOURCE_Food, upgradeResource = RESOURCE_Food;
  int trainingCost = 0, upgradeCost = 0;

  virtual ~MagicUpgradePredefinedData() = default;
  DESCRIBED(MagicUpgradePredefinedData)
};

struct MagLightingUpgradePredefinedData : MagicUpgradePredefinedData {
  int perDamage = 0;
  DESCRIBED(MagLightingUpgradePredefinedData)
};

struct MagLightingBasePredefinedData : MagicBasePredefinedData {
  float effectRandomRange = 0;
  // The leading colons are needed because the member has the same name as its element type.
  Array<::LightingPos> LightingPos;
  Array<MagLightingUpgradePredefinedData> upgradeData;
  DESCRIBED(MagLightingBasePredefinedData)
};

struct MagHealUpgradePredefinedData : MagicUpgradePredefinedData {
  int perHeal = 0;
  DESCRIBED(MagHealUpgradePredefinedData)
};

struct MagHealBasePredefinedData : MagicBasePredefinedData {
  Array<MagHealUpgradePredefinedData> upgradeData;
  DESCRIBED(MagHealBasePredefinedData)
};

struct MagRageUpgradePredefinedData : MagicUpgradePredefinedData {
  float attackScale = 0, speedPlus = 0;
  DESCRIBED(MagRageUpgradePredefinedData)
};

struct MagRagePredefinedData : MagicBasePredefinedData {
  Array<MagRageUpgradePredefinedData> upgradeData;
  DESCRIBED(MagRagePredefinedData)
};

struct MagJumpUpgradePredefinedData : MagicUpgradePredefinedData {
  int lastSeconds = 0;
  DESCRIBED(MagJumpUpgradePredefinedData)
};

struct MagJumpPredefinedData : MagicBasePredefinedData {
  Array<MagJumpUpgradePredefinedData> upgradeData;
  DESCRIBED(MagJumpPredefinedData)
};

// Has the same single field as the jump row but is unrelated to it, so a cast from one to the
// other fails.
struct MagFrozeUpgradePredefinedData : MagicUpgradePredefinedData {
  int lastSeconds = 0;
  DESCRIBED(MagFrozeUpgradePredefinedData)
};

struct MagFrozePredefinedData : MagicBasePredefinedData {
  Array<MagFrozeUpgradePredefinedData> upgradeData;
  DESCRIBED(MagFrozePredefinedData)
};

class MagicPredefinedData : public DataAsset {
 public:
  // The spells are held by value, so pointers from the lookups are good only as long as this
  // object and its lists stay unchanged.
  MagLightingBasePredefinedData lightingMagic;
  MagHealBasePredefinedData healMagic;
  MagRagePredefinedData rageMagic;
  MagJumpPredefinedData jumpMagic;
  MagFrozePredefinedData frozeMagic;

  // None for other spells. Levels start at 1; above the highest one that is taken.
  const MagicBasePredefinedData* GetData(QELObjectID id) const;
  // Also null when the spell is known but has no rows.
  const MagicUpgradePredefinedData* GetUpgradeData(QELObjectID id, int level) const;
  // The number of upgrade rows, thus 0 both for other spells and for one without rows.
  int GetMaxLevel(QELObjectID id) const;
  DESCRIBED(MagicPredefinedData)
};
