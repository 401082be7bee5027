#include "alliance/GuildInfoData.h"

DESCRIBE(GuildInfoData) {}
