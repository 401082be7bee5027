/*
 * Takes the sender off a report's text before it is shown.
 */
#include "social/profile/FeedbackData.h"

DESCRIBE(FeedbackData) { FIELDS(id, type, reason, dealResult, TimeStamp, isDealed, isRead); }

std::string FeedbackData::ShowReason() const {
  const std::size_t end = reason.find('@');
  // Cuts at the first "@" only: "u7@a@b" gives "a@b".
  return end == reason.npos ? reason : reason.substr(end + 1);
}
