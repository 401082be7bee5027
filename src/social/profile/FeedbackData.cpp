#include "social/profile/FeedbackData.h"

DESCRIBE(FeedbackData) {}
