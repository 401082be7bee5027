#pragma once

#include "alliance/InboxCardUI.h"

class RecAchievementCardUI : public InboxCardUI {
 public:
  DESCRIBED(RecAchievementCardUI)
};
