/*
 * Describes the single-play record and its per-challenge entries, including the server names that
 * some of their members carry.
 */
#include "modes/SinglePlayData.h"

#include "core/ServerNameAttribute.h"

DESCRIBE(SingleChallengeData) {
  FIELDS(challenge_id, star);
  // Ties challenge_id to the server name "id"; star has no such mark.
  MARK(challenge_id, ServerNameAttribute{"id"});
}

DESCRIBE(SinglePlayData, QuvData::BaseServerData) {
  FIELDS(mCurrentStage, mCurrentEnergy, mMaxEnergy, mLastRecoverTime, mServerRecoverInterval,
         buy_energy_cost, raid_num, res, challenge_data, level_data);
  // These four members have local names that differ from the server's: mServerRecoverInterval, for
  // example, pairs with recover_time. Renaming a member must leave the quoted name alone, since
  // that is the server's side of the pair.
  MARK(mCurrentEnergy, ServerNameAttribute{"energy_num"});
  MARK(mMaxEnergy, ServerNameAttribute{"max_energy"});
  MARK(mLastRecoverTime, ServerNameAttribute{"last_recover_time"});
  MARK(mServerRecoverInterval, ServerNameAttribute{"recover_time"});
}

// The method is const, but the returned pointer is to a non-const entry, so a caller can change it
// and other holders of the same entry will see the change.
std::shared_ptr<SingleChallengeData> SinglePlayData::GetData(
    const std::string& /*challenge_id*/) const {
  NOT_BUILT();
}

int SinglePlayData::GetStar(const std::string& /*challenge_id*/) const { NOT_BUILT(); }

int SinglePlayData::UpdateSingleStart(const std::string& /*challenge_id*/, int /*star*/) {
  NOT_BUILT();
}

void SinglePlayData::SyncServerData(const SinglePlayData& /*svDt*/) { NOT_BUILT(); }

void SinglePlayData::SyncChallengeData(const ChallengeList& /*newLst*/) { NOT_BUILT(); }

void SinglePlayData::SyncLevelData(const ChallengeList& /*newLst*/) { NOT_BUILT(); }

// srcLst is the list that can be changed here; newLst is const and serves as input.
void SinglePlayData::SyncListData(ChallengeList& /*srcLst*/, const ChallengeList& /*newLst*/) {
  NOT_BUILT();
}

std::shared_ptr<SingleChallengeData> SinglePlayData::FindDataByList(
    const ChallengeList& /*srcLst*/, const std::string& /*challenge_id*/) {
  NOT_BUILT();
}

void SinglePlayData::RefreshLevelData() { NOT_BUILT(); }
