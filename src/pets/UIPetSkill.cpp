/*
 * Describes the skill component and three skills derived from it. The derived ones define no
 * methods here and so use the start, frame, trigger and configuration methods of UIPetSkill.
 */
#include "pets/UIPetSkill.h"

namespace QelPet {

DESCRIBE(UIPetSkill, Component) {}

void UIPetSkill::onStart() { NOT_BUILT(); }

void UIPetSkill::onFrame() { NOT_BUILT(); }

void UIPetSkill::Trigger(const std::shared_ptr<PetData>& /*data*/) { NOT_BUILT(); }

std::shared_ptr<Conf::PetSkillConf> UIPetSkill::SkillConf() const { NOT_BUILT(); }

DESCRIBE(UICleavedSky, UIPetSkill) {}

DESCRIBE(UIForgetFog, UIPetSkill) {}

DESCRIBE(UITwinSnakeCure, UIPetSkill) {}

}  // namespace QelPet
