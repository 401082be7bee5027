#pragma once

#include "ui/QuvUIBase.h"

class VipPanel : public QuvUIBase {
 public:
  DESCRIBED(VipPanel)
};
