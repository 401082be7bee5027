#pragma once

#include "alliance/EmpireDetailCardUI.h"

class InvitePlayerCardUI : public EmpireDetailCardUI {
 public:
  DESCRIBED(InvitePlayerCardUI)
};

struct InvitePlayerData {
  DESCRIBED(InvitePlayerData)
};
