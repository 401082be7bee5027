// Dungeons that belong together on the map.
#pragma once

#include "config/core/Rows.h"

namespace Conf {

struct PetDungeonConf;

struct PetStageConf {
  std::string stage_id;
  Rows<PetDungeonConf> challenges;

  void AddChallenge(const std::shared_ptr<PetDungeonConf>& dungeon);  // once
  std::shared_ptr<PetDungeonConf> FirstDungeon() const;
  std::shared_ptr<PetDungeonConf> MasterDungeon() const;
  DESCRIBED(PetStageConf)
};

}  // namespace Conf
