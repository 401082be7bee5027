// Calls a group of troops a while after the hero has begun to, once for each hero and battle.
#pragma once

#include "battle/magic/QELSkill.h"

class Hero;
namespace Conf {
struct SkillValConf;
}

class Summon_01 : public QELSkill {
 public:
  enum class SummonSk : int { None = 0, Skill = 1, Summon = 2, Done = 3 };
  static constexpr QELSkillID type = QELSkillID::Summon_01;

  void Init(Hero* hero) override;
  void InitWithPredefinedData() override;
  void Trigger() override {}  // see CallRandomArmy
  void onStep() override;
  void CallRandomArmy();

 private:
  static constexpr float MaxDelaySummonTime = 2;  // seconds

  std::shared_ptr<Conf::SkillValConf> mSummon_01Vars;
  bool hasCalled = false;
  bool friend_ = false;
  float mDelayCallArmyTime = 0;
  SummonSk mState = SummonSk::None;
  DESCRIBED(Summon_01)
};
