/*
 * Lists the message fields by which the reflector maps JSON to these types; derived messages name
 * SdkApiData as their base and share its fields.
 */
#include "channels/platform/SdkApiData.h"

namespace QuvSP {

DESCRIBE(SdkApiData) { FIELDS(api_name, code, msg, sdk_msg); }

DESCRIBE(SdkKeyClickData, SdkApiData) { FIELDS(keyCode); }

DESCRIBE(SdkUserData, SdkApiData) {
  FIELDS(nickname, playerid, isauth, gameauthsign, ts, playerlevel, token);
}

DESCRIBE(SdkProductData, SdkApiData) {
  FIELDS(requestid, merchantid, orderid, productno, sign, errmsg);
}

DESCRIBE(SdkConf) { FIELDS(go_name, go_method); }

DESCRIBE(ZVSdkServerUser) { FIELDS(accountId, creator, code); }

}  // namespace QuvSP
