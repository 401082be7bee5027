// Tells what the alliance's activities are about. The text is the template's.
#pragma once

#include "ui/windows/QuvUIBase.h"

class ActivityInfoUI : public QuvUIBase {
 public:
  void Init();  // opens it
  void OnOKClick();
  void CloseDialog();
  DESCRIBED(ActivityInfoUI)
};
