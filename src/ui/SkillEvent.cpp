/*
 * Describes SkillEvent and builds it from an event type and a particle control.
 */
#include "ui/SkillEvent.h"

#include "game/BaseParticleControl.h"

DESCRIBE(SkillEvent, NewBaseEvent) { FIELDS(PCtrl, data); }

// Passes type on to the base and keeps the control; data is not set from an argument.
SkillEvent::SkillEvent(const std::string& type, BaseParticleControl* control)
    : NewBaseEvent(type), PCtrl(control) {}
