/*
 * Looks up stages and raid bosses by id in one asset, which is loaded from its bundle on first use
 * and then shared.
 */
#include "pet_modes/battle/PetDungeonStageAssets.h"

#include "config/core/Rows.h"
#include "engine/store/Bundle.h"
#include "scripting/AssetbundleManager.h"

namespace QelPet {

DESCRIBE(StageConf) { FIELDS(stage_id, stageNameAlias, mapBgId); }

DESCRIBE(PetRaidBossDesc) { FIELDS(raid_boss, raid_boss_hint); }

DESCRIBE(PetDungeonStageAssets, DataAsset) { FIELDS(stages, bosses); }

Ref<PetDungeonStageAssets> PetDungeonStageAssets::Instance() {
  static Static<Ref<PetDungeonStageAssets>> kept;
  if (*kept) return *kept;
  const Ref<Bundle> bundle =
      ZVTools::AssetbundleManager::Instance()->LoadAssetBundleImmediate("pets/atlaspets");
  // A failed load isn't remembered: the next call tries again, so the asset can appear once its
  // bundle is there. Until then callers get none.
  if (bundle) *kept = bundle->load<PetDungeonStageAssets>(cResName);
  return *kept;
}

std::shared_ptr<StageConf> PetDungeonStageAssets::GetConf(const std::string& stageId) const {
  return Conf::FirstRow(stages, &StageConf::stage_id, stageId);
}

std::shared_ptr<PetRaidBossDesc> PetDungeonStageAssets::GetBossDesc(
    const std::string& raid_boss) const {
  return Conf::FirstRow(bosses, &PetRaidBossDesc::raid_boss, raid_boss);
}

}  // namespace QelPet
