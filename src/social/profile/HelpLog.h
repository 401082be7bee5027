#pragma once

#include "engine/object/Component.h"
#include "ui/QuvUIBase.h"

enum class HelpLog_HelpEnum : int;

enum class HelpLog_HelpEnum : int { Desc = 0, Strategy = 1 };

class HelpCardUI : public Component {
 public:
  DESCRIBED(HelpCardUI)
};

class HelpLog : public QuvUIBase {
 public:
  using HelpEnum = HelpLog_HelpEnum;
  DESCRIBED(HelpLog)
};
