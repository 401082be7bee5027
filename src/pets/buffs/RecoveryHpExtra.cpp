/*
 * Two extras of a pet's attack: one gives skill time back, the other heals. Each stops if the
 * pet's data is gone, and mOtherTgt decides whether somebody other than the pet may benefit. The
 * one who benefits is put in mEftTgt before NotifyChanged is called.
 */
#include "pets/buffs/RecoveryHpExtra.h"

#include "battle/units/Hero.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/QELCamera.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/skills/KissOfBlessConf.h"
#include "pets/skills/RangeDataManager.h"

namespace QuvData {

DESCRIBE(RecoveryCdExtra, AttackExtra) {}

void RecoveryCdExtra::Trigger(int /*damage*/) {
  auto pet = mData.lock();
  if (!pet) return;
  const auto battle = mOtherTgt ? QELCamera::ActiveScene<HighLimitSceneManger>() : nullptr;
  const Ref<QelPet::UIQelPet> slowest = battle ? battle->GetMinCdPet(pet->friend_) : nullptr;
  // With no active scene or no slowest pet, the pet itself gets the time.
  if (slowest) pet = slowest->Data();
  pet->RecoverySkillTime(mCdVal);
  mEftTgt = pet->UiPet();
  NotifyChanged();
}

DESCRIBE(RecoveryHpExtra, AttackExtra) {}

// Whom a pet heals that helps others: its master, or who needs it most.
static Ref<QELObject> neediest(QelPet::PetData& pet) {
  if (pet.Role() == QelPet::PetData::PetRoleSk::GodOfWar) {
    const Ref<Hero> master = pet.Master();
    // A master who cannot be attacked gives null, and Trigger then heals the pet itself.
    return master && master->CanBeAttack() ? master.get() : nullptr;
  }
  const auto battle = QELCamera::ActiveScene<HighLimitSceneManger>();
  if (!battle) return nullptr;
  const auto kiss = std::dynamic_pointer_cast<Conf::KissOfBlessConf>(pet.BattleSkillCnf());
  return battle->GetWeakestTarget(pet.friend_, kiss ? kiss->OppoTgtRates().get() : nullptr);
}

void RecoveryHpExtra::Trigger(int /*damage*/) {
  const auto pet = mData.lock();
  if (!pet) return;
  mEftTgt = pet->UiPet();
  if (const Ref<QELObject> other = mOtherTgt ? neediest(*pet) : nullptr) mEftTgt = other;
  if (!mEftTgt) return;
  // Healing travels as an attack with negative damage, so an mHpVal of 50 or -50 sends -50.
  MessageRouter::instance()->SendAttackMessage(
      {.damage = -std::abs(mHpVal), .receiver = mEftTgt->uID, .sender = pet->Uid()});
  NotifyChanged();
}

}  // namespace QuvData
