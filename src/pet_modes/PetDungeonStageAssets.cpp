/*
 * Describes a data asset with stages and bosses, and the record for either. GetConf takes a stage
 * id and GetBossDesc a raid_boss, matching the first field of each record.
 */
#include "pet_modes/PetDungeonStageAssets.h"

namespace QelPet {

DESCRIBE(StageConf) { FIELDS(stage_id, stageNameAlias, mapBgId); }

DESCRIBE(PetRaidBossDesc) { FIELDS(raid_boss, raid_boss_hint); }

DESCRIBE(PetDungeonStageAssets, DataAsset) { FIELDS(stages, bosses); }

Ref<PetDungeonStageAssets> PetDungeonStageAssets::Instance() { NOT_BUILT(); }

std::shared_ptr<StageConf> PetDungeonStageAssets::GetConf(const std::string& /*stageId*/) const {
  NOT_BUILT();
}

std::shared_ptr<PetRaidBossDesc> PetDungeonStageAssets::GetBossDesc(
    const std::string& /*raid_boss*/) const {
  NOT_BUILT();
}

}  // namespace QelPet
