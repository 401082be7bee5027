// What every object on the map has: buildings, units, traps, decorations. It holds hit points,
// state and target, takes damage, dies, and records both for replays. How it moves, attacks and
// looks is left to the classes below it; messages reach it through its state machine.
#pragma once

#include "engine/object/Component.h"
#include "game/objects/QELMessage.h"
#include "game/player/Resource.h"

class AttackComponent;
class HealthBar;
class QELStateMachine;
enum QELObjectID : int;
struct AttackMsg;
struct MapPos;
struct ObjectData;
struct PlayerData;
struct ReplayChangedTargetMsg;
namespace QelPet {
struct RuntimeBufData;
}
namespace QuvData {
struct BattleBuffData;
}

class QELObject : public Component {
 public:
  QELObjectID objectID = QELObjectID(0);
  int uID = 0;               // unique in its scene; messages and replays go by it
  int reseekRangeCount = 0;  // kept by the scene manager while it gives units new targets
  float TargetDist = 0;      // for sorting targets, set by whoever sorts

  // The least damage that a hit does.
  virtual int GetMinDamaged(int attack);
  // Target and attackers know each other.
  virtual Ref<QELObject> target() const;
  virtual void target(QELObject* target);
  virtual void RelocateTarget(QELObject* target);
  virtual bool needReseek() const;
  virtual void needReseek(bool need);

  void onWake() override;
  void onDestroy() override;
  virtual void Clear();
  virtual void InitWithPredefinedData();  // reads the configuration of kind and level
  virtual void Init(const std::shared_ptr<ObjectData>& data) = 0;
  virtual void Init(const std::shared_ptr<ObjectData>& data,
                    const std::shared_ptr<PlayerData>& owner);
  // Where an attacker should stand; start is a cell of its way, or the null cell.
  virtual Vec3 GetAttackPosition(QELObject* attacker, const MapPos& start) = 0;
  virtual void FindTarget();

  // Called by the state machine.
  virtual void StateIdle();
  virtual void StateSeek();
  virtual void StateAttacked(AttackMsg* message);
  virtual void CheakDeath(AttackMsg* message);
  virtual void StateDestory(int senderID);
  virtual void StateReplayTarget(QELMessage* message);
  virtual void SetReplayTarget(ReplayChangedTargetMsg* message);
  virtual void SetReplayTarget(QELObject* target);
  virtual void StateReplayDestroy(QELMessage* message);
  virtual void StateSpring(int senderID);
  virtual void StateStun(int senderID);

  virtual void AdjustHpOffset();  // of the health bar
  virtual bool CanBeAttack() const;
  virtual bool CanSearchTgt() const;
  virtual void SetKillReward(AttackMsg* message);
  virtual std::shared_ptr<QelPet::RuntimeBufData> InstBufData();  // made when first asked for
  virtual std::shared_ptr<QelPet::RuntimeBufData> BufData() const;
  virtual void AddBattleBuff(const std::shared_ptr<QuvData::BattleBuffData>& buff);
  virtual void FixedUpdateBattleBuffs();
  virtual void TellAttackerDaze();  // its target is gone
  virtual void SetInstantAtk(int value);
  virtual void StopAttack();
  virtual void BulletDamage(Vec3 hitPos);
  virtual bool UseFSM() const;  // driven by the finite-state machine of scripts and pets

  QELStateID State() const { return mCurState; }
  void State(QELStateID state);  // remembers the last one
  QELStateID LastState() const { return mLastState; }
  int level() const { return mLevel; }
  void level(int level) { mLevel = level; }
  int totalHP() const { return mTotalHP; }
  int curHP() const { return mCurHP; }
  Resource upgradeResource() const { return mUpgradeResource; }
  void upgradeResource(Resource resource) { mUpgradeResource = resource; }
  int upgradeCost() const { return mUpgradeCost; }
  void upgradeCost(int cost) { mUpgradeCost = cost; }
  int upgradeTime() const { return mUpgradeTime; }  // seconds
  const std::string& name() const { return mName; }
  int targetID() const;  // 0 without a target
  Ref<AttackComponent> attackComponent() const { return mAttackComponent; }
  float UIYOffset() const { return mUIYOffset; }

  void AddAttacker(QELObject* attacker);
  void RemoveAttacker(QELObject* attacker);
  void SetStateMachine(QELStateMachine* machine);
  bool ProcessStateMachine(QELStateID state, QELMessage* message);

  // Targets and deaths come from a record, not from the simulation.
  bool InRecordEventMode() const;
  bool IsBattleEnd() const;
  bool IsAttacker() const;
  bool IsAlive() const {
    return !mIsSample && mCurState != STATE_Destroy && mCurState != STATE_ReplayDestroy &&
           mCurState != STATE_SPRING && mCurState != STATE_SPRING_Update;
  }
  bool IsSample() const { return mIsSample; }
  bool IsMoveLimited() const;

  void InitHealthBar();
  void DoDestroy(bool clearHealthBar);
  void ClearAllPetBuffs();
  void ClearCanotBeAttacks(const std::vector<Ref<QELObject>>& targets);
  void SetExtraTotalHp(int total);
  void SetExtraAttaced(int damage);  // shows the health bar for longer
  AttackMsg* AtkMsg();
  void FSMStateAttacked(int senderID, int damage, int antiArmor);

  // For the replay, unless one is playing.
  void RecordReplayChangeTargetEvent(QELObject* target);
  void RecordReplayChangeTargetEvent(const std::vector<Ref<QELObject>>& targets);
  void RecordReplayChangeState(int senderID);
  void RecordReplayCustomState(int senderID, QELStateID state);
  void TestRobReset();

 protected:
  int mLevel = 0;
  int mTotalHP = 0, mCurHP = 0;
  QELStateID mCurState = STATE_Gobal;
  Resource mUpgradeResource = RESOURCE_Gold;
  int mUpgradeCost = 0, mUpgradeTime = 0;
  int mArmorValue = 0;     // taken off every hit
  int mExtraHp = 0;        // above mTotalHP
  int mReplayCounter = 0;  // target changes of a record that are still to be followed
  std::string mName;
  float mUIYOffset = 0;  // height of bars and names above the object
  Ref<QELStateMachine> mStateMachine;
  Ref<HealthBar> mHealthBar;
  Ref<QELObject> mTarget;
  Ref<AttackComponent> mAttackComponent;
  std::vector<Ref<QELObject>> mAttackerList;
  bool mNeedReseek = false;
  QELStateID mLastState = STATE_Gobal;
  bool mIsReborning = false;
  bool mIsSample = false;  // for show only: never alive, never attacked
  std::shared_ptr<QelPet::RuntimeBufData> mBufData;
  std::shared_ptr<ObjectData> mFSMData;  // the record of units that UseFSM
  std::shared_ptr<AttackMsg> mAtkMsg;    // used again for every hit
  std::shared_ptr<ObjectData> mObjData;  // what the object was made from
  DESCRIBED(QELObject)
};
