#include "alliance/GuildManager.h"

DESCRIBE_ENUM(GuildOperate) { MEMBERS(); }

DESCRIBE(GuildManager, Component) {}
