/*
 * Derives a described request type from CommonSnsEvent, with no data fields.
 */
#pragma once

#include "net/CommonSnsEvent.h"

namespace SinglePlayEvents {

struct UpdateLevelData : CommonSnsEvent {
  DESCRIBED(UpdateLevelData)
};

}  // namespace SinglePlayEvents
