/*
 * Defines the dizzy buff: Enter and Exit hooks, an effect loader, and setup from a skill row and
 * level.
 */
#include "pets/DizzyBuffData.h"

namespace QuvData {

DESCRIBE(DizzyBuffData, BattleBuffData) {}

void DizzyBuffData::Enter() { NOT_BUILT(); }

void DizzyBuffData::Exit() { NOT_BUILT(); }

Ref<Node> DizzyBuffData::LoadBuffEffect() { NOT_BUILT(); }

void DizzyBuffData::SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& /*row*/,
                                 int /*skillLevel*/) {
  NOT_BUILT();
}

}  // namespace QuvData
