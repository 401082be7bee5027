#include "net/NewBattleCmdCallsEvent.h"

DESCRIBE(NewBattleCmdCallsEvent, ZVSnsEvent) {}

void NewBattleCmdCallsEvent::SetCmdCallsData(bool /*isWorldBattle*/, int /*star*/, int /*score*/,
                                             int /*goldPlundered*/, int /*foodPlundered*/) {
  NOT_BUILT();
}

void NewBattleCmdCallsEvent::decode() { NOT_BUILT(); }

DESCRIBE(NewEWarBattleCmdCallsEvent, NewBattleCmdCallsEvent) {}
