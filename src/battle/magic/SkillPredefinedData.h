/*
 * Declares types without fields of their own, in two layers: the Aurora, SupportCall and Whirlwind
 * settings share SkillBasePredefinedData, while their upgrade types derive from DataAsset
 * directly.
 */
#pragma once

#include "engine/store/DataAsset.h"

/* A field added here reaches the three skill types derived from it, but not their upgrade types. */
struct SkillBasePredefinedData : DataAsset {
  DESCRIBED(SkillBasePredefinedData)
};

struct AuroraPredefinedData : SkillBasePredefinedData {
  DESCRIBED(AuroraPredefinedData)
};

struct AuroraUpgradePredefinedData : DataAsset {
  DESCRIBED(AuroraUpgradePredefinedData)
};

struct SkillConfig {
  DESCRIBED(SkillConfig)
};

struct SkillPredefinedData : DataAsset {
  DESCRIBED(SkillPredefinedData)
};

struct SupportCallPredefinedData : SkillBasePredefinedData {
  DESCRIBED(SupportCallPredefinedData)
};

struct SupportCallUpgradePredefinedData : DataAsset {
  DESCRIBED(SupportCallUpgradePredefinedData)
};

struct SupportCallUpgradeSubPreData : DataAsset {
  DESCRIBED(SupportCallUpgradeSubPreData)
};

struct WhirlwindPredefinedData : SkillBasePredefinedData {
  DESCRIBED(WhirlwindPredefinedData)
};

struct WhirlwindUpgradePredefinedData : DataAsset {
  DESCRIBED(WhirlwindUpgradePredefinedData)
};
