// Titles and grounds of the stages, and what is told of raid bosses.
#pragma once

#include "engine/store/DataAsset.h"

namespace QelPet {

struct StageConf {
  std::string stage_id;
  std::string stageNameAlias;  // a picture
  int mapBgId = 0;
  DESCRIBED(StageConf)
};

struct PetRaidBossDesc {
  std::string raid_boss;
  std::string raid_boss_hint;  // a text key
  DESCRIBED(PetRaidBossDesc)
};

struct PetDungeonStageAssets : DataAsset {
  static constexpr const char* cResName = "PetDungeonStageAssets";

  std::vector<std::shared_ptr<StageConf>> stages;
  std::vector<std::shared_ptr<PetRaidBossDesc>> bosses;

  static Ref<PetDungeonStageAssets> Instance();  // none while its bundle is missing
  std::shared_ptr<StageConf> GetConf(const std::string& stageId) const;
  std::shared_ptr<PetRaidBossDesc> GetBossDesc(const std::string& raid_boss) const;
  DESCRIBED(PetDungeonStageAssets)
};

}  // namespace QelPet
