#pragma once

#include "alliance/InboxCardUI.h"

class BattleLogCardUI : public InboxCardUI {
 public:
  DESCRIBED(BattleLogCardUI)
};
