#include "tutorial/QelPickMissionEvent.h"

namespace QelTut {

DESCRIBE(QelGetTutorialDataEvent, ZVSnsEvent) {}

DESCRIBE(QelPickMissionEvent, ZVSnsEvent) {}

DESCRIBE(QelPickMissionEvent::ServerMissionData) {}

}  // namespace QelTut
