// Starts and ends the battle of two armies on a field.
#pragma once

#include "engine/object/Component.h"

class PvPBattleUI : public Component {
 public:
  void OnClickStart();
  void OnClickEnd();
  DESCRIBED(PvPBattleUI)
};
