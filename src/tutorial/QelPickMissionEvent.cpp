#include "tutorial/QelPickMissionEvent.h"

namespace QelTut {

DESCRIBE(QelGetTutorialDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<QelTutorialData> QelGetTutorialDataEvent::Data() { NOT_BUILT(); }

DESCRIBE(QelPickMissionEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void QelPickMissionEvent::SetData(const std::string& /*mid*/) { NOT_BUILT(); }

std::shared_ptr<QelPickMissionEvent::ServerMissionData> QelPickMissionEvent::Data() { NOT_BUILT(); }

DESCRIBE(QelPickMissionEvent::ServerMissionData) { FIELDS(code, mission, res, items); }

}  // namespace QelTut
