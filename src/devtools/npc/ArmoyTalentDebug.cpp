#include "devtools/npc/ArmoyTalentDebug.h"

DESCRIBE(ArmoyTalentDebug, Component) {}
