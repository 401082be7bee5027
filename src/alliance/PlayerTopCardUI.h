/*
 * Declares the player ranking card as a kind of EmpireDetailCardUI.
 */
#pragma once

#include "alliance/EmpireDetailCardUI.h"

class PlayerTopCardUI : public EmpireDetailCardUI {
 public:
  DESCRIBED(PlayerTopCardUI)
};
