// A report to the support and its answer.
#pragma once

struct FeedbackData {
  std::string id;
  int type = 0;
  std::string reason;  // may begin with the sender and an "@"
  std::string dealResult;
  int TimeStamp = 0;
  bool isDealed = false, isRead = false;

  std::string ShowReason() const;
  DESCRIBED(FeedbackData)
};
