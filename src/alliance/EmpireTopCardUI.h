/*
 * Declares the alliance ranking card as a kind of EmpireDetailCardUI.
 */
#pragma once

#include "alliance/EmpireDetailCardUI.h"

class EmpireTopCardUI : public EmpireDetailCardUI {
 public:
  DESCRIBED(EmpireTopCardUI)
};
