/*
 * Declares SkillEvent as a NewBaseEvent, so it can travel as one.
 */
#pragma once

#include "ui/NewEventDispatcher.h"

struct SkillEvent : NewBaseEvent {
  DESCRIBED(SkillEvent)
};
