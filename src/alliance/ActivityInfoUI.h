/*
 * A dialog on QuvUIBase; DESCRIBED brings in the declarations of its methods.
 */
#pragma once

#include "ui/QuvUIBase.h"

class ActivityInfoUI : public QuvUIBase {
 public:
  DESCRIBED(ActivityInfoUI)
};
