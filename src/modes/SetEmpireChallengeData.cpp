/*
 * Describes an event built on SetSingleMapData, together with its nested reply type, which extends
 * the base reply.
 */
#include "modes/SetEmpireChallengeData.h"

namespace SinglePlayEvents {

DESCRIBE(SetEmpireChallengeData, SetSingleMapData) {}

// The five ints are adjacent, so swapped arguments still compile; keep the order gold, oil, iron,
// gem, star.
void SetEmpireChallengeData::SetData(int /*gold*/, int /*oil*/, int /*iron*/, int /*gem*/,
                                     int /*star*/, const std::string& /*challenge_id*/) {
  NOT_BUILT();
}

void SetEmpireChallengeData::SetRes(const RspServerData& /*reply*/) { NOT_BUILT(); }

void SetEmpireChallengeData::OnReceived() { NOT_BUILT(); }

// Lists just the two added fields; code, gold, oil, gem and items are in the description of the
// base reply.
DESCRIBE(SetEmpireChallengeData::EPRspServerData, SetSingleMapData_RspServerData) {
  FIELDS(usr_cnt, star);
}

}  // namespace SinglePlayEvents
