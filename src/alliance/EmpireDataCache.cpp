/*
 * Describes a cache of guild records with one Entry type for all the forms in which guild data
 * arrives. The CacheData overloads take rank rows, join rows or full info as const input, and the
 * FillData overloads go the other way, from a const Entry into a caller's record. Lookups use the
 * guild id as a string, SearchData a name.
 */
#include "alliance/EmpireDataCache.h"

DESCRIBE_ENUM(FlagDataFilled) { MEMBERS(Rank, Join, Detail); }

// One entry has fields for all the record forms; mFillFlag is an extra field beside the guild's
// own data.
DESCRIBE(EmpireDataCache::Entry) {
  FIELDS(mRank, mOldRank, mGuildID, mGuildName, mLowerName, mReputationPoint, mLevel, mMemberCount,
         mMaxCount, mPraetorCount, mElderCount, mGoddessCount, mStars, mLevelUpStars, mBannerId,
         mRequirementId, mDescription, mMemberDetail, mFillFlag);
}

DESCRIBE(EmpireDataCache) {}

// EntryPtr needs the class name in front because it stands before the class scope; Entry in the
// parameter lists below does not.
EmpireDataCache::EntryPtr EmpireDataCache::GetData(const std::string& /*id*/) { NOT_BUILT(); }

void EmpireDataCache::CacheData(const GuildRankData& /*row*/) { NOT_BUILT(); }

void EmpireDataCache::CacheData(const GuildJoinData& /*row*/) { NOT_BUILT(); }

void EmpireDataCache::CacheData(const GuildInfoData& /*info*/, const GuildDetailData& /*detail*/) {
  NOT_BUILT();
}

// The type of the second argument picks the overload. It is a non-const reference, so the caller
// supplies the record to be written.
bool EmpireDataCache::FillData(const Entry& /*entry*/, GuildRankData& /*row*/) { NOT_BUILT(); }

bool EmpireDataCache::FillData(const Entry& /*entry*/, GuildJoinData& /*row*/) { NOT_BUILT(); }

bool EmpireDataCache::FillData(const Entry& /*entry*/, GuildDetailData& /*detail*/) { NOT_BUILT(); }

// Same target as the overload above, plus three output references for id, name and banner, which
// must be variables and not temporaries.
bool EmpireDataCache::FillData(const Entry& /*entry*/, GuildDetailData& /*detail*/,
                               std::string& /*id*/, std::string& /*name*/, int& /*banner*/) {
  NOT_BUILT();
}

bool EmpireDataCache::GetDetail(const std::string& /*id*/, GuildDetailData& /*detail*/) {
  NOT_BUILT();
}

std::vector<std::shared_ptr<GuildJoinData>> EmpireDataCache::SearchData(
    const std::string& /*name*/) {
  NOT_BUILT();
}

void EmpireDataCache::RemoveGuildDetailData(const std::string& /*id*/) { NOT_BUILT(); }

void EmpireDataCache::Clear() { NOT_BUILT(); }
