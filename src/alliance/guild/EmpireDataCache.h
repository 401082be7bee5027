// Every alliance that this client has seen, so that its page appears at once and a search can be
// answered without the server. Lists and pages feed it; each source fills a part of an entry.
#pragma once

#include "game/player/Resource.h"

struct GuildDetailData;
struct GuildInfoData;
struct GuildJoinData;
struct GuildMemberDetailData;
struct GuildRankData;

enum class FlagDataFilled : int { Rank = 1, Join = 2, Detail = 4 };

struct EmpireDataCache_Entry {
  int mRank = 0, mOldRank = 0;
  std::string mGuildID, mGuildName;
  std::string mLowerName;  // for searching
  int mReputationPoint = 0;
  int mLevel = 0;
  int mMemberCount = 0, mMaxCount = 0;
  int mPraetorCount = 0, mElderCount = 0, mGoddessCount = 0;
  int mStars = 0, mLevelUpStars = 0;
  std::string mUpgradeType;
  Resource mUpgradeResType = RESOURCE_Gold;
  int mUpgradeCost = 0;
  int mBannerId = 0;
  int mRequirementId = 0;
  std::string mDescription;
  std::vector<std::shared_ptr<GuildMemberDetailData>> mMemberDetail;
  int mFillFlag = 0;  // the FlagDataFilled of the sources that filled it
  DESCRIBED(EmpireDataCache_Entry)
};

struct EmpireDataCache {
  using Entry = EmpireDataCache_Entry;
  using EntryPtr = std::shared_ptr<Entry>;

  static EntryPtr GetData(const std::string& id);  // made when there is none
  static void CacheData(const GuildRankData& row);
  static void CacheData(const GuildJoinData& row);
  static void CacheData(const GuildInfoData& info, const GuildDetailData& detail);
  static void CacheData(const GuildDetailData& detail);  // of an alliance whose name is known

  // False when no source has filled what the record needs.
  static bool FillData(const Entry& entry, GuildRankData& row);
  static bool FillData(const Entry& entry, GuildJoinData& row);
  static bool FillData(const Entry& entry, GuildDetailData& detail);
  static bool FillData(const Entry& entry, GuildDetailData& detail, std::string& id,
                       std::string& name, int& banner);
  static bool GetDetail(const std::string& id, GuildDetailData& detail);

  // At most ten alliances with this in their name, those seen first; case does not matter.
  static std::vector<std::shared_ptr<GuildJoinData>> SearchData(const std::string& name);
  static void RemoveGuildDetailData(const std::string& id);  // it will be fetched anew
  static void Clear();                                       // at a new login
  DESCRIBED(EmpireDataCache)
};
