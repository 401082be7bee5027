#include "channels/SFOnlineUser.h"

DESCRIBE(SFOnlineUser) {}
