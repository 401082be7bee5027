#include "alliance/EmpireWarMemberCardUI.h"

DESCRIBE(EmpireWarMemberCardUI, Component) {}

DESCRIBE(EmpireWarMemberCardUI::BuyAttackChance, GemPromptBox_IConfirmUseDiamond) {}
