/*
 * Data types without fields, in two families that start at SkillBasePredefinedData and
 * SkillBaseUpgradeData. SkillPredefinedData is a DataAsset instead, and
 * SupportCallUpgradeSubPreData has no base at all.
 */
#pragma once

#include "engine/store/DataAsset.h"

namespace QuvObsolete {

struct SkillBasePredefinedData {
  // Lets a derived object be deleted through a pointer to this base, which would otherwise be
  // undefined behaviour.
  virtual ~SkillBasePredefinedData() = default;
  DESCRIBED(SkillBasePredefinedData)
};

struct AuroraPredefinedData : SkillBasePredefinedData {
  DESCRIBED(AuroraPredefinedData)
};

struct QinglongaoyiPredefinedData : SkillBasePredefinedData {
  DESCRIBED(QinglongaoyiPredefinedData)
};

struct SkillBaseUpgradeData {
  virtual ~SkillBaseUpgradeData() = default;
  DESCRIBED(SkillBaseUpgradeData)
};

struct QinglongaoyiUpgradeData : SkillBaseUpgradeData {
  DESCRIBED(QinglongaoyiUpgradeData)
};

struct SkillPredefinedData : DataAsset {
  DESCRIBED(SkillPredefinedData)
};

struct SupportCallPredefinedData : SkillBasePredefinedData {
  DESCRIBED(SupportCallPredefinedData)
};

struct SupportCallUpgradePredefinedData : SkillBaseUpgradeData {
  DESCRIBED(SupportCallUpgradePredefinedData)
};

struct SupportCallUpgradeSubPreData {
  DESCRIBED(SupportCallUpgradeSubPreData)
};

struct WhirlwindPredefinedData : SkillBasePredefinedData {
  DESCRIBED(WhirlwindPredefinedData)
};

}  // namespace QuvObsolete
