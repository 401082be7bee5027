/*
 * Describes the events for reports. SendReportEvent takes its values as four separate arguments,
 * while SendReportAbuseEvent takes one ReportData.
 */
#include "api/SendReportEvent.h"

DESCRIBE(GetReportsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetReportsEvent::setData() { NOT_BUILT(); }

void GetReportsEvent::getData() { NOT_BUILT(); }

DESCRIBE(SendReportEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendReportEvent::setData(int /*type*/, const std::string& /*feedback*/,
                              const std::string& /*dt_id*/, const std::string& /*nickName*/) {
  NOT_BUILT();
}

DESCRIBE(SendReportAbuseEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendReportAbuseEvent::SetRequestData(const ReportData& /*data*/) { NOT_BUILT(); }

// Goes in as the argument of SetRequestData instead of coming back as a reply, hence two uids and
// the message concerned, but no code.
DESCRIBE(SendReportAbuseEvent::ReportData) {
  FIELDS(uid, target_uid, target_message_id, target_message);
}
