// What players tell those who run the game: questions with their answers, and abuse in the chat.
#pragma once

#include "net/requests/ZVSnsEvent.h"

class GetReportsEvent : public ZVSnsEvent {
 public:
  void setData();
  void getData();

 private:
  static constexpr const char* api_name = "report.getReports";
  DESCRIBED(GetReportsEvent)
};

class SendReportEvent : public ZVSnsEvent {
 public:
  void setData(int type, const std::string& feedback, const std::string& dt_id,
               const std::string& nickName);

 private:
  static constexpr const char* api_name = "report.send";
  DESCRIBED(SendReportEvent)
};

class SendReportAbuseEvent : public ZVSnsEvent {
 public:
  struct ReportData {
    std::string uid;         // who reports
    std::string target_uid;  // whom
    std::string target_message_id, target_message;
    DESCRIBED(ReportData)
  };

  void SetRequestData(const ReportData& data);

 private:
  static constexpr const char* api_name = "report.reportAbuse";
  DESCRIBED(SendReportAbuseEvent)
};
