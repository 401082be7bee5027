// Skill settings of an older form; the table of skills took their place.
#pragma once

#include "engine/store/DataAsset.h"

// Declared without its values, which is enough to store it and to use it as a key.
enum class QELSkillID : int;
enum QELObjectID : int;

namespace QuvObsolete {

struct SkillBasePredefinedData {
  QELSkillID type{};
  float triggerTime = 0;
  // Virtual, so that a skill handed out by GetData as this base can be cast to its real type.
  virtual ~SkillBasePredefinedData() = default;
  DESCRIBED(SkillBasePredefinedData)
};

struct SkillBaseUpgradeData {
  int attackValue = 0;
  float attackRange = 0, probability = 0;
  virtual ~SkillBaseUpgradeData() = default;
  DESCRIBED(SkillBaseUpgradeData)
};

struct WhirlwindPredefinedData : SkillBasePredefinedData {
  // Held by value, so the elements are exactly SkillBaseUpgradeData; a derived record put in here
  // would lose its extra fields.
  Array<SkillBaseUpgradeData> upgradeData;
  DESCRIBED(WhirlwindPredefinedData)
};

struct AuroraPredefinedData : SkillBasePredefinedData {
  float speed = 0;
  Array<SkillBaseUpgradeData> upgradeData;
  DESCRIBED(AuroraPredefinedData)
};

// Units that a call brings.
struct SupportCallUpgradeSubPreData {
  QELObjectID objectID{};
  // Here probability is a whole number, while SkillBaseUpgradeData has it as a float.
  int level = 0, count = 0, probability = 0;
  DESCRIBED(SupportCallUpgradeSubPreData)
};

struct SupportCallUpgradePredefinedData : SkillBaseUpgradeData {
  float intervalTime = 0;
  // Each upgrade has a list of its own, so a single upgrade can name several kinds of unit, each
  // with its level and count.
  Array<SupportCallUpgradeSubPreData> subData;
  DESCRIBED(SupportCallUpgradePredefinedData)
};

struct SupportCallPredefinedData : SkillBasePredefinedData {
  Array<SupportCallUpgradePredefinedData> upgradeData;
  DESCRIBED(SupportCallPredefinedData)
};

struct QinglongaoyiUpgradeData : SkillBaseUpgradeData {
  float duration = 0, interval = 0;
  DESCRIBED(QinglongaoyiUpgradeData)
};

struct QinglongaoyiPredefinedData : SkillBasePredefinedData {
  Array<QinglongaoyiUpgradeData> upgradeData;
  DESCRIBED(QinglongaoyiPredefinedData)
};

struct SkillPredefinedData : DataAsset {
  std::shared_ptr<WhirlwindPredefinedData> whirlwind;
  std::shared_ptr<AuroraPredefinedData> aurora;
  // Both have the same class, so in the index of GetData only the type inside the record tells
  // them apart.
  std::shared_ptr<SupportCallPredefinedData> supportCall, footCall;
  std::shared_ptr<QinglongaoyiPredefinedData> qinglongaoyi;

  // None when no record had that kind at the first call.
  std::shared_ptr<SkillBasePredefinedData> GetData(QELSkillID skillID);

 private:
  // Unset until the first GetData, which tells an index not yet made from one that is made but
  // empty. It shares ownership of the records with the fields above.
  std::optional<Dictionary<QELSkillID, std::shared_ptr<SkillBasePredefinedData>>> mDict;
  DESCRIBED(SkillPredefinedData)
};

}  // namespace QuvObsolete
