/*
 * Merges what rows and detail records tell about alliances into one entry for each id, and copies
 * entries back out into such records. CacheData finds or makes the entry, sets its source's bit in
 * mFillFlag and overwrites the fields which that source supplies. FillData tests those bits first
 * and leaves the record as it was when they are not set. GetDetail and SearchData go through the
 * same test and add no entries. The single static cache is shared by all of these methods until
 * Clear empties it.
 */
#include "alliance/guild/EmpireDataCache.h"

#include "alliance/guild/GuildDetailData.h"
#include "alliance/guild/GuildInfoData.h"
#include "alliance/guild/GuildRankData.h"

namespace {

using Entry = EmpireDataCache_Entry;

Static<Dictionary<std::string, std::shared_ptr<Entry>>> cache;  // in the order first seen

// The bits add up: an entry seen on the leaderboard and then on its page holds 1 | 4 = 5.
void mark(Entry& entry, FlagDataFilled source) { entry.mFillFlag |= static_cast<int>(source); }

bool has(const Entry& entry, FlagDataFilled source) {
  return (entry.mFillFlag & static_cast<int>(source)) != 0;
}

// What both kinds of rows show.
template <class Row>
void copySeen(Entry& entry, const Row& row) {
  entry.mGuildName = row.GuildName;
  // The lowered copy has to be written wherever the name is, because SearchData compares against
  // this copy alone.
  entry.mLowerName = text::lower(row.GuildName);
  entry.mReputationPoint = row.ReputationPoint;
  entry.mLevel = row.Level;
  entry.mMemberCount = row.MemberCount;
  entry.mMaxCount = row.MaxCount;
  entry.mBannerId = row.BannerId;
}

// The id is written out here although copySeen does not take it in: GetData sets it once, when the
// entry is made.
template <class Row>
void fillSeen(const Entry& entry, Row& row) {
  row.GuildID = entry.mGuildID;
  row.GuildName = entry.mGuildName;
  row.ReputationPoint = entry.mReputationPoint;
  row.Level = entry.mLevel;
  row.MemberCount = entry.mMemberCount;
  row.MaxCount = entry.mMaxCount;
  row.BannerId = entry.mBannerId;
}

// A detail record has no name or banner, so an entry made from it alone stays unnamed, and
// SearchData passes over it.
void copyDetail(Entry& entry, const GuildDetailData& detail) {
  mark(entry, FlagDataFilled::Detail);
  entry.mDescription = detail.Description;
  entry.mRequirementId = detail.RequirementId;
  entry.mReputationPoint = detail.ReputationPoint;
  entry.mPraetorCount = detail.PraetorCount;
  entry.mElderCount = detail.ElderCount;
  entry.mGoddessCount = detail.GoddessCount;
  entry.mMaxCount = detail.MaxCount;
  entry.mLevel = detail.Level;
  entry.mStars = detail.Stars;
  entry.mLevelUpStars = detail.LevelUpStars;
  entry.mUpgradeType = detail.upgradeType;
  entry.mUpgradeResType = detail.upgradeResType;
  entry.mUpgradeCost = detail.upgradeCost;
  // This copies shared pointers, so the cache and the record refer to the same member objects, and
  // a change made through one shows in the other.
  entry.mMemberDetail = detail.guildMemberDetail;
  // The count is taken from the list that was just stored, so 37 members give 37; a later row
  // replaces it with its own MemberCount.
  entry.mMemberCount = static_cast<int>(detail.guildMemberDetail.size());
}

}  // namespace

DESCRIBE_ENUM(FlagDataFilled) { MEMBERS(Rank, Join, Detail); }

DESCRIBE(EmpireDataCache::Entry) {
  FIELDS(mRank, mOldRank, mGuildID, mGuildName, mLowerName, mReputationPoint, mLevel, mMemberCount,
         mMaxCount, mPraetorCount, mElderCount, mGoddessCount, mStars, mLevelUpStars, mUpgradeType,
         mUpgradeResType, mUpgradeCost, mBannerId, mRequirementId, mDescription, mMemberDetail,
         mFillFlag);
}

DESCRIBE(EmpireDataCache) {}

EmpireDataCache::EntryPtr EmpireDataCache::GetData(const std::string& id) {
  // This must be a reference to the stored pointer: assigning to a copy would leave the new entry
  // outside the cache.
  EntryPtr& entry = (*cache)[id];
  if (!entry) {
    entry = std::make_shared<Entry>();
    entry->mGuildID = id;
  }
  return entry;
}

void EmpireDataCache::CacheData(const GuildRankData& row) {
  // Rows without an id would otherwise all overwrite one common entry.
  if (row.GuildID.empty()) return;
  const EntryPtr entry = GetData(row.GuildID);
  mark(*entry, FlagDataFilled::Rank);
  entry->mRank = row.Rank;
  entry->mOldRank = row.OldRank;
  copySeen(*entry, row);
}

void EmpireDataCache::CacheData(const GuildJoinData& row) {
  if (row.GuildID.empty()) return;
  const EntryPtr entry = GetData(row.GuildID);
  mark(*entry, FlagDataFilled::Join);
  entry->mRequirementId = row.RequirementId;
  copySeen(*entry, row);
}

// Both arguments must describe the same alliance: the entry is found by info.GuildID alone, and
// detail.GuildID is not compared with it.
void EmpireDataCache::CacheData(const GuildInfoData& info, const GuildDetailData& detail) {
  const EntryPtr entry = GetData(info.GuildID);
  entry->mGuildName = info.GuildName;
  entry->mLowerName = text::lower(info.GuildName);
  entry->mBannerId = info.BannerId;
  copyDetail(*entry, detail);
}

// The name, its lowered copy and the banner keep whatever an earlier source has stored.
void EmpireDataCache::CacheData(const GuildDetailData& detail) {
  copyDetail(*GetData(detail.GuildID), detail);
}

// Rank and OldRank come from the leaderboard alone; an entry filled by other sources still has 0
// in both.
bool EmpireDataCache::FillData(const Entry& entry, GuildRankData& row) {
  if (!has(entry, FlagDataFilled::Rank)) return false;
  row.Rank = entry.mRank;
  row.OldRank = entry.mOldRank;
  fillSeen(entry, row);
  return true;
}

bool EmpireDataCache::FillData(const Entry& entry, GuildJoinData& row) {
  // The leaderboard does not say who may join.
  if (!has(entry, FlagDataFilled::Join) && !has(entry, FlagDataFilled::Detail)) return false;
  // Join rows and detail records both store this, so the value is that of whichever came last.
  row.RequirementId = entry.mRequirementId;
  fillSeen(entry, row);
  return true;
}

bool EmpireDataCache::FillData(const Entry& entry, GuildDetailData& detail) {
  if (!has(entry, FlagDataFilled::Detail)) return false;
  detail.Description = entry.mDescription;
  detail.RequirementId = entry.mRequirementId;
  detail.ReputationPoint = entry.mReputationPoint;
  detail.PraetorCount = entry.mPraetorCount;
  detail.ElderCount = entry.mElderCount;
  detail.GoddessCount = entry.mGoddessCount;
  detail.MaxCount = entry.mMaxCount;
  detail.Level = entry.mLevel;
  detail.Stars = entry.mStars;
  detail.LevelUpStars = entry.mLevelUpStars;
  detail.upgradeType = entry.mUpgradeType;
  detail.upgradeResType = entry.mUpgradeResType;
  detail.upgradeCost = entry.mUpgradeCost;
  detail.guildMemberDetail = entry.mMemberDetail;
  detail.GuildID = entry.mGuildID;
  return true;
}

bool EmpireDataCache::FillData(const Entry& entry, GuildDetailData& detail, std::string& id,
                               std::string& name, int& banner) {
  const bool filled = FillData(entry, detail);
  // On failure these three are reset while detail keeps its earlier contents, so a caller has to
  // look at the result before using detail.
  id = filled ? entry.mGuildID : "";
  name = filled ? entry.mGuildName : "";
  banner = filled ? entry.mBannerId : 0;
  return filled;
}

bool EmpireDataCache::GetDetail(const std::string& id, GuildDetailData& detail) {
  // Looking it up with GetData instead would leave a blank entry behind for each unknown id.
  const EntryPtr* const entry = cache->find(id);
  return entry && FillData(**entry, detail);
}

std::vector<std::shared_ptr<GuildJoinData>> EmpireDataCache::SearchData(const std::string& name) {
  const std::string wanted = text::lower(name);
  std::vector<std::shared_ptr<GuildJoinData>> rows;
  for (const auto& [id, entry] : *cache) {
    // An empty search text is found in every string, unnamed entries included, so the name needs
    // its own test in the next line.
    const bool fits = entry->mLowerName.find(wanted) != std::string::npos;
    if (entry->mGuildName.empty() || !fits) continue;
    auto row = std::make_shared<GuildJoinData>();
    // Entries known only from the leaderboard are turned down here and do not count towards the
    // ten.
    if (FillData(*entry, *row)) rows.push_back(row);
    if (rows.size() == 10) break;
  }
  return rows;
}

// Only the bit goes, for example 7 & ~4 = 3, and the old values stay in the entry. An alliance
// known from its page alone drops to 0 and so also disappears from searches until a source fills
// it again.
void EmpireDataCache::RemoveGuildDetailData(const std::string& id) {
  const EntryPtr* const entry = cache->find(id);
  if (entry) (*entry)->mFillFlag &= ~static_cast<int>(FlagDataFilled::Detail);
}

// A caller that still holds a pointer from GetData keeps that entry alive, but it is no longer the
// one that later calls find.
void EmpireDataCache::Clear() { cache->clear(); }
