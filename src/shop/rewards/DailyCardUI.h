#pragma once

#include "engine/object/Component.h"

class DailyAchieveCardUI : public Component {
 public:
  DESCRIBED(DailyAchieveCardUI)
};

class DailyCardUI : public Component {
 public:
  DESCRIBED(DailyCardUI)
};

class SystemGiftBlockUI : public Component {
 public:
  DESCRIBED(SystemGiftBlockUI)
};
