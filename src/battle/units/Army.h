// A troop: it seeks a target, walks to it, hits it as its animation goes, strikes back and dies.
// Messages drive it through its state machine; damage is its attack component's business. Troop
// kinds, heroes and pets derive from it. At home the same troops walk around their camp.
//
// Its source is split: what it looks for and where it walks, and _Fight.
#pragma once

#include "game/objects/QELAvatar.h"

class AEffect;
enum class AttackComponent_AttackType : int;
struct AttackMsg;
struct ObjectData;
struct ReplayChangedTargetMsg;
struct ShockBackMsg;
class Sprite2D;
namespace Conf {
struct AvatarConf;
struct AvatarUpgradeConfig;
}  // namespace Conf
namespace QuvData {
class ArmyBattleMachine;
struct BattleBuffData;
}  // namespace QuvData

// Sounds.
enum class Army_SEType : int { None = 0, Put = 1, Attack = 2, Hit = 3, Dead = 4 };

class Army : public QELAvatar {
 public:
  using SEType = Army_SEType;

  Ref<Sprite2D> SP_shadow;  // shines at the highest level

  void RelocateTarget(QELObject* target) override;
  bool needReseek() const override;
  void needReseek(bool need) override;  // drops the target; a running attack cycle ends first
  void onWake() override;
  void InitWithPredefinedData() override;
  using QELAvatar::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void FindTarget() override;
  void StateIdle() override;
  void StateSeek() override;
  void StateAttacked(AttackMsg* message) override;
  void StateDestory(int senderID) override;
  void SetReplayTarget(ReplayChangedTargetMsg* message) override;
  void SetReplayTarget(QELObject* target) override;
  void StateReplayDestroy(QELMessage* message) override;
  void AddBattleBuff(const std::shared_ptr<QuvData::BattleBuffData>& buff) override;
  void FixedUpdateBattleBuffs() override;
  void StopAttack() override;
  bool UseFSM() const override;
  void onFrame() override;
  void onStep() override;
  void StateMove() override;
  void ArriveAtDestination() override;

  virtual void StateAttack();
  virtual void AttackDelegate();          // the animation has reached the hit
  virtual void AttackCompleteDelegate();  // one attack cycle is over
  virtual void PlaySE(SEType tp);
  virtual int ArmyIdleTime() const;  // a whole number of seconds, by chance; at home only
  virtual void SetConsumeArmy();     // it is lost to its owner
  virtual bool CanStrikeback() const;

  // On the attacker's side; at home all troops are.
  bool friend_() const { return mFriend; }
  void friend_(bool attacker);
  int campID() const { return mCampID; }
  void campID(int uid) { mCampID = uid; }
  bool IsSuccor() const { return mIsSuccor; }
  Resource TrainRes() const { return mTrainRes; }
  bool IsHurt() const { return mCurHP < mTotalHP; }

  void LevelChange(int level);  // of the model
  void PlayStandByAnim();
  bool StandInWall(Vec3 pos) const;
  // Attacks at once when the target is in reach, else walks. bSetToTop: plans the path at once.
  void MoveToOrAttackTarget(const std::vector<Ref<QELObject>>& potentialList, bool bSetToTop);
  void MoveToOrAttackTarget(bool bSetToTop);
  // A hit of the slime tower: damage, and slower for twice the delay. The rates are percentages.
  void SetSlimeAttack(float delay, QELObject* attacker);
  void SetSlow(float delay, int reduceSpeed, int reduceAttackSpeed);
  void SetAeroliteAttack(float duration);  // stuns
  void InitBaseProperties(const Conf::AvatarConf& conf);
  void InitUpgradeProperties(const Conf::AvatarUpgradeConfig& cfg,
                             const Conf::AvatarUpgradeConfig& maxCfg);
  bool CheckStrikeBack(QELObject* sender, const AttackMsg& message) const;
  void StateReseek();
  void StateShockBack(ShockBackMsg* /*message*/) {}
  void SetUnreachablyTarget(QELObject* tgt);
  void SetUnreachablyTargets(const std::vector<Ref<QELObject>>& tgts);
  void ClearUnreachablyTargets(std::vector<Ref<QELObject>>& tgts) const;  // takes them out

 protected:
  // Once its values are known: from where its model shoots.
  void InitAttack(AttackComponent_AttackType type);
  void TellState(QELStateID state);  // itself
  void WalkTo(QELObject* place);
  bool Reaches(QELObject& object);

  bool mFriend = false;
  int mCampID = 0;
  bool mFirstTimeSeek = true;              // its first building has not been marked yet
  int mIdleTimeMin = 1, mIdleTimeMax = 5;  // seconds
  bool isNPCShine = false;
  float mSlowElapseTime = 0, mSlowDuration = 0;
  float mCachedMovement = -1, mCachedInterval = -1;  // before it was slowed
  Ref<AEffect> mDebuffEft;
  bool mIsSuccor = false;  // a reinforcement
  Resource mTrainRes = RESOURCE_Food;
  std::shared_ptr<QuvData::ArmyBattleMachine> mMachine;
  std::vector<Ref<QELObject>> mUnreachablyTgts;

 private:
  void AddBlessings();
  void Advance();
  void ChooseTarget(QELObject* best);
  void StrikeBack(Army& attacker);
  void Consume();
  void ShowSlow();
  void UpdateSlow();

  DESCRIBED(Army)
};
