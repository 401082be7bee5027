/*
 * Sends three ladder requests and turns their replies into typed records. The update flag is the
 * one argument added here, and it enters the JSON only when the request is encoded.
 */
#include "api/alliance/GetUpwardConfigEvent.h"

#include "alliance/ladder/LadderConfgData.h"
#include "alliance/ladder/LadderData.h"
#include "net/requests/Reply.h"

DESCRIBE(GetUpwardConfigEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<LadderConfgData> GetUpwardConfigEvent::Data() {
  return recordOf<LadderConfgData>(RecvData());
}

DESCRIBE(GetUpwardDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<LadderData> GetUpwardDataEvent::GetData() {
  return recordOf<LadderData>(RecvData());
}

// The flag goes in before the base class encodes, so that the base finds it among the data.
void GetUpwardDataEvent::encode() {
  addJsonData("update", need_update);
  ZVSnsEvent::encode();
}

DESCRIBE(GetUpwardStateEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<UpwardsStateData> GetUpwardStateEvent::Data() {
  return recordOf<UpwardsStateData>(RecvData());
}
