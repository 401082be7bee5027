/*
 * Three events of the alliance war, each a CommonSnsEvent whose members come from DESCRIBED.
 */
#pragma once

#include "net/CommonSnsEvent.h"

namespace EWarEvent {

struct Attack : CommonSnsEvent {
  DESCRIBED(Attack)
};

struct ChangeOpponent : CommonSnsEvent {
  DESCRIBED(ChangeOpponent)
};

struct ReportAttackResult : CommonSnsEvent {
  DESCRIBED(ReportAttackResult)
};

}  // namespace EWarEvent
