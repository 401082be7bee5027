// What every attacker carries beside its scene object: its combat values, one attack at a time when
// the owner's animation reaches the hit, and the damage rule of each hit. The one who is hit
// applies armour, blessings and the loss of hit points itself.
#pragma once

#include "battle/units/FavoriteTarget.h"
#include "engine/object/Component.h"
#include "game/objects/ArmyType.h"
#include "game/objects/QELObjectID.h"

class Node;
class QELObject;
class QELShootEffectBase;
namespace QelPet {
struct PetData;
class UIPetAttackComponent;
}  // namespace QelPet

enum class AttackComponent_AttackType : int {
  Fight = 0,  // damage around the owner at once
  Shoot = 1,  // a projectile, which does the damage when it arrives
  Spring = 2  // a trap throws its targets into the air
};

// Gameplay settings.
struct AttackComponent_HellTowerMultiConf {
  int FixedHellTowerMultiAttack = 0;  // above 0: a hell tower hits all the targets it has chosen
  DESCRIBED(AttackComponent_HellTowerMultiConf)
};

class AttackComponent : public Component {
 public:
  using AttackType = AttackComponent_AttackType;
  using HellTowerMultiConf = AttackComponent_HellTowerMultiConf;
  enum class FrozeSk : int {
    None = 0,
    Froze = 1,       // no attacks
    ReduceSpeed = 2  // longer intervals
  };
  using CustomCalculateDamage = Delegate<int(Vec3 hitPos, QELObject* target)>;
  using PetCalculateDamage = Delegate<int(int damage, QELObject* target)>;

  static constexpr int sMiniDamage = 1;  // of a hit, however much it was reduced

  CustomCalculateDamage dlgCalculateDamage;  // replaces the computed damage

  void Init(QELObject* owner, AttackType type, Node* attackTrans);
  void Attack();  // at the owner's target
  void PetAttack(const PetCalculateDamage& dlg);
  void AttackTarget(QELObject* target);
  void Damage(Vec3 pos);                                      // one hit around a place
  std::vector<Ref<QELObject>> GetAttackTargets(Vec3 hitPos);  // whom such a hit would reach
  void SpringTargets();
  void Stop();                // takes back the projectile in flight
  void Hit();                 // the projectile has arrived
  void StartFroze(int rate);  // percent of the attack speed that is left; below 1 no attacks
  void StopFroze();
  bool IsPerfectFroze() const { return mFrozeSk == FrozeSk::Froze; }
  void OnAttackDamage(int damage);
  void SetDamageDelegate(const Delegate<void(int damage)>& dlg) { mOnDamageDlg = dlg; }

  FavoriteTarget favoriteTarget() const { return mFavoriteTarget; }
  void favoriteTarget(FavoriteTarget value) { mFavoriteTarget = value; }
  Targets targets() const { return mTargets; }
  void targets(Targets value) { mTargets = value; }
  bool CanReach(ArmyType type) const {
    return mTargets == TARGETS_GroundAndAir || (mTargets == TARGETS_Air) == (type == AT_Air);
  }
  DamageType damageType() const { return mDamageType; }
  void damageType(DamageType value) { mDamageType = value; }
  float range() const { return mAttackRange; }
  void range(float value) { mAttackRange = value; }
  float forbidRange() const { return mForbidRange; }
  void forbidRange(float value) { mForbidRange = value; }
  float areaRange() const { return mAreaAttackRange; }
  void areaRange(float value) { mAreaAttackRange = value; }
  float interval() const { return mAttackInterval; }
  void interval(float seconds) { mAttackInterval = seconds; }
  int damage() const { return mAttackValue; }
  void damage(int value) { mAttackValue = value; }
  int damageMax() const { return mAttackValueMax; }  // at the highest level, for views
  void damageMax(int value) { mAttackValueMax = value; }
  int damagePerSec() const;
  int damagePerSecMax() const;
  int additionalEffect() const { return mAdditionalEffect; }  // multiplies hits on favourites
  void additionalEffect(int factor) { mAdditionalEffect = factor; }
  bool shakeCamera() const { return mShakeCamera; }
  void shakeCamera(bool on) { mShakeCamera = on; }
  int antiArmor() const { return mAntiArmor; }
  void antiArmor(int value) { mAntiArmor = value; }

  // Kinds that it never damages, and kinds that it aims at only when there is nothing else.
  const std::vector<QELObjectID>& ImmunityID() const { return mImmunityID; }
  void ImmunityID(std::vector<QELObjectID> ids) { mImmunityID = std::move(ids); }
  const std::vector<QELObjectID>& AvoidObjects() const { return mAvoidObjects; }
  void AvoidObjects(std::vector<QELObjectID> ids) { mAvoidObjects = std::move(ids); }
  const std::vector<QELObjectID>& CustomFavoriteTypes() const { return mCsmFvtTypes; }
  void SetCustomFavoriteTypes(std::vector<QELObjectID> cids) { mCsmFvtTypes = std::move(cids); }
  bool IsCustomFavoriteType(QELObjectID tid) const;

  const std::shared_ptr<QelPet::PetData>& PetData() const { return mPetData; }
  Ref<QelPet::UIPetAttackComponent> PetAtkComponent() const { return mPetAtk; }

 private:
  void AttachPetAttack();
  void Strike();
  QELShootEffectBase* PrepareShot();
  int DamageOn(QELObject& target, Vec3 pos) const;

  FavoriteTarget mFavoriteTarget = FTT_Any;
  Targets mTargets = TARGETS_Ground;
  DamageType mDamageType = DAMAGE_Single;
  float mAttackRange = 0, mForbidRange = 0, mAreaAttackRange = 0;
  float mAttackInterval = 0;
  int mAttackValue = 0, mAttackValueMax = 0;
  int mAdditionalEffect = 0;
  bool mShakeCamera = false;
  int mAntiArmor = 0;
  std::vector<QELObjectID> mImmunityID;
  Ref<QELObject> mOwner;
  AttackType mAttackType = AttackType::Fight;
  Ref<Node> mAttackTrans;  // where projectiles start
  Ref<Node> mArrow;        // the projectile in flight
  PetCalculateDamage dlgPetDamage;
  std::vector<QELObjectID> mAvoidObjects;
  FrozeSk mFrozeSk = FrozeSk::None;
  float mCachedInterval = -1;  // before a freeze stretched it
  Ref<Node> mGoAtkCfx;         // a hero's own projectile
  std::shared_ptr<QelPet::PetData> mPetData;
  Ref<QelPet::UIPetAttackComponent> mPetAtk;
  std::vector<QELObjectID> mCsmFvtTypes;
  Delegate<void(int damage)> mOnDamageDlg;
  DESCRIBED(AttackComponent)
};
