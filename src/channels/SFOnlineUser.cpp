/*
 * Describes the user record by its ids, name, token and product code.
 */
#include "channels/SFOnlineUser.h"

DESCRIBE(SFOnlineUser) { FIELDS(id, channelId, channelUserId, userName, token, productCode); }
