/*
 * Registers the six fields of SFOnlineUser for reflection.
 */
#include "channels/aggregation/SFOnlineUser.h"

DESCRIBE(SFOnlineUser) { FIELDS(id, channelId, channelUserId, userName, token, productCode); }
