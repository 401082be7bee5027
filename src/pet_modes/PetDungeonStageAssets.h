/*
 * Declares the stage asset, derived from DataAsset, and two plain records without a base.
 */
#pragma once

#include "engine/store/DataAsset.h"

namespace QelPet {

struct PetDungeonStageAssets : DataAsset {
  DESCRIBED(PetDungeonStageAssets)
};

struct PetRaidBossDesc {
  DESCRIBED(PetRaidBossDesc)
};

struct StageConf {
  DESCRIBED(StageConf)
};

}  // namespace QelPet
