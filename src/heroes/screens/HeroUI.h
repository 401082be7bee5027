#pragma once

#include "core/ZVEventManager.h"
#include "ui/QuvUIBase.h"

class HeroUI : public QuvUIBase, public ZVTools::IEventMessage {
 public:
  DESCRIBED(HeroUI)
};
