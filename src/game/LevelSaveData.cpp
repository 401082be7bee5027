#include "game/LevelSaveData.h"

DESCRIBE_ENUM(LevelSaveData_Difficulty) { MEMBERS(Normal, Elite, Boss, EmpireChallenge, Hero); }

DESCRIBE(LevelSaveData, DataAsset) {}

DESCRIBE(LevelSaveData::JsonResource) {}

DESCRIBE(LevelSaveData::MapResources) {}

DESCRIBE(LevelSaveData_Challenge) {}

DESCRIBE(LevelSaveData_Map) {}

DESCRIBE(LevelSaveData_Reward) {}

DESCRIBE(LevelSaveData_Stage) {}
