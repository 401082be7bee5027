// Throws a stone in an arc. Hercules throws his own at the post, with these values.
#pragma once

#include "battle/effects/QELShootEffectBase.h"
#include "battle/magic/QELSkill.h"

class Hero;
class Node;
class ProbTrigger;
class QELObject;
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

class StonebowlerShoot : public QELShootEffectBase {
 public:
  float m_HorizontalSpeed = 0;         // way at the start for each second of flight
  float m_AdditionalBulletHeight = 0;  // of the arc above its higher end

  void Shoot(QELObject* owner) override;
  void Shoot(QELObject* owner, QELObject* target) override;
  void Hit() override;
  void onStep() override;

 private:
  Ref<Node> mCameraTransform, mTransform;
  float mTotalTime = 0, mStartTime = 0;
  Vec3 mStartPositionW;   // in the world
  Vec3 mEndPositionLRel;  // from the start, as the camera sees it
  float mCurveParamA = 0, mCurveParamB = 0, mCurveParamC = 0;
  DESCRIBED(StonebowlerShoot)
};
