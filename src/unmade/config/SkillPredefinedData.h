// Built-in values of hero skills. Battles go by the hero skill table instead.
#pragma once

#include "battle/magic/QELSkillID.h"
#include "engine/store/DataAsset.h"
#include "game/objects/QELObjectID.h"

// The common part of all skills. As with spells, the upgrade rows belong to the derived classes.
struct SkillBasePredefinedData {
  // All four skills start with this type, so an entry whose data was never filled in also answers
  // to Whirlwind in GetData.
  QELSkillID type = QELSkillID::Whirlwind;
  float triggerTime = 0;

  // Lets the base pointer from GetData be cast down to the skill's own class with a check.
  virtual ~SkillBasePredefinedData() = default;
  DESCRIBED(SkillBasePredefinedData)
};

struct WhirlwindUpgradePredefinedData {
  int attackValue = 0;
  float attackRange = 0, probability = 0;
  DESCRIBED(WhirlwindUpgradePredefinedData)
};

struct WhirlwindPredefinedData : SkillBasePredefinedData {
  Array<WhirlwindUpgradePredefinedData> upgradeData;
  DESCRIBED(WhirlwindPredefinedData)
};

struct AuroraUpgradePredefinedData {
  int attackValue = 0;
  float attackRange = 0, probability = 0;
  DESCRIBED(AuroraUpgradePredefinedData)
};

struct AuroraPredefinedData : SkillBasePredefinedData {
  float speed = 0;
  Array<AuroraUpgradePredefinedData> upgradeData;
  DESCRIBED(AuroraPredefinedData)
};

// One kind of unit in a support call, with its level and number. The probability is an int here
// but a float in the rows of the other skills, so the two can't be mixed without care.
struct SupportCallUpgradeSubPreData {
  QELObjectID objectID = QELObjectID(0);
  int level = 0, count = 0, probability = 0;
  DESCRIBED(SupportCallUpgradeSubPreData)
};

struct SupportCallUpgradePredefinedData {
  float intervalTime = 0;
  // One upgrade row can call several kinds of units, each with its own entry.
  Array<SupportCallUpgradeSubPreData> subData;
  DESCRIBED(SupportCallUpgradePredefinedData)
};

struct SupportCallPredefinedData : SkillBasePredefinedData {
  Array<SupportCallUpgradePredefinedData> upgradeData;
  DESCRIBED(SupportCallPredefinedData)
};

struct SkillPredefinedData : DataAsset {
  WhirlwindPredefinedData whirlwind;
  AuroraPredefinedData aurora;
  // Both calls have the same class, so the class alone doesn't tell them apart; type does.
  SupportCallPredefinedData supportCall, footCall;

  const SkillBasePredefinedData* GetData(QELSkillID id) const;  // none for other skills
  DESCRIBED(SkillPredefinedData)
};

// All text, including the id, so it can't be passed to GetData as it is.
struct SkillConfig {
  std::string name, id, desc;
  DESCRIBED(SkillConfig)
};
