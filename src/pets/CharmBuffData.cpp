/*
 * Defines the charm and stealth buffs. Charm has both Enter and Exit and an effect loader; stealth
 * has Enter and FixedUpdate, with no Exit defined here.
 */
#include "pets/CharmBuffData.h"

namespace QuvData {

DESCRIBE(CharmBuffData, BattleBuffData) {}

void CharmBuffData::Enter() { NOT_BUILT(); }

void CharmBuffData::Exit() { NOT_BUILT(); }

Ref<Node> CharmBuffData::LoadBuffEffect() { NOT_BUILT(); }

void CharmBuffData::SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& /*row*/,
                                 int /*skillLevel*/) {
  NOT_BUILT();
}

DESCRIBE(StealthBuffData, BattleBuffData) {}

void StealthBuffData::FixedUpdate() { NOT_BUILT(); }

void StealthBuffData::Enter() { NOT_BUILT(); }

}  // namespace QuvData
