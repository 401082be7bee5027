// A skill that calls a group of troops, once for each hero and battle.
#pragma once

#include "battle/magic/QELSkill.h"

class Hero;
namespace Conf {
struct SkillValUpgradeConf;
}  // namespace Conf

class SupportCall : public QELSkill {
 public:
  static constexpr QELSkillID type = QELSkillID::SupportCall;

  void Init(Hero* hero) override;
  void InitWithPredefinedData() override;
  void Trigger() override {}  // see CallRandomArmy
  void CallRandomArmy();

  // One group by weight, with a chance that every replay repeats.
  static void Summon(const std::vector<std::shared_ptr<Conf::SkillValUpgradeConf>>& groups,
                     Vec3 place, bool friendly);

 private:
  float mInterval = 0;
  std::vector<std::shared_ptr<Conf::SkillValUpgradeConf>> mCallData;
  bool hasCalled = false;
  bool friend_ = false;
  DESCRIBED(SupportCall)
};
