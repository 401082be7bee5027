#include "battle/magic/TriggerBase.h"

DESCRIBE(TriggerBase, Component) {}

DESCRIBE(ProbTrigger, TriggerBase) {}

DESCRIBE(TimeTrigger, TriggerBase) {}
