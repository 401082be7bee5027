/*
 * Declares EmpireMemberCardUI on top of EmpireDetailCardUI; its members come in through DESCRIBED.
 */
#pragma once

#include "alliance/EmpireDetailCardUI.h"

class EmpireMemberCardUI : public EmpireDetailCardUI {
 public:
  DESCRIBED(EmpireMemberCardUI)
};
