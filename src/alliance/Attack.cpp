#include "alliance/Attack.h"

namespace EWarEvent {

DESCRIBE(Attack, CommonSnsEvent) {}

DESCRIBE(ChangeOpponent, CommonSnsEvent) {}

DESCRIBE(ReportAttackResult, CommonSnsEvent) {}

}  // namespace EWarEvent
