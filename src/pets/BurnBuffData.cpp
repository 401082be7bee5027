/*
 * Defines two sibling buffs, WorryBuffData and BurnBuffData, both described under BattleBuffData
 * with no fields listed. Neither derives from the other, so a change to one leaves the other
 * alone.
 */
#include "pets/BurnBuffData.h"

namespace QuvData {

DESCRIBE(WorryBuffData, BattleBuffData) {}

void WorryBuffData::FixedUpdate() { NOT_BUILT(); }

void WorryBuffData::SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& /*row*/,
                                 int /*skillLevel*/) {
  NOT_BUILT();
}

DESCRIBE(BurnBuffData, BattleBuffData) {}

void BurnBuffData::FixedUpdate() { NOT_BUILT(); }

void BurnBuffData::SetEffect(Node* /*effect*/) { NOT_BUILT(); }

Ref<Node> BurnBuffData::LoadBuffEffect() { NOT_BUILT(); }

// Needs extraTicks as well, which WorryBuffData's version does not take.
void BurnBuffData::SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& /*row*/,
                                int /*skillLevel*/, int /*extraTicks*/) {
  NOT_BUILT();
}

}  // namespace QuvData
