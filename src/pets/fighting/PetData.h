// A pet in battle. The record decides: when its skill is ready, what the skill does, which buffs it
// carries, whom it serves. Its unit on the field, UIQelPet, walks and strikes for it. A pet that
// only follows a hero has no unit.
#pragma once

#include "battle/units/HeroSlave.h"
#include "core/patterns/ZVBindableProperty.h"
#include "game/objects/AvatarData.h"
#include "game/objects/QELMessage.h"
#include "pets/collection/PetItem.h"

namespace Conf {
struct AttackExtraUpConf;
struct PetConf;
struct PetMoshenUpConf;
struct PetSkillConf;
struct PetUpgradeConf;
}  // namespace Conf

namespace QelPet {
class UIQelPet;
struct APetSkillCmd;
struct RCmdSkillDamage;
struct RCmdUseSkill;
struct RuntimeBufData;
}  // namespace QelPet

namespace QuvData {
struct AttackExtra;
struct BattleBuffData;
}  // namespace QuvData

namespace QelPet {

enum class PetData_BattleMode : int { None = 0, Standby = 1, Battle = 2, Skill = 3, Destroy = 4 };
enum class PetData_NotifyStatus : int { None = 0, SkillStart = 1, SkillDamage = 2, SkillOver = 3 };
enum class PetData_PetRoleSk : int { None = 0, Normal = 1, Puppet = 2, GodOfWar = 3, Defense = 4 };

struct PetData;

// Told when a kill has brought the next skill nearer.
struct IBloodSacrifice {
  virtual ~IBloodSacrifice() = default;
  virtual void OnBloodSacrificeChanged() = 0;
  DESCRIBED(IBloodSacrifice)
};

// What a decoy has besides: it lives for a while only.
struct PetDummyData {
  enum class DummySk : int { None = 0, Timeout = 1 };

  PetDummyData() = default;
  explicit PetDummyData(PetData* data);

  void DummyUpdate(float step);
  ZVFramework::ZVIntProperty& State() { return mState; }
  bool IsFirstAttack() const { return mIsFirAttack; }
  void IsFirstAttack(bool first) { mIsFirAttack = first; }
  void OnPetTimeout();

 private:
  double mStartTime = 0;
  float mSurvivalTime = 0;
  ZVFramework::ZVIntProperty mState;
  PetData* mData = nullptr;  // that has it
  bool mIsFirAttack = true;
  DESCRIBED(PetDummyData)
};

// What a pet may do in this battle.
struct RuntimePetData {
  using Extras = std::vector<std::shared_ptr<QuvData::AttackExtra>>;

  void SetSkill(bool enable) { mEnableSkill = enable; }
  bool EnableSkill() const { return mEnableSkill; }
  Extras GetAttackExtraDatas(const std::shared_ptr<PetData>& data) const;
  Extras GetExtraCdDatas(const std::shared_ptr<PetData>& data,
                         const Conf::AttackExtraUpConf& row) const;
  Extras GetExtraHpDatas(const std::shared_ptr<PetData>& data,
                         const Conf::AttackExtraUpConf& row) const;

 private:
  bool mEnableSkill = true;
  bool mEnableCdExtra = false, mEnableHpExtra = false;
  DESCRIBED(RuntimePetData)
};

struct PetData : AvatarData, Hero_ISlave, std::enable_shared_from_this<PetData> {
  using BattleMode = PetData_BattleMode;
  using NotifyStatus = PetData_NotifyStatus;
  using PetRoleSk = PetData_PetRoleSk;

  // Given by the raid table.
  int raidLevel = 0;
  int raidAtk = 0;
  int raidRemainHp = 0, raidTotal = 0;

  std::string sel_mode;  // of the model; empty: the usual one
  std::shared_ptr<PetItem> item;
  PetItem_EmbattleMode eMode = PetItem_EmbattleMode::None;
  BattleMode btMode = BattleMode::None;
  bool autoSkill = false;
  QELStateID state = STATE_Idle;  // of its unit
  int is_master = 0;              // above 0: the god of war, which the player steers
  int bossShowLevel = 0;

  PetData();
  explicit PetData(const std::shared_ptr<PetItem>& pet);
  PetData(const std::shared_ptr<PetItem>& pet, int objectId);

  void SetMaster(Hero* hero) override;
  void OnMasterChanged(bool canBeAttack, QELObject* target) override;
  virtual void FixedUpdateBattleBuffs();

  // Table rows, looked up once. A boss has rows of its own: say so first.
  bool IsBoss() const { return mIsBoss; }
  void IsBoss(bool boss) { mIsBoss = boss; }
  std::shared_ptr<Conf::PetConf> BattleCnf() const;
  std::shared_ptr<Conf::PetUpgradeConf> UpCnf() const;
  std::shared_ptr<Conf::PetSkillConf> BattleSkillCnf() const;
  bool IsSecondSkill() const;
  void SetSecondSkill();
  void SetMulSkills(bool alternate) { mMulSkills = alternate; }
  void CheckMulSkills();
  void ChangedMulSkillConf();  // to the other skill
  void SetInterruptSkills();
  bool IsRaidBoss() const { return mIsRaidBoss; }
  void SetRaidBoss();
  void CopyRaidProperties();

  // Seconds.
  float SkillInterval() const;
  float SkillDuration() const;
  float SkillDelay() const;
  float SkillStart() const;
  float SkillBuffDuration() const;
  float GetRealSkillDuration(float duration) const;
  float RealSkillDuration() const { return GetRealSkillDuration(SkillBuffDuration()); }
  float GetRealBuffDuration(float duration) const;
  float SkillLeftTime() const;
  float FirstSkillLeftTime() const;
  float SkillFillAmount() const;

  int GetRealSkillAtk(int attack) const;
  int GetRealBuffAtk(int attack) const { return attack; }
  int RealDummyAtk() const;
  int LegacyHitPoints() const;
  int DungeonHitPoints() const;
  int DungeonAttackValue() const;
  int CustomSkillDamage() const;
  int CustomUpSkillDamage() const;
  float CustomSkillDuration() const;
  float CustomUpSkillDuration() const;

  int Order() const { return int(eMode) - 1; }
  bool CanControl() const;  // by touch
  bool ShowPetLevel() const;
  Ref<QELObject> Owner() const;  // its unit, or the hero that it follows
  Ref<QELObject> Target() const;
  int Uid() const;
  bool InReplay() const;
  int ReplayUid() const { return objectID - 4000; }
  int JobRepressVal();  // and forgets it
  void JobRepressVal(int percent) { mJobRepressVal = percent; }

  bool InRunning() const;
  bool IsStandby() const { return mStandby; }
  void IsStandby(bool standby) { mStandby = standby; }
  bool IsDummy() const { return mDmyData != nullptr; }
  bool IsDefensePet() const { return mRole == PetRoleSk::Defense; }
  bool HasBlockAttack() const;
  bool HasBlockSkill() const;
  bool HasBlockSkillCd() const;
  bool CanAttack() const { return InRunning() && !HasBlockAttack(); }
  void AskSkill() { mSkillAsked = true; }  // begins with the next step, as in a replay
  bool CanSkill() const;
  bool CanUseSkill() const;
  bool CanAutoTriggerSkill() const;

  void FixedUpdate(bool autoSkill);
  void UseSkill();  // asks nothing
  void OnSkillDamage();
  void OnSkillOver();
  void StopSkill();
  void SetPerfectSkillTime();  // ready now
  void RecoverySkillTime();
  void RecoverySkillTime(float seconds) { mSkElpaseTime += seconds; }
  void SetSkillReduceCd();
  void SetKillRewardCd();
  void PlayReplayUseSkill(const RCmdUseSkill& command);
  void PlayReplaySkillDamage(const std::shared_ptr<RCmdSkillDamage>& command);

  void SetBattleModel(UIQelPet* unit);
  Ref<UIQelPet> UiPet() const;
  Ref<Hero> Master() const;
  void ClearMaster();
  Ref<Hero> BindHero() const;
  void BindHero(Hero* hero);
  void EnterBattleState();
  const std::shared_ptr<Gof::QelObserverProxy>& Observer();
  void Notify();
  void AddBloodSacrifice(IBloodSacrifice* listener) { mBloodObv = listener; }
  void RemoveBloodSacrifice() { mBloodObv = nullptr; }
  ZVFramework::ZVIntProperty& BindableStatus() { return mBdStatus; }  // a NotifyStatus
  bool InstantSkill() const { return mInstantSkill; }
  void InstantSkill(bool instant) { mInstantSkill = instant; }
  bool IsFollow() const { return mIsFollow; }
  void IsFollow(bool follow) { mIsFollow = follow; }
  PetRoleSk Role() const { return mRole; }
  void Role(PetRoleSk role) { mRole = role; }

  const std::shared_ptr<RuntimeBufData>& BufData() const { return mBufData; }
  void AddBattleBuff(const std::shared_ptr<QuvData::BattleBuffData>& buff);
  void ClearOppoBuffs(const std::string& buffId, int probability);
  void ClearAllBattleBuffs();
  std::shared_ptr<QuvData::BattleBuffData> GetBattleBuff(const std::string& id) const;
  std::shared_ptr<QuvData::BattleBuffData> ClearBattleBuff(const std::string& id);

  void InitDummyData();  // makes it a decoy
  const std::shared_ptr<PetDummyData>& DummyData() const { return mDmyData; }
  RuntimePetData& RuntimeData() { return mRtData; }

  // Pets of higher levels and better jobs hurt more.
  int RealDamage(int damage, QELObject* target);
  int PetRealDamage(int damage, PetData* target);
  static int CalculatePetLevelRepress(int attack, PetData* attacker, PetData* target);

 private:
  void OnInterruptCallback();
  int MoshenShare(int Conf::PetMoshenUpConf::*column) const;
  void StepSkill(float step);
  void StepCooldown(float step);
  bool WantsSkill(float step);  // by itself

  bool mIsBoss = false;
  mutable std::shared_ptr<Conf::PetConf> mBtlCfg;
  mutable std::shared_ptr<Conf::PetUpgradeConf> mUpCfg;
  mutable std::shared_ptr<Conf::PetSkillConf> mBtlSkillCfg;
  bool mMulSkills = false;  // takes turns with two skills
  bool mIsRaidBoss = false;
  float mSkElpaseTime = 0;  // since the last skill
  bool mCanDamage = false;  // the running skill has not hit yet
  bool mSkillAsked = false;
  float mUsedElpaseTime = 0;
  bool mInstantSkill = false;
  std::shared_ptr<APetSkillCmd> mSkillCmd;
  ZVFramework::ZVIntProperty mBdStatus;
  Ref<UIQelPet> mPet;
  Ref<Hero> mMaster;  // serves it
  Ref<Hero> mHero;    // belongs to it
  float mFirstElapseTime = 0;
  bool mIsFollow = false;
  int mJobRepressVal = 0;
  std::shared_ptr<RuntimeBufData> mBufData;
  bool mStandby = false;
  PetRoleSk mRole = PetRoleSk::None;
  std::shared_ptr<Gof::QelObserverProxy> mObserver;
  Ref<IBloodSacrifice> mBloodObv;
  std::shared_ptr<PetDummyData> mDmyData;
  RuntimePetData mRtData;
  DESCRIBED(PetData)
};

}  // namespace QelPet
