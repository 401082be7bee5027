#pragma once

#include "ui/QuvUIBase.h"

class DailyGiftsUI : public QuvUIBase {
 public:
  DESCRIBED(DailyGiftsUI)
};
