#pragma once

#include "ui/QuvUIBase.h"

class ResultUI : public QuvUIBase {
 public:
  struct UIChestAwards {
    DESCRIBED(UIChestAwards)
  };
  DESCRIBED(ResultUI)
};
