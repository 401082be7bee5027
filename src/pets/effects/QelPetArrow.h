// What a pet shoots. It flies from step to step and hurts when it lands.
#pragma once

class Node;
class QELObject;

namespace Conf {
struct PetEffectConf;
}  // namespace Conf

namespace QelPet {
struct PetData;
}  // namespace QelPet

namespace QuvData {

struct QelPetArrow {
  std::weak_ptr<QelPet::PetData> sender;
  Ref<QELObject> recever;
  bool hasTrace = false;  // follows the target
  int damage = 0;
  float flySpeed = 1;

  virtual ~QelPetArrow() = default;
  virtual void SetArrow(Node* flying, const std::shared_ptr<Conf::PetEffectConf>& row);
  virtual void Enter();
  virtual void Exit();
  virtual void Shoot();  // it has landed
  virtual void FixedUpdate();
  virtual void UpdatePosition();
  virtual Ref<Node> PlayHittedEffect(const std::string& name);

  bool IsFinished() const { return mIsFinished; }
  Vec3 TargetPos() const;
  int RealDamage() const;
  void SetDamageDelegate(const Delegate<void(int)>& callback) { mOnDamageDlg = callback; }
  void OnAttackDamage(int dealt);
  void AutoSetAttackPoses();

 protected:
  virtual int AttackDamage() const { return 0; }
  float FlownPart() const;  // of its way, 0 to 1
  void Land();

  int mSenderUid = 0, mReceverUid = 0;  // from the launch on: both may go while it flies
  float mFlyTime = 0, mElapseTime = 0;
  std::shared_ptr<Conf::PetEffectConf> eftCfg;
  Ref<Node> goArrow;
  Vec3 mStartPos, mTgtPos;
  bool mIsFinished = false;
  Delegate<void(int)> mOnDamageDlg;
  DESCRIBED(QelPetArrow)
};

struct StraightArrow : QelPetArrow {
  void Shoot() override;
  DESCRIBED(StraightArrow)
};

struct BlazeArrow : QelPetArrow {
  void Shoot() override;
  void AddBurnBuff(QELObject* target);
  DESCRIBED(BlazeArrow)
};

}  // namespace QuvData
