#include "ui/SkillEvent.h"

DESCRIBE(SkillEvent, NewBaseEvent) { FIELDS(PCtrl, data); }

SkillEvent::SkillEvent(const std::string& /*type*/, BaseParticleControl* /*control*/) {
  NOT_BUILT();
}
