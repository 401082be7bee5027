#pragma once

struct FeedbackData {
  DESCRIBED(FeedbackData)
};
