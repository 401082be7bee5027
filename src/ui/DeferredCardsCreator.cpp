#include "ui/DeferredCardsCreator.h"

DESCRIBE(DeferredCardsCreator, Component) {}

DESCRIBE(IProcess) {}

DESCRIBE(ProcessAchievement, IProcess) {}

DESCRIBE(ProcessBattleLog, IProcess) {}

DESCRIBE(ProcessEmpireDetail, IProcess) {}

DESCRIBE(ProcessInbox, IProcess) {}

DESCRIBE(ProcessShop, IProcess) {}

DESCRIBE(ProcessTopEmpire, IProcess) {}

DESCRIBE(ProcessTopPlayer, IProcess) {}
