/*
 * Forms two requests to the server and reads their answers as records. The one for tutorial data
 * hands itself to QelTutorialManager when answered, while the one for a mission has its id set
 * first and offers the answer through Data().
 */
#include "tutorial/QelPickMissionEvent.h"

#include "game/player/ServerResData.h"
#include "inventory/items/Item.h"
#include "net/requests/Reply.h"
#include "tutorial/QelTutorialData.h"
#include "tutorial/QelTutorialManager.h"

namespace QelTut {

DESCRIBE(QelGetTutorialDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void QelGetTutorialDataEvent::OnReceived() {
  // The base handles the answer before the manager is told of it.
  ZVSnsEvent::OnReceived();
  QelTutorialManager::Instance()->OnTutorialDataReceived(*this);
}

std::shared_ptr<QelTutorialData> QelGetTutorialDataEvent::Data() {
  return recordOf<QelTutorialData>(RecvData());
}

DESCRIBE(QelPickMissionEvent, ZVSnsEvent) { CONSTANTS(api_name); }

DESCRIBE(QelPickMissionEvent::ServerMissionData) { FIELDS(code, mission, res, items); }

void QelPickMissionEvent::SetData(const std::string& mid) { addJsonData("mission_id", mid); }

std::shared_ptr<QelPickMissionEvent::ServerMissionData> QelPickMissionEvent::Data() {
  return recordOf<ServerMissionData>(RecvData());
}

}  // namespace QelTut
