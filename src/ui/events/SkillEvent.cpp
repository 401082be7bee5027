/*
 * Describes SkillEvent with its two payload fields and builds one around a control.
 */
#include "ui/events/SkillEvent.h"

#include "game/effects_and_sound/BaseParticleControl.h"

DESCRIBE(SkillEvent, NewBaseEvent) { FIELDS(PCtrl, data); }

SkillEvent::SkillEvent(const std::string& type, BaseParticleControl* control)
    : NewBaseEvent(type), PCtrl(control) {}
