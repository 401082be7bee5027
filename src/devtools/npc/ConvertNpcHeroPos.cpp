#include "devtools/npc/ConvertNpcHeroPos.h"

DESCRIBE_ENUM(ServerPlatform) { MEMBERS(); }

DESCRIBE(ConvertNpcHeroPos, Component) {}
