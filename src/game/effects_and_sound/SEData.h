// Small records of the scene: sounds and how often they may play, a storage's share of a resource,
// the loot of a dungeon.
#pragma once

#include "game/player/Resource.h"

class QELObject;
class SoundClip;
struct LootConfig;

struct SEData {
  Ref<SoundClip> clip;  // loaded when it first plays
  float LimitTime = 0;  // least seconds between two plays; 0 has no limit
  double Time = 0;      // of the last play
  DESCRIBED(SEData)
};

struct SELimit {
  std::string SEName;
  float LimitTime = 0;
  DESCRIBED(SELimit)
};

struct ResourceGaragePacker {
  Ref<QELObject> building;  // a storage or the town centre
  int capacityMax = 0;
  Resource resource = RESOURCE_Gold;
  DESCRIBED(ResourceGaragePacker)
};

struct DungeonConfig {
  std::string dungeonId;
  std::vector<std::shared_ptr<LootConfig>> lootCfgs;
  DESCRIBED(DungeonConfig)
};
