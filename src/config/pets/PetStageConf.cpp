#include "config/pets/PetStageConf.h"

namespace Conf {

DESCRIBE(PetStageConf) { FIELDS(stage_id, challenges); }

void PetStageConf::AddChallenge(const std::shared_ptr<PetDungeonConf>& /*dungeon*/) { NOT_BUILT(); }

std::shared_ptr<PetDungeonConf> PetStageConf::FirstDungeon() const { NOT_BUILT(); }

std::shared_ptr<PetDungeonConf> PetStageConf::MasterDungeon() const { NOT_BUILT(); }

}  // namespace Conf
