/*
 * Loads the table of levels on first use and links its parts. Init fills the dictionaries, sorts
 * the challenges and ties each to its map and stage; the searches for a challenge rely on that
 * order, as they return the first match. Loot leaves as MapResources and comes back in the same
 * form, written into the rewards of the shared table, so whoever holds a challenge sees the new
 * amounts.
 */
#include "game/layouts/LevelSaveData.h"

#include "boot/start/GameDataLoader.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "engine/store/Resources.h"
#include "engine/store/TextAsset.h"
#include "game/layouts/BasePlan.h"

DESCRIBE_ENUM(LevelSaveData_Difficulty) { MEMBERS(Normal, Elite, Boss, EmpireChallenge, Hero); }

DESCRIBE(LevelSaveData::Map) { FIELDS(m_Id, m_Data, mChallenges, mIndex); }

DESCRIBE(LevelSaveData::Stage) {
  FIELDS(m_Id, m_Condition, m_IsClose, mChallenges, mIndex, mFinished);
}

DESCRIBE(LevelSaveData::Reward) { FIELDS(m_Res, m_Value); }

DESCRIBE(LevelSaveData::Challenge) {
  FIELDS(m_StageId, m_MapId, m_Difficulty, m_Rewards, m_Index, m_Limits, mStar);
}

DESCRIBE(LevelSaveData, DataAsset) {
  FIELDS(m_Maps, m_Stages, m_Challenges, m_PlayerChallengeMinCount, m_ChallengeDonateValue,
         m_EnergyCost);
}

Ref<LevelSaveData> LevelSaveData::Instance() {
  static Static<Ref<LevelSaveData>> instance;
  // A failed load leaves null behind, which is returned and makes the next call try again; Init
  // runs here once, after the load that succeeds.
  if (!*instance) {
    *instance = GameDataLoader::Load<LevelSaveData>(NAME);
    if (*instance) (*instance)->Init();
  }
  return *instance;
}

static std::string drawnLayout(const std::string& map) {
  const TextAsset* const plan = Resources::load<TextAsset>("maps/" + map);
  // Without a drawing the map's data stays empty. A broken plan throws, and the exception leaves
  // Init.
  return plan ? BasePlan::layout(plan->text()) : "";
}

void LevelSaveData::Init() {
  mDictMaps.clear();
  mDictStages.clear();
  mDictChallenges.clear();
  for (int i = 0; i < m_Maps.size(); ++i) {
    mDictMaps[m_Maps[i]->m_Id] = m_Maps[i];
    m_Maps[i]->mIndex = i;
    if (m_Maps[i]->m_Data.empty()) m_Maps[i]->m_Data = drawnLayout(m_Maps[i]->m_Id);
  }
  for (int i = 0; i < m_Stages.size(); ++i) {
    mDictStages[m_Stages[i]->m_Id] = m_Stages[i];
    m_Stages[i]->mIndex = i;
  }
  // Must come before the loop, which fills the lists of maps and stages in this order. Stable, so
  // challenges with equal m_Index stay as the table has them.
  std::ranges::stable_sort(m_Challenges, {}, [](const auto& one) { return one->m_Index; });
  for (const std::shared_ptr<Challenge>& challenge : m_Challenges) {
    mDictChallenges[challenge->ChallengeId()].push_back(challenge);
    if (const std::shared_ptr<Map> map = mDictMaps.get(challenge->m_MapId)) {
      map->mChallenges.push_back(challenge);
      // The way back is weak: the map already shares ownership of the challenge, and two shared
      // pointers would keep each other alive.
      challenge->mMap = map;
    }
    if (const std::shared_ptr<Stage> stage = mDictStages.get(challenge->m_StageId)) {
      stage->mChallenges.push_back(challenge);
      challenge->mStage = stage;
    }
  }
}

void LevelSaveData::ForgetStars() {
  for (const std::shared_ptr<Challenge>& challenge : m_Challenges) challenge->mStar = 0;
  for (const std::shared_ptr<Stage>& stage : m_Stages) stage->mFinished = false;
}

template <class Matches>
static std::shared_ptr<LevelSaveData::Challenge> firstOf(const LevelSaveData& data,
                                                         const Matches& matches) {
  // Where several match, the one with the lowest m_Index wins, once Init has sorted them.
  const auto found = std::ranges::find_if(data.m_Challenges, matches);
  return found == data.m_Challenges.end() ? nullptr : *found;
}

std::shared_ptr<LevelSaveData::Challenge> LevelSaveData::FindChallenge(
    const std::string& mapId) const {
  return firstOf(*this, [&](const auto& one) { return one->m_MapId == mapId; });
}

std::shared_ptr<LevelSaveData::Challenge> LevelSaveData::GetLegacyData(
    const std::string& challengeId) const {
  return firstOf(*this, [&](const auto& one) { return one->ChallengeId() == challengeId; });
}

// The difficulty is part of this id: stage A, map B and Elite give A_B_1.
std::shared_ptr<LevelSaveData::Challenge> LevelSaveData::FindByUniqueId(
    const std::string& uniqueId) const {
  return firstOf(*this, [&](const auto& one) { return one->UniqueId() == uniqueId; });
}

int LevelSaveData::ChallengeUniqueIdComparer(const Challenge& a, const Challenge& b) {
  // A difference of two comparisons, so it cannot overflow: 3 against 7 gives 0 - 1 = -1.
  return (a.m_Index > b.m_Index) - (a.m_Index < b.m_Index);
}

// The amount of a map's loot that a kind of reward stands for; none for other kinds.
static int* amountOf(LevelSaveData::JsonResource& loot, Resource kind) {
  switch (kind) {
    case RESOURCE_Gold:
      return &loot.gold;
    case RESOURCE_Food:
      return &loot.oil;
    case RESOURCE_Diamond:
      return &loot.gem;
    default:
      return nullptr;
  }
}

LevelSaveData::MapResources LevelSaveData::GetLocalMapResources() const {
  MapResources all;
  for (const std::shared_ptr<Challenge>& challenge : m_Challenges) {
    JsonResource& loot = all.maps.emplace_back();
    loot.m_MapId = challenge->m_MapId;
    loot.level_id = challenge->UniqueId();
    for (const Reward& reward : challenge->m_Rewards) {
      // Kinds that JsonResource has no field for are passed over, and of two rewards of one kind
      // the later counts.
      if (int* const amount = amountOf(loot, reward.m_Res)) *amount = reward.m_Value;
    }
  }
  return all;
}

void LevelSaveData::FillMapResourcesFromJson(const std::string& json) {
  using VqJson::JsonDataReflector;
  FillMapResources(*JsonDataReflector::Instance()->getCustomObjectFromJsonData<MapResources>(
      VqJson::RuntimeJSON::jsonDecode(json)));
}

void LevelSaveData::FillMapResources(const MapResources& data) {
  // A copy, because amountOf hands out pointers into a loot that can be changed.
  for (JsonResource loot : data.maps) {
    const std::shared_ptr<Challenge> challenge = FindChallenge(loot.m_MapId);
    if (!challenge) continue;
    for (Reward& reward : challenge->m_Rewards) {
      // Overwrites amounts but adds no reward: gold 500 becomes 800 if the loot says 800, and 0 if
      // its gold was left at the default, while iron stays as it was.
      if (const int* const amount = amountOf(loot, reward.m_Res)) reward.m_Value = *amount;
    }
  }
}

DESCRIBE(LevelSaveData::JsonResource) { FIELDS(m_MapId, level_id, gold, oil, gem); }

DESCRIBE(LevelSaveData::MapResources) { FIELDS(maps); }
