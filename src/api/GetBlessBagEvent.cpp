#include "api/GetBlessBagEvent.h"

DESCRIBE(GetBlessBagEvent, ZVSnsEvent) {}

DESCRIBE(GetBlessBagEvent::BlessBagData) {}

DESCRIBE(GetBlessMaxQualityEvent, ZVSnsEvent) {}

DESCRIBE(GetBlessMaxQualityEvent::GetMaxQualityData) {}

DESCRIBE(GetBlessingDataEvent, ZVSnsEvent) {}

DESCRIBE(GetBlessingDataEvent::BlessingData) {}

DESCRIBE(SendBlessBagMoveEvent, ZVSnsEvent) {}

DESCRIBE(SendBlessBagMoveEvent::MoveData) {}

DESCRIBE(SendBlessMaxQualityEvent, ZVSnsEvent) {}

DESCRIBE(SendBlessMaxQualityEvent::SetMaxQualityData) {}
