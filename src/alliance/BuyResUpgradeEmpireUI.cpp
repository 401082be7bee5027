#include "alliance/BuyResUpgradeEmpireUI.h"

DESCRIBE(BuyResUpgradeEmpireUI, QuvUIBase) {}
