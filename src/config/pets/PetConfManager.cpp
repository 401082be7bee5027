/*
 * Reads the pet tables and answers lookups of pets, skills and dungeons, each of which runs the
 * lazy load before it touches a list. Stages have no table: they are gathered from the dungeon
 * rows at the first request and kept until the tables are parsed again. The legacy stages are in
 * turn a leading part of that list, cut to a length from the gameplay constants.
 */
#include "config/pets/PetConfManager.h"

#include "config/buildings/BuildExtraConf.h"
#include "config/core/GameplayConfManager.h"
#include "config/core/TableFile.h"
#include "config/pets/PetConf.h"
#include "config/pets/PetDungeonConf.h"
#include "config/pets/PetDungeonExtraConf.h"
#include "config/pets/PetMoshenConf.h"
#include "config/pets/PetSkillRestrictConf.h"
#include "config/pets/PetStageConf.h"
#include "pets/skills/PetSkillConf.h"

namespace Conf {

DESCRIBE(PetConfManager, Conf::AConf) {
  FIELDS(cnf_client_pets, cnf_client_pet_moshen, cnf_client_pet_skills,
         cnf_client_pet_skill_restricts, cnf_client_pet_dungeons, cnf_client_pet_dungeon_extras);
}

void PetConfManager::ParseServerConf(const std::string& bts) {
  const TableFile tables = DecodeTables(bts);
  // The table repeats a pet for each of its levels. Rows are grouped by objectID and is_boss
  // together, so a boss and an ordinary pet with the same id stay apart.
  MergeRowsIfThere<PetUpgradeConf>(tables, "cnf_client_pets", cnf_client_pets,
                                   {"objectID", "is_boss"});
  MergeRowsIfThere<PetMoshenUpConf>(tables, "cnf_client_pet_moshen", cnf_client_pet_moshen,
                                    {"pet_id"});
  ReadRowsIfThere(tables, "cnf_client_pet_skills", cnf_client_pet_skills);
  ReadRowsIfThere(tables, "cnf_client_pet_skill_restricts", cnf_client_pet_skill_restricts);
  ReadRowsIfThere(tables, "cnf_client_pet_dungeons", cnf_client_pet_dungeons);
  MergeRowsIfThere<BuildExtraConf>(tables, "cnf_client_pet_dungeon_extras",
                                   cnf_client_pet_dungeon_extras, {"challenge_id"});
  // Both lists derive from the dungeon rows. Stages rebuilds only an empty list, so without this
  // it would go on returning stages made of the old rows.
  mStages.clear();
  mLegacyStages.clear();
}

std::shared_ptr<PetConf> PetConfManager::GetConf(const std::string& pet_id, bool isBoss) {
  CheckLazyLoad();
  for (const std::shared_ptr<PetConf>& row : cnf_client_pets) {
    // The field starts at -1 and only values above 0 mean a boss, so -1 and 0 both match when
    // isBoss is false.
    if (row->pet_id == pet_id && (row->is_boss > 0) == isBoss) return row;
  }
  return nullptr;
}

std::shared_ptr<PetConf> PetConfManager::GetConf(int iid, bool isBoss) {
  CheckLazyLoad();
  for (const std::shared_ptr<PetConf>& row : cnf_client_pets) {
    if (row->objectID == iid && (row->is_boss > 0) == isBoss) return row;
  }
  return nullptr;
}

std::shared_ptr<PetMoshenConf> PetConfManager::GetMoshenConf(const std::string& pet_id) {
  CheckLazyLoad();
  return Find<&PetMoshenConf::pet_id>(cnf_client_pet_moshen, pet_id);
}

std::shared_ptr<PetSkillConf> PetConfManager::GetSkillConf(const std::string& sid, bool isBoss) {
  CheckLazyLoad();
  return GetSkillConf(cnf_client_pet_skills, sid, isBoss);
}

std::shared_ptr<PetSkillConf> PetConfManager::GetSkillConf(const Rows<PetSkillConf>& srcLst,
                                                           const std::string& sid, bool isBoss) {
  for (const std::shared_ptr<PetSkillConf>& row : srcLst) {
    // The list may come from a caller, so null rows are passed over here, unlike in the pet
    // lookups.
    if (row && row->skill_id == sid && (row->is_boss > 0) == isBoss) return row;
  }
  return nullptr;
}

std::shared_ptr<PetSkillRestrictConf> PetConfManager::GetSkillRestrictConf(
    const std::string& skill_id) {
  CheckLazyLoad();
  return Find<&PetSkillRestrictConf::skill_id>(cnf_client_pet_skill_restricts, skill_id);
}

const Rows<PetDungeonConf>& PetConfManager::Maps() {
  CheckLazyLoad();
  return cnf_client_pet_dungeons;
}

std::shared_ptr<PetDungeonConf> PetConfManager::FirstDungeon() {
  return Maps().empty() ? nullptr : Maps().front();
}

std::shared_ptr<PetDungeonConf> PetConfManager::GetDungeonConf(const std::string& challenge_id) {
  return Find<&PetDungeonConf::challenge_id>(Maps(), challenge_id);
}

const Rows<PetStageConf>& PetConfManager::Stages() {
  // Maps runs the lazy load, and parsing clears mStages, so the cached list is tested only after
  // this call.
  const Rows<PetDungeonConf>& dungeons = Maps();
  if (!mStages.empty()) return mStages;
  for (const std::shared_ptr<PetDungeonConf>& dungeon : dungeons) {
    // A dungeon without a stage_id stays reachable through Maps but belongs to no stage.
    if (dungeon->stage_id.empty()) continue;
    std::shared_ptr<PetStageConf> stage =
        FirstRow(mStages, &PetStageConf::stage_id, dungeon->stage_id);
    // Stages stand in the order in which their ids first appear. Dungeons with the stage ids a, b,
    // a give two stages: a receives the first and third dungeon, b the second.
    if (!stage) {
      mStages.push_back(stage = std::make_shared<PetStageConf>());
      stage->stage_id = dungeon->stage_id;
    }
    stage->AddChallenge(dungeon);
  }
  return mStages;
}

std::shared_ptr<PetStageConf> PetConfManager::GetStage(const std::string& stage_id) {
  return Find<&PetStageConf::stage_id>(Stages(), stage_id);
}

const Rows<PetStageConf>& PetConfManager::LegacyStages() {
  const Rows<PetStageConf>& stages = Stages();
  // The clamp comes before the conversion to an unsigned type, where -1 would turn into a huge
  // number.
  const std::size_t most =
      std::max(0, GameplayConfManager::Instance()->GetConfField("MaxLegacyPetStages"));
  // A limit of 0 means no limit. With five stages, a limit of 3 gives 3, a limit of 8 gives 5, and
  // 0 gives all 5.
  const std::size_t count = most > 0 ? std::min(most, stages.size()) : stages.size();
  // Comparing sizes is enough to notice new tables, because parsing empties this list as well.
  if (mLegacyStages.size() != count) mLegacyStages.assign(stages.begin(), stages.begin() + count);
  return mLegacyStages;
}

std::shared_ptr<PetDungeonExtraConf> PetConfManager::GetDungeonExtraConf(const std::string& cid) {
  CheckLazyLoad();
  return Find<&PetDungeonExtraConf::challenge_id>(cnf_client_pet_dungeon_extras, cid);
}

}  // namespace Conf
