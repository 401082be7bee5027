#include "alliance/GuildDetailData.h"

DESCRIBE(GuildDetailData) {}

DESCRIBE(GuildMemberDetailData) {}
