/*
 * Describes the device login event, its result codes and two records, ServerNoticeData and
 * ApiLinkData. LoginModeEx::OnDeviceLogin() reads the event and branches on the DT_RET value of
 * getData(). The methods here consist of NOT_BUILT() alone.
 */
#include "boot/DTLoginEvent.h"

// LoginModeEx has no case for Notice_Error and Other_Error, so both take its default branch, which
// shows a notice.
DESCRIBE_ENUM(DTLoginEvent_DT_RET) {
  MEMBERS(UNDER_ATTACK, VERSION_ERROR, SERVER_ERROR, LOGION_SUCCESS, Notice_Error, Other_Error,
          Apilink_Error);
}

// LoginModeEx adds left_time to the server time to get the end of a countdown, but only for a
// notice whose type is 1.
DESCRIBE(DTLoginEvent::ServerNoticeData) { FIELDS(msg, type, left_time); }

DESCRIBE(DTLoginEvent, ZVSnsEvent) {
  FIELDS(u, t, server_ts, site_id, device_token_id, OnAttackLeftTime);
  STATICS(IsLogined);
  CONSTANTS(api_name);
}

void DTLoginEvent::setData() { NOT_BUILT(); }

void DTLoginEvent::setData(const std::string& /*dtId*/) { NOT_BUILT(); }

void DTLoginEvent::setData(const std::string& /*dtId*/, int /*st_id*/) { NOT_BUILT(); }

void DTLoginEvent::setData(const std::string& /*dtId*/, int /*st_id*/, int /*server_id*/) {
  NOT_BUILT();
}

void DTLoginEvent::decode() { NOT_BUILT(); }

DTLoginEvent::DT_RET DTLoginEvent::getData() { NOT_BUILT(); }

void DTLoginEvent::SetAccountId() { NOT_BUILT(); }

void DTLoginEvent::SetAesConf() { NOT_BUILT(); }

bool DTLoginEvent::SetApiLinkData() { NOT_BUILT(); }

DESCRIBE(DTLoginEvent::ApiLinkData) {
  FIELDS(code, announceUrl, agreementUrl, absoluteUrl, gameConfigUrl, payNotifyUrl, snsUrl,
         socketIp, order_url, iosValidatingUrl, yijie_pay_sync_url, gameDataUrl, versionCheckUrl,
         newestVersionUrl);
}
