/*
 * Defines the kiss buff: an Enter hook, a fixed-step hook, and setup from a skill row and level.
 */
#include "pets/KissBuffData.h"

namespace QuvData {

DESCRIBE(KissBuffData, BattleBuffData) {}

void KissBuffData::Enter() { NOT_BUILT(); }

void KissBuffData::FixedUpdate() { NOT_BUILT(); }

void KissBuffData::SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& /*row*/,
                                int /*skillLevel*/) {
  NOT_BUILT();
}

}  // namespace QuvData
