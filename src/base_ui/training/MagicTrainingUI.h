#pragma once

#include "ui/QuvUIBase.h"

enum class ContinuesTapMode : int { None = 0, AddTrain = 1, CancelTrain = 2 };

struct ContinuesTap {
  DESCRIBED(ContinuesTap)
};

class MagicTrainingUI : public QuvUIBase {
 public:
  DESCRIBED(MagicTrainingUI)
};
