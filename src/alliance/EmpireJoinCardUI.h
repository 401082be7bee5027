/*
 * Declares EmpireJoinCardUI on top of EmpireDetailCardUI; its members come in through DESCRIBED.
 */
#pragma once

#include "alliance/EmpireDetailCardUI.h"

class EmpireJoinCardUI : public EmpireDetailCardUI {
 public:
  DESCRIBED(EmpireJoinCardUI)
};
