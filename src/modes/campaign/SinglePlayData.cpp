/*
 * Keeps the player's energy and stars, and merges what the server tells into them. SyncServerData
 * takes over a whole answer, while UpdateSingleStart and TakeEnergy book a single battle. The two
 * lists have the same shape but different ids, so they share SyncListData and FindDataByList.
 * RefreshLevelData then carries the stars of level_data to the challenges and marks finished
 * stages, so it has to run after that list was merged.
 */
#include "modes/campaign/SinglePlayData.h"

#include "config/core/Rows.h"
#include "core/json/ServerNameAttribute.h"
#include "game/AtHand.h"
#include "game/layouts/LevelSaveData.h"
#include "game/player/PlayerData.h"

DESCRIBE(SingleChallengeData) {
  FIELDS(challenge_id, star);
  MARK(challenge_id, ServerNameAttribute{"id"});
}

DESCRIBE(SinglePlayData, QuvData::BaseServerData) {
  FIELDS(mCurrentStage, mCurrentEnergy, mMaxEnergy, mLastRecoverTime, mServerRecoverInterval,
         buy_energy_cost, raid_num, res, challenge_data, level_data);
  // The marks tie fields to the server's keys where the names differ.
  MARK(mCurrentEnergy, ServerNameAttribute{"energy_num"});
  MARK(mMaxEnergy, ServerNameAttribute{"max_energy"});
  MARK(mLastRecoverTime, ServerNameAttribute{"last_recover_time"});
  MARK(mServerRecoverInterval, ServerNameAttribute{"recover_time"});
}

std::shared_ptr<SingleChallengeData> SinglePlayData::GetData(
    const std::string& challenge_id) const {
  return FindDataByList(challenge_data, challenge_id);
}

int SinglePlayData::GetStar(const std::string& challenge_id) const {
  const auto known = GetData(challenge_id);
  return known ? known->star : 0;
}

// Stars never go down here: 1 known and 3 new gives 2, while 3 known and 2 new gives 0. A
// challenge met for the first time starts at 0, so all its stars count as gained.
int SinglePlayData::UpdateSingleStart(const std::string& challenge_id, int star) {
  auto known = GetData(challenge_id);
  if (!known) {
    known = challenge_data.emplace_back(std::make_shared<SingleChallengeData>());
    known->challenge_id = challenge_id;
  }
  const int gained = std::max(star - known->star, 0);
  known->star += gained;
  return gained;
}

void SinglePlayData::TakeEnergy(const JsonMap& answer) {
  mCurrentEnergy =
      answer.contains("energy_num") ? answer.get("energy_num").as<int>() : mCurrentEnergy - 1;
}

void SinglePlayData::SyncServerData(const SinglePlayData& svDt) {
  // An answer with an error is shown and leaves the record untouched.
  if (svDt.code != 0) {
    svDt.ShowMessage();
    return;
  }
  mCurrentStage = svDt.mCurrentStage;
  mCurrentEnergy = svDt.mCurrentEnergy;
  mMaxEnergy = svDt.mMaxEnergy;
  mLastRecoverTime = svDt.mLastRecoverTime;
  mServerRecoverInterval = svDt.mServerRecoverInterval;
  buy_energy_cost = svDt.buy_energy_cost;
  SyncChallengeData(svDt.challenge_data);
  SyncLevelData(svDt.level_data);
  // An answer without resources keeps the earlier ones.
  if (!svDt.res) return;
  res = svDt.res;
  player().SyncCheckServerData(*res);
}

void SinglePlayData::SyncChallengeData(const ChallengeList& newLst) {
  SyncListData(challenge_data, newLst);
}

void SinglePlayData::SyncLevelData(const ChallengeList& newLst) {
  SyncListData(level_data, newLst);
}

// Entries missing from the new list stay. Known ones take the new number of stars even when it is
// lower, unlike in UpdateSingleStart. Unknown ones are not copied, so both lists then share the
// same entry.
void SinglePlayData::SyncListData(ChallengeList& srcLst, const ChallengeList& newLst) {
  for (const std::shared_ptr<SingleChallengeData>& entry : newLst) {
    if (const auto known = FindDataByList(srcLst, entry->challenge_id)) {
      known->star = entry->star;
    } else {
      srcLst.push_back(entry);
    }
  }
}

std::shared_ptr<SingleChallengeData> SinglePlayData::FindDataByList(
    const ChallengeList& srcLst, const std::string& challenge_id) {
  return Conf::FirstRow(srcLst, &SingleChallengeData::challenge_id, challenge_id);
}

// An id is that of a stage and map, an underscore and the number of the difficulty.
static bool isUniqueId(const std::string& id) {
  const std::size_t end = id.rfind('_');
  int difficulty = 0;
  // In "Stage5_S4M10_0" the last underscore is at 12 and "0" is the difficulty, so it passes. "_1"
  // fails, as its underscore is at 0.
  return end != std::string::npos && end >= 3 && text::parse(id.substr(end + 1), difficulty);
}

void SinglePlayData::RefreshLevelData() {
  for (const std::shared_ptr<SingleChallengeData>& entry : level_data) {
    const std::string& id = entry->challenge_id;
    if (!isUniqueId(id)) {
      Log::error("Can't parse id: {}", id);
      continue;
    }
    const auto challenge = LevelSaveData::Instance()->FindByUniqueId(id);
    if (!challenge) continue;
    challenge->mStar = num::clamp(entry->star, 0, 3);
    // The stage is finished once its last challenge has a star. That is the Boss one, except for
    // the one id named here. SinglePlayFlagUI reads mFinished to open the stages that follow.
    const bool last =
        challenge->m_Difficulty == LevelSaveData::Difficulty::Boss || id == "Stage5_S4M10_0";
    const auto stage = challenge->mStage.lock();
    if (stage && last && challenge->mStar > 0) stage->mFinished = true;
  }
}
