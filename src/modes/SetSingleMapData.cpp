/*
 * Describes the single-map event as a ZVSnsEvent and lists the five fields of its reply.
 */
#include "modes/SetSingleMapData.h"

namespace SinglePlayEvents {

DESCRIBE(SetSingleMapData::RspServerData) { FIELDS(code, gold, oil, gem, items); }

DESCRIBE(SetSingleMapData, ZVSnsEvent) {}

// The three ints sit side by side, so a call that swaps them still compiles.
void SetSingleMapData::SetData(const std::shared_ptr<Conf::ChallengeConf>& /*cCfg*/, int /*g*/,
                               int /*f*/, int /*star*/) {
  NOT_BUILT();
}

void SetSingleMapData::SetRes(const RspServerData& /*reply*/) { NOT_BUILT(); }

void SetSingleMapData::OnReceived() { NOT_BUILT(); }

}  // namespace SinglePlayEvents
