/*
 * Turns one attack of an owner into damage. Attack and AttackTarget choose a path by attack type:
 * a fighter goes straight to Damage, a shooter launches a projectile that is kept in mArrow, and a
 * trap throws its targets up. Damage gathers the targets, drops the immune ones, works out each
 * hit with DamageOn and hands it over by a direct call or through the message router. Init has to
 * come first, since the other methods use mOwner and mAttackTrans unchecked. Slowing stretches the
 * same mAttackInterval that the damage-per-second figures divide by.
 */
#include "battle/units/AttackComponent.h"

#include "battle/defences/HellTower.h"
#include "battle/defences/TrapBase.h"
#include "battle/effects/EffectManager.h"
#include "battle/effects/QELShootEffectBase.h"
#include "battle/units/Footman.h"
#include "battle/units/Hero.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/HellTowerConf.h"
#include "config/core/GameplayConfManager.h"
#include "config/pets/PetConf.h"
#include "engine/object/Node.h"
#include "engine/object/ObjectPool.h"
#include "game/QELUtility.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/objects/MessageRouter.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "heroes/data/HeroData.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIPetAttackComponent.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/towers_and_posts/QelPetTower.h"

DESCRIBE_ENUM(AttackComponent_AttackType) { MEMBERS(Fight, Shoot, Spring); }

DESCRIBE(AttackComponent::HellTowerMultiConf) { FIELDS(FixedHellTowerMultiAttack); }

DESCRIBE(AttackComponent, Component) {
  PARTS(mFavoriteTarget, mTargets, mDamageType, mAttackRange, mForbidRange, mAreaAttackRange,
        mAttackInterval, mAttackValue, mAdditionalEffect, mShakeCamera, mAntiArmor, mImmunityID);
}

namespace {

bool contains(const std::vector<QELObjectID>& ids, QELObjectID id) {
  return std::find(ids.begin(), ids.end(), id) != ids.end();
}

// How well a hell tower that burns a single target does against some of them.
int hellTowerDamage(int damage, const QELObject& target) {
  const auto conf = std::dynamic_pointer_cast<Conf::HellTowerConf>(
      Conf::BuildingConfManager::Instance()->GetData(BID_HellTower));
  // Stays 1 for anyone who is neither a hero nor one of the two kinds below, so they take the full
  // value; with a rate of 0.5, 40 becomes 20.
  float rate = 1;
  if (dynamic_cast<const Hero*>(&target)) {
    rate = conf->heroDamageRate;
  } else if (target.objectID == AID_Centaur || target.objectID == AID_Tauren) {
    rate = conf->ironArmyDamageRate;
  }
  return num::toInt(static_cast<float>(damage) * rate);
}

// What this attacker makes of a hit on this target.
int damageOf(QELObject& owner, int damage, const QELObject& target) {
  if (owner.objectID == AID_Flamen) {
    // The halving is an integer division, so 25 becomes 12 and 1 becomes 0.
    const bool hard = dynamic_cast<const Hero*>(&target) || dynamic_cast<const Titan*>(&target);
    return hard ? damage / 2 : damage;
  }
  if (const auto* tower = dynamic_cast<const HellTower*>(&owner)) {
    return tower->attackMode() == HellTowerMode::SingleAttack ? hellTowerDamage(damage, target)
                                                              : damage;
  }
  // Both tests count: a pet tower with another object ID adds nothing.
  const auto* petTower = dynamic_cast<const QelPet::QelPetTower*>(&owner);
  return petTower && owner.objectID == BID_PetTower ? damage + petTower->ProductiveAttack()
                                                    : damage;
}

}  // namespace

void AttackComponent::Init(QELObject* owner, AttackType type, Node* attackTrans) {
  mOwner = owner;
  mAttackType = type;
  mAttackTrans = attackTrans;
  const auto* hero = dynamic_cast<const Hero*>(owner);
  // For others mGoAtkCfx stays null, and that is what sends their shots to the EffectManager in
  // Attack.
  if (!hero) return;
  mGoAtkCfx = hero->GoCfxAtk();
  mPetData = hero->heroData() ? hero->heroData()->PetData() : nullptr;
  AttachPetAttack();
}

void AttackComponent::AttachPetAttack() {
  // A pet joins in only in this scene; elsewhere mPetAtk stays null although mPetData is set.
  if (!mPetData || !QELCamera::ActiveScene<HighLimitSceneManger>()) return;
  mPetAtk = QelPet::UIPetAttackComponent::AttachPetAttack(&mOwner->node(), mPetData->BattleCnf());
}

void AttackComponent::Attack() {
  if (IsPerfectFroze()) return;
  switch (mAttackType) {
    case AttackType::Spring:
      return SpringTargets();
    case AttackType::Fight:
      return Strike();
    case AttackType::Shoot:
      if (mGoAtkCfx) QuvMusicManager::instance()->PlayShootFireSE(mOwner->objectID);
      // A hero's own projectile is instantiated here, while the others come from NewArrow. Stop
      // tells the two apart by mGoAtkCfx again, so both places must use the same test.
      mArrow = mGoAtkCfx
                   ? Node::instantiate(mGoAtkCfx, mAttackTrans->position(), mGoAtkCfx->rotation())
                   : EffectManager::instance()
                         ->NewArrow(mAttackTrans->position(), mOwner->objectID)
                         .get();
      if (QELShootEffectBase* shot = PrepareShot()) shot->Shoot(mOwner);
  }
}

void AttackComponent::PetAttack(const PetCalculateDamage& dlg) {
  // Stored before the attack because a fighter reaches DamageOn within this very call. It also
  // stays set afterwards, so a projectile that lands later still finds it.
  dlgPetDamage = dlg;
  Attack();
}

// The given target steers only the projectile: a fighter strikes around itself as in Attack, and a
// spring trap does nothing.
void AttackComponent::AttackTarget(QELObject* target) {
  if (IsPerfectFroze()) return;
  if (mAttackType == AttackType::Fight) return Strike();
  if (mAttackType != AttackType::Shoot) return;
  mArrow = EffectManager::instance()->NewArrow(mAttackTrans->position(), mOwner->objectID, target);
  if (QELShootEffectBase* shot = PrepareShot()) shot->Shoot(mOwner, target);
}

void AttackComponent::Strike() {
  Damage(mOwner->node().position());
  if (mShakeCamera) QELCamera::instance()->Shake(1);
}

// None for kinds that have no projectile.
QELShootEffectBase* AttackComponent::PrepareShot() {
  if (!mArrow) return nullptr;
  mArrow->parent(&mOwner->node());
  // Set after the parent, because a local rotation is relative to it.
  mArrow->localRotation({});
  auto* shot = mArrow->get<QELShootEffectBase>();
  shot->IsArtifactCfx(mGoAtkCfx);
  if (dynamic_cast<const QelPet::QelPetTower*>(mOwner.get())) {
    shot->hitEffect = EffectManager::instance()->petTowerHitPrefab;
  }
  return shot;
}

std::vector<Ref<QELObject>> AttackComponent::GetAttackTargets(Vec3 hitPos) {
  std::vector<Ref<QELObject>> targets;
  // A single-target attacker skips this and starts with an empty list, so hitPos does not matter
  // to it.
  if (mDamageType == DAMAGE_Area) {
    targets = QELCamera::ActiveScene()->GetAreaAttackTargetList(mOwner, hitPos, mAreaAttackRange);
  }
  const Ref<QELObject> aim = mOwner->target();
  // The search keeps the aim from being hit twice when the area already holds it; an aim outside
  // the area is hit all the same.
  if (aim && std::find(targets.begin(), targets.end(), aim) == targets.end()) {
    targets.push_back(aim);
  }
  const auto* tower = dynamic_cast<const HellTower*>(mOwner.get());
  if (tower && tower->attackMode() == HellTowerMode::MultiAttack) {
    const auto conf = Conf::GameplayConfManager::Instance()->GetConfig<HellTowerMultiConf>();
    // The tower's own choice replaces the list gathered so far instead of adding to it; with the
    // setting at 0 that list stands.
    if (conf && conf->FixedHellTowerMultiAttack > 0) return tower->MultiTargets();
  }
  return targets;
}

void AttackComponent::Damage(Vec3 pos) {
  for (const Ref<QELObject>& target : GetAttackTargets(pos)) {
    if (!target || contains(mImmunityID, target->objectID)) continue;
    const int damage = DamageOn(*target, pos);
    // Either way the target receives the finished number together with mAntiArmor; only the route
    // differs.
    if (mOwner->UseFSM()) {
      target->FSMStateAttacked(mOwner->uID, damage, mAntiArmor);
    } else {
      MessageRouter::instance()->SendAttackMessage({.damage = damage,
                                                    .receiver = target->uID,
                                                    .sender = mOwner->uID,
                                                    .antiArmor = mAntiArmor});
    }
  }
  if (dynamic_cast<const QelPet::QelPetTower*>(mOwner.get())) {
    QuvMusicManager::instance()->PlayLightingAttack(false);
  }
  // Reports the plain attack value once for each call, whatever DamageOn made of it and however
  // many targets there were.
  OnAttackDamage(mAttackValue);
}

// Below 1 it heals, and nothing takes from that.
int AttackComponent::DamageOn(QELObject& target, Vec3 pos) const {
  int damage = mAttackValue;
  // Being a favourite in either sense is enough, and being one in both multiplies only once: 30
  // with a factor of 4 gives 120.
  if (QELUtility::IsFavoriteType(mFavoriteTarget, target.objectID) ||
      IsCustomFavoriteType(target.objectID)) {
    damage *= mAdditionalEffect;
  }
  damage = damageOf(*mOwner, damage, target);
  // The result replaces everything worked out above, favourite factor included. The pet rule comes
  // next and so receives the replaced value.
  if (dlgCalculateDamage) damage = dlgCalculateDamage(pos, &target);
  if (dlgPetDamage && dynamic_cast<const QelPet::UIQelPet*>(mOwner.get())) {
    damage = dlgPetDamage(damage, &target);
  }
  const auto& battle = PlayerManager::instance()->battleData;
  // Without battle data nothing is taken off. A hit of 12 with a reduction of 5 leaves 7, while 5
  // with a reduction of 9 would be -4 and is raised to 1.
  const int reduction = battle ? battle->GetRelativeDamage(mOwner->objectID, target.objectID) : 0;
  const bool reduced = reduction >= 1 && damage >= 1;
  return reduced ? std::max(damage - reduction, sMiniDamage) : damage;
}

void AttackComponent::SpringTargets() {
  auto* trap = dynamic_cast<TrapBase*>(mOwner.get());
  // In a replay driven by events the trap throws nobody from here.
  if (!trap || mOwner->InRecordEventMode()) return;
  for (const Ref<QELObject>& target : trap->AttackTargets()) {
    if (auto* unit = dynamic_cast<QELAvatar*>(target.get())) unit->StartSpring(mOwner->uID);
  }
}

void AttackComponent::Stop() {
  // Emptying the member first makes a second Stop harmless, while the local reference keeps hold
  // of the projectile until it is dealt with.
  const Ref<Node> arrow = std::exchange(mArrow, nullptr);
  if (!arrow) return;
  if (mGoAtkCfx) {
    arrow->destroy();
  } else {
    ObjectPool::giveBack(arrow);
  }
}

// Only forgets the projectile, so that a later Stop cannot take back one that has already landed.
void AttackComponent::Hit() { mArrow = nullptr; }

void AttackComponent::StartFroze(int rate) {
  if (rate <= 0) {  // nothing is left of its speed
    mFrozeSk = FrozeSk::Froze;
    return;
  }
  mFrozeSk = FrozeSk::ReduceSpeed;
  // The interval is saved only on the first slowing, so that several do not pile up. With an
  // interval of 2, a rate of 50 gives 4; a following rate of 80 gives 2 * 100 / 80 = 2.5, counted
  // from the saved 2 and not from 4.
  if (mCachedInterval < 0) mCachedInterval = mAttackInterval;
  mAttackInterval = mCachedInterval * 100 / static_cast<float>(rate);
}

void AttackComponent::StopFroze() {
  // A negative cache means that the interval was never stretched, so there is nothing to restore.
  if (mCachedInterval < 0) {
    mFrozeSk = FrozeSk::None;
  } else {
    // Writing -1 back lets the next slowing save the interval afresh.
    mAttackInterval = std::exchange(mCachedInterval, -1);
  }
}

void AttackComponent::OnAttackDamage(int damage) { mOnDamageDlg(damage); }

// Needs an interval other than 0, which is the field's initial value. Slowing lowers the figure:
// 30 every 1.5 seconds is 20, and at half speed 10.
int AttackComponent::damagePerSec() const {
  return num::toInt(static_cast<float>(mAttackValue) / mAttackInterval);
}

int AttackComponent::damagePerSecMax() const {
  return num::toInt(static_cast<float>(mAttackValueMax) / mAttackInterval);
}

bool AttackComponent::IsCustomFavoriteType(QELObjectID tid) const {
  return contains(mCsmFvtTypes, tid);
}
