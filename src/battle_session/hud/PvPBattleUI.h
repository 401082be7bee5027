#pragma once

#include "engine/object/Component.h"

class PvPBattleUI : public Component {
 public:
  DESCRIBED(PvPBattleUI)
};
