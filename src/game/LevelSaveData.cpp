/*
 * Describes the level data asset and the records it is made of. LevelSaveData holds the lists of
 * maps, stages and challenges along with a few common numbers. Maps and stages each have
 * mChallenges, while a challenge carries m_StageId and m_MapId, so the relation can be followed
 * from either side. Resources per map are a separate pair of types, MapResources and JsonResource.
 */
#include "game/LevelSaveData.h"

// The names stand in the order of their numbers in the header, from Normal = 0 to Hero = 4. The
// list is written by hand, so a new difficulty has to be entered in both places.
DESCRIBE_ENUM(LevelSaveData_Difficulty) { MEMBERS(Normal, Elite, Boss, EmpireChallenge, Hero); }

DESCRIBE(LevelSaveData::Map) { FIELDS(m_Id, m_Data, mChallenges, mIndex); }

DESCRIBE(LevelSaveData::Stage) {
  FIELDS(m_Id, m_Condition, m_IsClose, mChallenges, mIndex, mFinished);
}

DESCRIBE(LevelSaveData::Reward) { FIELDS(m_Res, m_Value); }

// The index is called m_Index here but mIndex in Map and Stage, so code cannot be copied from one
// record to another unchanged.
DESCRIBE(LevelSaveData::Challenge) {
  FIELDS(m_StageId, m_MapId, m_Difficulty, m_Rewards, m_Index, m_Limits, mStar);
}

DESCRIBE(LevelSaveData, DataAsset) {
  FIELDS(m_Maps, m_Stages, m_Challenges, m_PlayerChallengeMinCount, m_ChallengeDonateValue,
         m_EnergyCost);
}

Ref<LevelSaveData> LevelSaveData::Instance() { NOT_BUILT(); }

void LevelSaveData::Init() { NOT_BUILT(); }

std::shared_ptr<LevelSaveData::Challenge> LevelSaveData::FindChallenge(
    const std::string& /*mapId*/) const {
  NOT_BUILT();
}

std::shared_ptr<LevelSaveData::Challenge> LevelSaveData::GetLegacyData(
    const std::string& /*challengeId*/) const {
  NOT_BUILT();
}

int LevelSaveData::ChallengeUniqueIdComparer(const Challenge& /*a*/, const Challenge& /*b*/) {
  NOT_BUILT();
}

LevelSaveData::MapResources LevelSaveData::GetLocalMapResources() const { NOT_BUILT(); }

void LevelSaveData::FillMapResourcesFromJson(const std::string& /*json*/) { NOT_BUILT(); }

void LevelSaveData::FillMapResources(const MapResources& /*data*/) { NOT_BUILT(); }

// Each row carries both m_MapId and level_id beside its amounts of gold, oil and gem.
DESCRIBE(LevelSaveData::JsonResource) { FIELDS(m_MapId, level_id, gold, oil, gem); }

DESCRIBE(LevelSaveData::MapResources) { FIELDS(maps); }
