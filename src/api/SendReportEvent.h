/*
 * Declares the report events; only the abuse report nests a record, for its request values.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct GetReportsEvent : ZVSnsEvent {
  DESCRIBED(GetReportsEvent)
};

struct SendReportAbuseEvent : ZVSnsEvent {
  struct ReportData {
    DESCRIBED(ReportData)
  };
  DESCRIBED(SendReportAbuseEvent)
};

struct SendReportEvent : ZVSnsEvent {
  DESCRIBED(SendReportEvent)
};
