/*
 * Defines the ghost storm buff, with hooks for entering, leaving and fixed steps, an effect setter
 * and loader, and setup from a skill row and level.
 */
#include "pets/GhostStormBuffData.h"

namespace QuvData {

DESCRIBE(GhostStormBuffData, BattleBuffData) {}

void GhostStormBuffData::Enter() { NOT_BUILT(); }

void GhostStormBuffData::Exit() { NOT_BUILT(); }

void GhostStormBuffData::FixedUpdate() { NOT_BUILT(); }

void GhostStormBuffData::SetEffect(Node* /*effect*/) { NOT_BUILT(); }

Ref<Node> GhostStormBuffData::LoadBuffEffect() { NOT_BUILT(); }

void GhostStormBuffData::SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& /*row*/,
                                      int /*skillLevel*/) {
  NOT_BUILT();
}

}  // namespace QuvData
