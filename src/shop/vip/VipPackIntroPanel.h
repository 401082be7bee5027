#pragma once

#include "ui/QuvUIBase.h"

class VipPackIntroPanel : public QuvUIBase {
 public:
  DESCRIBED(VipPackIntroPanel)
};
