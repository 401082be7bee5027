// The player's progress against the computer: energy, and the stars of each challenge. The record
// lives as long as the program; newer ones are merged into it.
#pragma once

#include "core/json/JsonValue.h"
#include "game/player/ServerResData.h"
#include "net/requests/BaseServerData.h"

struct SingleChallengeData {
  std::string challenge_id;
  int star = 0;  // 0 to 3
  DESCRIBED(SingleChallengeData)
};

struct SinglePlayData : QuvData::BaseServerData {
  using ChallengeList = std::vector<std::shared_ptr<SingleChallengeData>>;

  std::string mCurrentStage;
  int mCurrentEnergy = 0, mMaxEnergy = 0;
  int mLastRecoverTime = 0;        // when a point came last, server time
  int mServerRecoverInterval = 0;  // seconds between points
  int buy_energy_cost = 0;
  int raid_num = 0;
  std::shared_ptr<ServerResData> res;
  ChallengeList challenge_data;  // from the dungeon table
  ChallengeList level_data;      // that come with the program, by their unique id

  std::shared_ptr<SingleChallengeData> GetData(const std::string& challenge_id) const;
  int GetStar(const std::string& challenge_id) const;
  int UpdateSingleStart(const std::string& challenge_id, int star);  // gives the stars gained

  // After a battle: it has cost one, unless the answer tells how much is left.
  void TakeEnergy(const JsonMap& answer);
  void SyncServerData(const SinglePlayData& svDt);
  void SyncChallengeData(const ChallengeList& newLst);
  void SyncLevelData(const ChallengeList& newLst);
  static void SyncListData(ChallengeList& srcLst, const ChallengeList& newLst);
  static std::shared_ptr<SingleChallengeData> FindDataByList(const ChallengeList& srcLst,
                                                             const std::string& challenge_id);
  void RefreshLevelData();  // hands its stars to the challenges
  DESCRIBED(SinglePlayData)
};
