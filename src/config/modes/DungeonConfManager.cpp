#include "config/modes/DungeonConfManager.h"

#include "battle/defences/DungeonCastleData.h"
#include "config/items/SkinArmyConf.h"
#include "config/modes/DungeonArmyCellConf.h"
#include "config/modes/StageConf.h"

namespace Conf {

DESCRIBE(DungeonConfManager, Conf::AConf) {
  FIELDS(cnf_client_dungeons, cnf_client_dungeons_armies, cnf_client_skin_armies);
}

void DungeonConfManager::Init() {
  BaseConf::Init();
  mCachedWaves.clear();
}

void DungeonConfManager::ParseServerConf(const std::string& bts) {
  const std::shared_ptr<JsonMap> tables = DecodeTables(bts);
  MergeRowsIfThere<ChallengeConf>(*tables, "cnf_client_dungeons", cnf_client_dungeons,
                                  {"stage_id"});
  std::ranges::stable_sort(cnf_client_dungeons, {}, [](const std::shared_ptr<StageConf>& stage) {
    return stage->stage_idx;
  });
  for (const std::shared_ptr<StageConf>& stage : cnf_client_dungeons) stage->SortChallenges();
  ReadRowsIfThere(*tables, "cnf_client_dungeons_armies", cnf_client_dungeons_armies);
  ReadRowsIfThere(*tables, "cnf_client_skin_armies", cnf_client_skin_armies);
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
  return FirstRow(cnf_client_dungeons, &StageConf::stage_id, stage_id);
}

std::shared_ptr<StageConf> DungeonConfManager::GetConf(int hid, int category) {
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
  for (const std::shared_ptr<StageConf>& stage : cnf_client_dungeons) {
    if (stage->GetChallengeConf(challenge_id)) return stage;
  }
  return nullptr;
}

bool DungeonConfManager::IsStageComplete(const std::string& /*sId*/) { NOT_BUILT(); }

Rows<ZVTools::DungeonWaveData> DungeonConfManager::Waves(const std::string& map_id, int order) {
  for (const CachedWaveRef& known : mCachedWaves) {
    if (known.map_id == map_id && known.order == order) return known.waves;
  }
  CachedWaveRef& entry = mCachedWaves.emplace_back(CachedWaveRef{map_id, order, {}});
  for (const std::shared_ptr<DungeonArmyCellConf>& row : cnf_client_dungeons_armies) {
    if (row->map_id == map_id && row->order == order && row->Data())
      entry.waves.push_back(row->Data());
  }
  return entry.waves;
}

std::shared_ptr<SkinArmyConf> DungeonConfManager::GetSkinArmyConf(const std::string& challenge_id) {
  return FirstRow(cnf_client_skin_armies, &SkinArmyConf::challenge_id, challenge_id);
}

}  // namespace Conf
