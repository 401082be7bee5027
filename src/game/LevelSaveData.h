/*
 * Declares the level asset together with its record types. The records are defined outside
 * LevelSaveData under prefixed names, and aliases inside it give them their short ones, so
 * LevelSaveData::Stage and LevelSaveData_Stage are the same type.
 */
#pragma once

#include "engine/store/DataAsset.h"

/* Declared ahead of the asset because its aliases name these types. An alias is content with an
   incomplete type, but a member held by value would need the full definition first. */
enum class LevelSaveData_Difficulty : int;
struct LevelSaveData_Challenge;
struct LevelSaveData_Map;
struct LevelSaveData_Reward;
struct LevelSaveData_Stage;

/* The numbers are written out, so inserting a name in between does not shift the others. The
   underlying type has to stay the one named in the declaration above. */
enum class LevelSaveData_Difficulty : int {
  Normal = 0,
  Elite = 1,
  Boss = 2,
  EmpireChallenge = 3,
  Hero = 4
};

struct LevelSaveData : DataAsset {
  using Difficulty = LevelSaveData_Difficulty;
  using Challenge = LevelSaveData_Challenge;
  /* Unlike the aliased records, this one and MapResources are truly nested and have no prefixed
     name outside. */
  struct JsonResource {
    DESCRIBED(JsonResource)
  };
  using Map = LevelSaveData_Map;
  struct MapResources {
    DESCRIBED(MapResources)
  };
  using Reward = LevelSaveData_Reward;
  using Stage = LevelSaveData_Stage;
  DESCRIBED(LevelSaveData)
};

struct LevelSaveData_Challenge {
  DESCRIBED(LevelSaveData_Challenge)
};

struct LevelSaveData_Map {
  DESCRIBED(LevelSaveData_Map)
};

struct LevelSaveData_Reward {
  DESCRIBED(LevelSaveData_Reward)
};

struct LevelSaveData_Stage {
  DESCRIBED(LevelSaveData_Stage)
};
