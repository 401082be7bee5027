/*
 * Keeps a stage's dungeons in the order they were added and picks out the first or the master one.
 */
#include "config/pets/PetStageConf.h"

#include "config/pets/PetDungeonConf.h"

namespace Conf {

DESCRIBE(PetStageConf) { FIELDS(stage_id, challenges); }

void PetStageConf::AddChallenge(const std::shared_ptr<PetDungeonConf>& dungeon) {
  // Compares pointers, so two separate objects with equal contents both get in.
  if (std::ranges::count(challenges, dungeon) == 0) challenges.push_back(dungeon);
}

std::shared_ptr<PetDungeonConf> PetStageConf::FirstDungeon() const {
  return challenges.empty() ? nullptr : challenges.front();
}

std::shared_ptr<PetDungeonConf> PetStageConf::MasterDungeon() const {
  return FirstRow(challenges, &PetDungeonConf::challenge_mode, ChallengeMode::Master);
}

}  // namespace Conf
