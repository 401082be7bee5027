/*
 * Defines the fog buff and the lock buff it creates for a target. The fog buff has separate
 * helpers for stealth buffs, lock buffs and clearing friends' buffs.
 */
#include "pets/ForgetFogBuffData.h"

namespace QuvData {

DESCRIBE(ForgetFogBuffData, BattleBuffData) {}

void ForgetFogBuffData::Enter() { NOT_BUILT(); }

void ForgetFogBuffData::FixedUpdate() { NOT_BUILT(); }

void ForgetFogBuffData::SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& /*row*/,
                                     int /*skillLevel*/) {
  NOT_BUILT();
}

void ForgetFogBuffData::AddStealthBufs() { NOT_BUILT(); }

void ForgetFogBuffData::AddLockBuffs() { NOT_BUILT(); }

void ForgetFogBuffData::ClearFriendBuffs() { NOT_BUILT(); }

// Returns shared ownership, so a lock buff can outlive the fog buff that made it.
std::shared_ptr<LockBuffData> ForgetFogBuffData::NewLockBuffData(QELObject* /*target*/) {
  NOT_BUILT();
}

DESCRIBE(LockBuffData, BattleBuffData) {}

void LockBuffData::Enter() { NOT_BUILT(); }

void LockBuffData::FixedUpdate() { NOT_BUILT(); }

Ref<Node> LockBuffData::LoadBuffEffect() { NOT_BUILT(); }

}  // namespace QuvData
