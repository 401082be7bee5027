#pragma once

#include "engine/object/Component.h"

struct ReplayUI_BattleHintRef;

class ReplayUI : public Component {
 public:
  using BattleHintRef = ReplayUI_BattleHintRef;
  DESCRIBED(ReplayUI)
};

struct ReplayUI_BattleHintRef {
  DESCRIBED(ReplayUI_BattleHintRef)
};
