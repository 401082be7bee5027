// A named champion. It fights like a troop, and brings what its record says: equipment, a skill,
// spells, pets and looks. The same class stands in attacks, at defence posts and rally points, in
// hero dungeons and in windows. Each hero is a class of its own, which picks attack and skill.
//
// Its source is split: what it does, _Values and _Looks.
#pragma once

#include "battle/units/Army.h"
#include "core/patterns/QelObserverProxy.h"
#include "heroes/screens/FashionMatRef.h"

struct AttackMsg;
class Bundle;
class HeroName;
struct HeroData;
struct Hero_ISlave;
class Node;
struct ObjectData;
class QELSkill;
class RallyPoint;
namespace Conf {
struct HeroConf;
struct ItemEffectUpgradeConf;
}  // namespace Conf
namespace Gof {
class IHeroState;
}
namespace Inv {
struct SmithData;
}
namespace QelPet {
struct PetData;
class UIQelPet;
}  // namespace QelPet
namespace QuvData {
struct RuntimeBenefitData;
}

class Hero : public Army, public Gof::IQelObserver {
 public:
  // Which hero state to enter.
  enum class NewStateSk : int { None = 0, Idle = 1, Battle = 2 };
  using ISlave = Hero_ISlave;

  static constexpr const char* cCfxAbName = "heroes/artifacts";
  static constexpr const char* cCfxWingAbName = "heroes/wings";
  static constexpr const char* CfxBattlePetAppear = "CfxBattlePetAppear";

  Ref<Node> uiArtifactRoot;  // where the model carries its sword effect and its wings
  Ref<Node> UiSkinsRoot;
  QuvData::FashionMatRef heroMatRef;  // what fashions colour anew

  int GetMinDamaged(int attack) override;
  void RelocateTarget(QELObject* target) override;
  void onWake() override;
  void onDestroy() override;
  void InitWithPredefinedData() override;
  using Army::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void FindTarget() override;
  void StateIdle() override;
  void StateSeek() override;
  void StateAttacked(AttackMsg* message) override;
  void StateDestory(int senderID) override;
  using Army::SetReplayTarget;
  void SetReplayTarget(QELObject* target) override;
  void StateReplayDestroy(QELMessage* message) override;
  void onStep() override;
  void StateMove() override;
  void AttackCompleteDelegate() override;
  void OnDataChanged() override;  // of its record

  virtual void StateSkill();
  virtual void SkillDelegate();          // the animation has reached the cast
  virtual void SkillCompleteDelegate();  // it is over
  virtual void ShootAttackHit(Node* /*shot*/) {}
  virtual void PlayMagic(Vec3 /*position*/) {}  // where the player tapped, if he can now
  virtual void CastAt(Vec3 /*position*/) {}     // the same in a replay: he could
  virtual int MagicTimes() const { return 0; }  // spells left
  virtual int MagicCd() const { return 0; }     // server time of the next one
  virtual void SetReplaySkill(int /*targetUid*/, const std::vector<int>& /*hits*/) {}

  // The record. Data falls back to the one that the hero's side has for this kind.
  const std::shared_ptr<HeroData>& heroData() const { return mHeroData; }
  std::shared_ptr<HeroData> Data() const;
  void SetHeroData(const std::shared_ptr<HeroData>& data);
  void ClearHeroData();
  void SetHeroDecorations();
  int Armor() const { return mArmorValue; }
  float Speed() const { return mMovementSpeed; }
  Vec3 forward() const;  // where it looks
  Ref<Node> GoCfxAtk() const { return mGoCfxAtk; }
  bool InDungeon() const;
  Vec3 BirthPos() const { return mBirthPos; }
  float PatrolRange() const { return mPatrolRange; }
  bool IsSkinChallenge() const;
  Ref<RallyPoint> rp() const { return rp_; }  // that placed this defender
  void rp(const Ref<RallyPoint>& point) { rp_ = point; }
  bool useSkill() const { return mUseSkill; }
  void useSkill(bool use) { mUseSkill = use; }
  bool HeroInUI() const { return mInUI; }
  void HeroInUI(bool inUI) { mInUI = inUI; }

  void SetReplayHero(bool show);
  void FixedDungeonHeroHp();
  void CalculateSmithData(const std::shared_ptr<Inv::SmithData>& data);

  // Heroes of dungeons wander until somebody comes near.
  void SetNewState(NewStateSk state);
  void SetNewState(const std::shared_ptr<Gof::IHeroState>& state);
  void ClearOldState();  // takes away the state machine
  bool FindSurroundTarget();

  // Companions.
  void AddSlave(const std::shared_ptr<ISlave>& slave);
  void RemoveSlave(const std::shared_ptr<ISlave>& slave);
  void ClearSlaves();
  void NotifySlaves();
  void PlayTheMoqiPet(const std::shared_ptr<HeroData>& data);
  bool MoshenCanBattle(const std::shared_ptr<HeroData>& data) const;
  void PlayBattleMoshenPet(const std::shared_ptr<HeroData>& data, Vec3 position);

  // Looks.
  void SetHeroTextures();
  void OnArtifactChanged();
  void PlayTheSwordCfx(const std::shared_ptr<HeroData>& data);
  void PlayWingCfx(const std::shared_ptr<HeroData>& data);

 protected:
  void OnPetDataChanged();
  void OnPetSkillChanged(int status);
  void Trace(const char* event) const;
  void RestLonger() { mIdleTimeMin = 3, mIdleTimeMax = 6; }  // at home, in seconds
  Ref<HeroName> ShowName(const std::string& owner);          // none in the tutorial

  std::shared_ptr<HeroData> mHeroData;
  Ref<QELSkill> mSkill;
  bool mUseSkill = false;  // casts at the next occasion
  Ref<Node> mAvatarRoot;
  Ref<RallyPoint> rp_;
  bool hasSetDefPos = false;
  std::shared_ptr<Conf::HeroConf> preHeroDt;
  Ref<Node> mGoSwordCfx;
  Vec3 mBirthPos;  // of a dungeon hero
  float mPatrolRange = 6;
  std::shared_ptr<Gof::IHeroState> mNewState, mIdleSk, mBattleSk;
  bool mInUI = false;   // shown in a window
  Ref<Node> mGoCfxAtk;  // template of its own projectile
  Ref<Node> mGoWingCfx;
  std::shared_ptr<Conf::ItemEffectUpgradeConf> mLastUpItemCfx;
  Ref<QelPet::UIQelPet> mUiPet;
  bool mNeedCopyPath = false;  // the pet follows the next path
  std::vector<std::shared_ptr<ISlave>> mSlaves;

 private:
  void SetRecovery(int savedHp);
  void LeaveCompanions();

  void AddRecord();
  void AddEquipment();
  void AddSideBonus();
  void LimitToChallenge(const QuvData::RuntimeBenefitData& skins);
  void WeakenFollower();
  void SetHitPoints(int value);
  void SetDamage(int value);
  void Strengthen(const QuvData::RuntimeBenefitData& more);

  void BringGodPet();
  void PlayPetSkill(const QelPet::PetData& pet);
  Ref<Node> Mount(const Node* original, Node& mount) const;
  bool ShowSwordCfx(Bundle& bundle, const Conf::ItemEffectUpgradeConf& row);
  bool ShowWings(Bundle& bundle, const std::string& effect);
  void ClearWings();
  DESCRIBED(Hero)
};
