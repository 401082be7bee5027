#pragma once

#include "engine/object/Component.h"
#include "ui/QuvUIBase.h"

class HeroIconInDefence : public Component {
 public:
  DESCRIBED(HeroIconInDefence)
};

class HeroSetDefenceUI : public QuvUIBase {
 public:
  DESCRIBED(HeroSetDefenceUI)
};
