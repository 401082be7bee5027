#pragma once

#include "engine/object/Component.h"
#include "ui/QuvUIBase.h"

class HeroDefensePostUI : public QuvUIBase {
 public:
  DESCRIBED(HeroDefensePostUI)
};

class HeroIconInDefensePost : public Component {
 public:
  DESCRIBED(HeroIconInDefensePost)
};
