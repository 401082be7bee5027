#include "api/SendReportEvent.h"

DESCRIBE(GetReportsEvent, ZVSnsEvent) {}

DESCRIBE(SendReportAbuseEvent, ZVSnsEvent) {}

DESCRIBE(SendReportAbuseEvent::ReportData) {}

DESCRIBE(SendReportEvent, ZVSnsEvent) {}
