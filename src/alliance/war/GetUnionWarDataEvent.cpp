/*
 * Fills the war's requests with their parameters and turns the replies into records. The setters
 * write into the request, so they belong before it is sent, and Data belongs after the answer. The
 * first Data call fills the event's own pointer, and later calls give the same record. The
 * calendar is the one reply that is changed after reading: its times become moments on the
 * server's clock.
 */
#include "alliance/war/GetUnionWarDataEvent.h"

#include "alliance/war/EWarBattleMember.h"
#include "alliance/war/EWarMapData.h"
#include "alliance/war/UnionWarData.h"
#include "alliance/war_results/BattleResultDetailData.h"
#include "game/AtHand.h"
#include "net/requests/Reply.h"

DESCRIBE(GetUnionWarDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<EWarData::UnionWarData>& GetUnionWarDataEvent::Data() {
  // Keeps the shift below from running twice; a second one would push every phase into the future
  // by the whole clock value.
  if (mData) return mData;
  recordOnce(mData, RecvData());
  const int now = serverNow();
  // A reply that yields no record leaves the pointer null, and callers get that null.
  if (mData) {
    // The reply counts seconds from now: at clock 1000000, a phase with 3600 gets 1003600. The
    // clock is read at the first call, so that call should follow the reply closely.
    for (const auto& phase : mData->calendar) phase->time += now;
  }
  return mData;
}

DESCRIBE(EWarGetMapDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void EWarGetMapDataEvent::SetTargetUid(const std::string& uid) { addJsonData("uid", uid); }

const std::shared_ptr<EWarData::EWarNewMapData>& EWarGetMapDataEvent::Data() {
  return recordOnce(mData, RecvData());
}

DESCRIBE(UnionBattleChallengeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Both keys go out together; the uid alone does not make up the request.
void UnionBattleChallengeEvent::SetChallengeUid(const std::string& uid,
                                                const std::string& var_name) {
  addJsonData("challenge_uid", uid);
  addJsonData("var_name", var_name);
}

const std::shared_ptr<EWarData::EWarBattleData>& UnionBattleChallengeEvent::Data() {
  return recordOnce(mData, RecvData());
}

DESCRIBE(UnionGetJoinMembersEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void UnionGetJoinMembersEvent::SetUnionId(const std::string& union_id, bool is_update) {
  // Kept beside the request data, so that whoever handles the reply can ask UnionId whose members
  // these are.
  mUnionId = union_id;
  addJsonData("union_id", union_id);
  // The flag travels as a number, 1 or 0, not as a JSON boolean.
  addJsonData("is_update", is_update ? 1 : 0);
}

const std::shared_ptr<EWarData::EWarBattleMember>& UnionGetJoinMembersEvent::Data() {
  return recordOnce(mData, RecvData());
}

// Sends no parameters of its own and has no Data, so there is no record to read from its reply
// here.
DESCRIBE(UnionWarSignupEvent, ZVSnsEvent) { CONSTANTS(api_name); }

namespace EWar {

DESCRIBE(EWarBattleHistoryEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<EWarData::UnionBattleHistoryData>& EWarBattleHistoryEvent::Data() {
  return recordOnce(mData, RecvData());
}

DESCRIBE(EWarGetWarRecordEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The index is passed on unchecked, since a negative one has a meaning too.
void EWarGetWarRecordEvent::SetPage(const std::string& page, int index) {
  addJsonData("page", page);
  addJsonData("index", index);
}

const std::shared_ptr<EWarData::BattleResultDetailData>& EWarGetWarRecordEvent::Data() {
  return recordOnce(mData, RecvData());
}

DESCRIBE(EWarGetFreeDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The record carries its own code, which EWarFree checks before it shows anything.
const std::shared_ptr<EWarData::UnionBattleFreeData>& EWarGetFreeDataEvent::Data() {
  return recordOnce(mData, RecvData());
}

}  // namespace EWar
