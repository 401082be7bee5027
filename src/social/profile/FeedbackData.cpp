#include "social/profile/FeedbackData.h"

DESCRIBE(FeedbackData) { FIELDS(id, type, reason, dealResult, TimeStamp, isDealed, isRead); }

std::string FeedbackData::ShowReason() const { NOT_BUILT(); }
