#include "ui/SkillEvent.h"

DESCRIBE(SkillEvent, NewBaseEvent) {}
