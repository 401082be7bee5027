/*
 * Declares a UI type derived from QuvUIBase and enrols it with the DESCRIBED macro.
 */
#pragma once

#include "ui/QuvUIBase.h"

class BuyResUpgradeEmpireUI : public QuvUIBase {
 public:
  DESCRIBED(BuyResUpgradeEmpireUI)
};
