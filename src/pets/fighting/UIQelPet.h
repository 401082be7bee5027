// A pet on the field. It follows its hero, patrols a building, or fights in a line-up; walks where
// it is sent; strikes, and shows its skills. What it may do and what its skills do is decided by
// its record, PetData. Each species is a class of its own below this one.
#pragma once

#include "battle/units/Army.h"
#include "core/patterns/ASubject.h"
#include "core/patterns/QelObserverProxy.h"

class Hero;
class Material;
class Renderer;
class Sprite2D;
enum class AnimationType : int;
struct AttackMsg;
struct ObjectData;
struct ReplayChangedTargetMsg;

namespace Conf {
enum class UsedApplySk : int;
}  // namespace Conf

namespace QelPet {
class DummySurvivalTimeBar;
class UIQelEffectRef;
struct AttackArrowConf;
struct PetData;
struct RCmdMoveTo;
struct RCmdSkillOver;
struct RCmdStandbyToBattle;
struct RuntimeBufData;
}  // namespace QelPet

namespace QuvData {
struct AttackExtra;
struct BattleBuffData;
struct QelPetArrow;
}  // namespace QuvData

namespace QelPet {

// The renderers that share a material, so that all can be coloured anew.
struct UIQelPet_MatRenderRef {
  Ref<Material> sharedMat;
  std::vector<Ref<Renderer>> renders;
  Ref<Material> efMat;
  DESCRIBED(UIQelPet_MatRenderRef)
};

class UIQelPet : public Army, public Gof::IQelObserver, public Gof::IObserver {
 public:
  using MatRenderRef = UIQelPet_MatRenderRef;

  static constexpr float sPetDazeInterval = 1.75f;  // seconds
  static constexpr float sSkillAttackDelay = 2.0f;

  float bossScale = 1;
  float distanceOfHero = 0.5f;  // near enough to it
  std::string SePut, SeAttack, SeHit, SeDead;
  std::vector<MatRenderRef> matRenders;
  Ref<Node> uiPetModel, uiPetIcon;  // the icon is shown while it follows
  Vec3 srcScale{1, 1, 1};
  float iconShadowScale = 1;

  void RelocateTarget(QELObject* target) override;
  bool needReseek() const override;
  void needReseek(bool need) override;
  void onWake() override;
  void onDestroy() override;
  void InitWithPredefinedData() override;
  using Army::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void FindTarget() override;
  void StateSeek() override;
  void StateAttacked(AttackMsg* message) override;
  void CheakDeath(AttackMsg* message) override;
  void StateDestory(int senderID) override;
  using Army::SetReplayTarget;
  void SetReplayTarget(ReplayChangedTargetMsg* message) override;
  void StateReplayDestroy(QELMessage* message) override;
  void AdjustHpOffset() override;
  bool CanBeAttack() const override;
  bool CanSearchTgt() const override;
  std::shared_ptr<RuntimeBufData> BufData() const override;
  void AddBattleBuff(const std::shared_ptr<QuvData::BattleBuffData>& buff) override;
  void FixedUpdateBattleBuffs() override {}  // its record does it
  void TellAttackerDaze() override;
  void StopAttack() override;
  void onFrame() override;
  void onStep() override;
  void StateMove() override;
  void OnChangedDir(Vec3 dir) override;
  void AsyncHideAvatar() override;
  using Army::TraceSeek;
  void TraceSeek() override;
  void ArriveAtDestination() override;
  bool ShowDeadEffect() const override;
  void StateAttack() override;
  void AttackDelegate() override;
  void AttackCompleteDelegate() override;
  void PlaySE(SEType tp) override;
  int ArmyIdleTime() const override;
  void SetConsumeArmy() override;
  bool CanStrikeback() const override { return false; }
  void OnDataChanged() override;                      // of its record
  void OnDataChanged(Gof::ASubject* extra) override;  // an attack extra has acted

  // What species do at the moments of their skill.
  virtual void PlayStartSkillEffect();
  virtual void OnSkillDamage();
  virtual void OnSkillOver();
  virtual bool CanAttackTgt() const;
  virtual std::string AnimationTypeToName(AnimationType type) const;

  const std::shared_ptr<PetData>& Data() const { return mData; }
  bool IsDefensePet() const;
  void SetNormalPvpProperties();  // the stats of ordinary battles
  void SetPatrolCenter(Vec3 center);
  void UpdateAI();
  void OnMasterChanged(bool canBeAttack, QELObject* tgt);
  std::vector<Ref<QELObject>> GetAreaTargets(float range) const;
  void SetTarget(Node* /*model*/, const std::shared_ptr<PetData>& /*data*/) {}
  void Select();
  void UnSelect();

  // Walking.
  void MoveToPosition(Vec3 point);
  void RelayMoveToPosition(Vec3 point);
  void SetReplayMoveTo(const RCmdMoveTo& cmd);
  void SetReplayStandbyToBattle(const RCmdStandbyToBattle& cmd);
  void SetTargetHero(Hero* h);
  bool CopyHeroPath(const std::vector<Vec3>& path);  // false: it goes its own way
  bool MoveToWall() const { return mMoveToWall; }
  void ClearRelocateFlag();
  void CheckStateSeek();
  void StatePatrolling();

  // Fighting.
  int CalculatePetLevelRepress(int atk, QELObject* tgt);
  void OnSkillStatusChanged(int status);  // a PetData::NotifyStatus
  void OnAttackTriggered(int damage);
  void AddCustomArrow();  // of the kind and speed that its species has
  void AddStraightArrow(const AttackArrowConf* row);
  void AddParabolaArrow(const AttackArrowConf* row);
  void SetArrowConfs(QuvData::QelPetArrow& arrow);
  void SetFlyArrowSpeed(QuvData::QelPetArrow& arrow, Conf::UsedApplySk kind);
  void StartSkill();
  void FinishSkillOver(const RCmdSkillOver& cmd);
  Ref<QELObject> CustomTgt() const { return mCustomTgt; }
  void SetCustomTgtEffect(QELObject* tgt) { mCustomTgt = tgt; }
  void AddInterruptBuff(UIQelPet* pet, const std::string& sid);
  void AddInterruptBuff(const std::string& sid);  // to its target
  void SetSeckillDamage(UIQelPet* recv);
  void SetBossScale();
  void RecoveryHpAndAtk(int phase);
  void RescaleBossHpAndAtk(float atkScale, float hpScale);

  // Effects and sounds.
  void PlayRepressEffect();
  void ClearRepressEffect();
  std::string GetUsedCfxName(Conf::UsedApplySk kind) const;
  void AddEffectRef(const std::string& name, Node* inst);
  void RemoveEffectRef(const std::string& name);
  void ClearEffectRef(Node* inst);  // it has ended
  Ref<UIQelEffectRef> EffectCtrl() const { return mEfCtrl; }
  std::vector<Ref<Node>> PlayUsedEffect(Conf::UsedApplySk kind, float duration = -1);
  void PlayUsedSound(Conf::UsedApplySk kind);
  static void PlayUsedSound(const std::string& petId, Conf::UsedApplySk kind);
  static void PlaySE(const std::string& petId, SEType type);
  void SetGrayScale(float gray);
  bool HasDummyMaterials() const;

 protected:
  // What several species share.
  void ShowSkillStart();
  void ShowSkillDamage(float duration = -1);
  bool HasLivingTarget() const;
  void ShootTarget();
  void ShootArrow();

 private:
  int MoshenAttack() const;
  void SetHeroPetProperties();
  void WalkToPoint();
  Ref<QELObject> Intruder();  // whom a guard has to drive away
  void FindTargetInBossMode();
  void FindRandomTarget();
  void FindTargetInBuildMode();
  void FindTargetInDefense();
  void CheckFollowing();
  void CheckNearHero();
  void GoOnAfterSkill();
  Routine RestAfterSkill();
  Routine HideLater();
  void EndBattleLife();
  void UpdateDazeTime(float dt);
  void SetAttackExtras();
  void ClearAttackExtras();
  void ClearAllEffectRef();
  Ref<Node> NewUsedCfxInst(Conf::UsedApplySk kind, bool identity);
  std::vector<Ref<Material>> SetMatEffect(Material* material);
  void SetEffectMat(const std::string& name);
  void RestoreMatEffect();
  void RecalculateRaidBossProperties();
  void InitDummyUis();
  void ClearSurvivalTimeBar();
  void SetDummyDeadEffect();

  std::shared_ptr<PetData> mData;
  bool bMoveToTgt = false;  // it was sent to mMoveToPos
  Vec3 mMoveToPos;
  bool mMoveToWall = false;
  Ref<QELObject> mCustomTgt;  // of its skill
  Ref<UIQelEffectRef> mEfCtrl;
  Ref<Hero> mTgtHero;       // it follows
  bool bFollowing = false;  // it has a path and waits for the hero to leave
  Ref<Sprite2D> mSpr2dPet;
  Dictionary<std::string, std::vector<Ref<Node>>> mEftRefs;  // running effects by their event
  bool mShowRepress = false;
  Ref<Node> mEftRepress;
  float mElapseDazeTime = 0;
  Vec3 mPatrolStartPos, mPatrolPos;
  bool mNeedCompleteAttack = false;
  std::vector<std::shared_ptr<QuvData::AttackExtra>> mAtkExtras;
  Ref<DummySurvivalTimeBar> mAlvBar;
  DESCRIBED(UIQelPet)
};

}  // namespace QelPet
