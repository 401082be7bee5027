#include "channels/YiJieChannelId.h"

DESCRIBE(YiJieChannelId) {}
