/*
 * Loads the campaign stages with their challenges, the waves of castles and the skin armies, and
 * looks them up. ParseServerConf sorts the stages and then builds mStageOf, which leads from a
 * challenge id to its stage; GetChallengeConf uses that index and then asks the stage. Waves
 * gathers the rows of a castle on the first request and keeps the list in mCachedWaves until Init
 * empties it. Lookups in the tables call CheckLazyLoad first, directly or through another lookup.
 */
#include "config/modes/DungeonConfManager.h"

#include "battle/defences/DungeonCastleData.h"
#include "config/core/TableFile.h"
#include "config/items/SkinArmyConf.h"
#include "config/modes/DungeonArmyCellConf.h"
#include "config/modes/StageConf.h"
#include "game/layouts/LevelSaveData.h"

namespace Conf {

DESCRIBE(DungeonConfManager, Conf::AConf) {
  FIELDS(cnf_client_dungeons, cnf_client_dungeons_armies, cnf_client_skin_armies);
}

void DungeonConfManager::Init() {
  BaseConf::Init();
  mCachedWaves.clear();
}

void DungeonConfManager::ParseServerConf(const std::string& bts) {
  const TableFile tables = DecodeTables(bts);
  MergeRowsIfThere<ChallengeConf>(tables, "cnf_client_dungeons", cnf_client_dungeons, {"stage_id"});
  // The sort is stable, so stages with an equal stage_idx keep their order. GetStages passes this
  // order on to its callers.
  std::ranges::stable_sort(cnf_client_dungeons, {}, [](const std::shared_ptr<StageConf>& stage) {
    return stage->stage_idx;
  });
  // Parsing can happen again, and without this the index would still lead to stages of the earlier
  // tables.
  mStageOf.clear();
  for (const std::shared_ptr<StageConf>& stage : cnf_client_dungeons) {
    stage->SortChallenges();
    for (const auto& challenge : stage->challenges) mStageOf.add(challenge->challenge_id, stage);
  }
  ReadRowsIfThere(tables, "cnf_client_dungeons_armies", cnf_client_dungeons_armies);
  ReadRowsIfThere(tables, "cnf_client_skin_armies", cnf_client_skin_armies);
}

Rows<StageConf> DungeonConfManager::GetStages(int ctg) {
  CheckLazyLoad();
  Rows<StageConf> stages;
  for (const std::shared_ptr<StageConf>& stage : cnf_client_dungeons) {
    if (stage->category == DungeonSK(ctg)) stages.push_back(stage);
  }
  return stages;
}

std::shared_ptr<StageConf> DungeonConfManager::GetConf(const std::string& stage_id) {
  CheckLazyLoad();
  return Find<&StageConf::stage_id>(cnf_client_dungeons, stage_id);
}

std::shared_ptr<StageConf> DungeonConfManager::GetConf(int hid, int category) {
  // If several stages of the category unlock the hero, the one with the lowest stage_idx is found.
  return FirstRow(GetStages(category), &StageConf::unlock_hero, hid);
}

std::shared_ptr<ChallengeConf> DungeonConfManager::GetChallengeConf(
    const std::string& challenge_id) {
  const std::shared_ptr<StageConf> stage = GetConfByChallengeId(challenge_id);
  return stage ? stage->GetChallengeConf(challenge_id) : nullptr;
}

std::shared_ptr<StageConf> DungeonConfManager::GetConfByChallengeId(
    const std::string& challenge_id) {
  CheckLazyLoad();
  return mStageOf.get(challenge_id);
}

bool DungeonConfManager::IsStageComplete(const std::string& sId) {
  const Ref<LevelSaveData> campaign = LevelSaveData::Instance();
  // Where the campaign knows the stage, its word is final, even if that is "not finished". The
  // configured stage is asked only when there is no campaign or the stage is not in it.
  if (const auto stage = campaign ? campaign->FindStage(sId) : nullptr) return stage->mFinished;
  const std::shared_ptr<StageConf> stage = GetConf(sId);
  return stage && stage->IsComplete();
}

Rows<ZVTools::DungeonWaveData> DungeonConfManager::Waves(const std::string& map_id, int order) {
  CheckLazyLoad();
  for (const CachedWaveRef& known : mCachedWaves) {
    if (known.map_id == map_id && known.order == order) return known.waves;
  }
  // The entry is added before the search, so a castle without waves is remembered too and its rows
  // are not searched again. The reference stays valid because nothing else is added to the vector
  // before the return.
  CachedWaveRef& entry = mCachedWaves.emplace_back(CachedWaveRef{map_id, order, {}});
  for (const std::shared_ptr<DungeonArmyCellConf>& row : cnf_client_dungeons_armies) {
    // Rows without a first army have no data and are left out. The wave number is not consulted.
    if (row->map_id == map_id && row->order == order && row->Data())
      entry.waves.push_back(row->Data());
  }
  return entry.waves;
}

std::shared_ptr<SkinArmyConf> DungeonConfManager::GetSkinArmyConf(const std::string& challenge_id) {
  CheckLazyLoad();
  return Find<&SkinArmyConf::challenge_id>(cnf_client_skin_armies, challenge_id);
}

}  // namespace Conf
