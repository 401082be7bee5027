// Throws a stone in an arc. Hercules throws his own at the post, with these values.
#pragma once

#include "battle/effects/ProjectileShootEffectV2.h"
#include "battle/magic/QELSkill.h"

class Hero;
class Node;
class ProbTrigger;
namespace Conf {
struct StonebowlerConf;
struct StonebowlerUpgradeConf;
}  // namespace Conf

class Stonebowler : public QELSkill {
 public:
  static constexpr QELSkillID type = QELSkillID::Stonebowler;

  Ref<Node> pfbShoot;

  void Init(Hero* hero) override;
  void InitWithPredefinedData() override;
  void Trigger() override;
  void TriggerCheck() override;

  const std::shared_ptr<Conf::StonebowlerConf>& SkillConf() const { return mSkCfg; }
  const std::shared_ptr<Conf::StonebowlerUpgradeConf>& UpgradeConf() const { return mUpCfg; }
  // Each is 1 without its row.
  float Duration() const;
  float Interval() const;
  int AttackVal() const;
  float AttackRange() const;
  float PatrolRange() const;

 private:
  std::shared_ptr<Conf::StonebowlerConf> mSkCfg;
  Ref<ProbTrigger> mProbTrigger;
  std::shared_ptr<Conf::StonebowlerUpgradeConf> mUpCfg;
  DESCRIBED(Stonebowler)
};

class StonebowlerShoot : public ArcShootEffect {
 public:
  void Hit() override;

 protected:
  void Begin() override;
  DESCRIBED(StonebowlerShoot)
};
