// Stages of the campaigns against the computer, and the challenges that make them up.
#pragma once

#include "config/core/Rows.h"
#include "game/objects/QELObjectID.h"
#include "game/player/Resource.h"

enum class LevelSaveData_Difficulty : int;

namespace Conf {

struct ChallengeMapData;

enum class DungeonSK : int { None = 0, Single = 1, Empire = 2, Skin = 3 };

struct ChallengeConf {
  int level = 0;  // its place within the stage
  DungeonSK category = DungeonSK::None;
  std::string challenge_name;
  int is_extra = 0;
  std::string challenge_id;
  std::string unlock_stage;      // must be complete before
  std::string pre_challenge_id;  // must be won before
  std::string map_id;
  int townLimit = 0;      // level of the town centre
  int levelLimit = 0;     // level of the alliance
  std::string armyLimit;  // object ids of what may fight
  Resource reward_type = RESOURCE_Gold;
  int reward_num = 0;
  LevelSaveData_Difficulty difficulty{};
  std::string stage_id;
  int obstacle_rate = 0;
  std::string req_item_code;
  int req_item_level = 0;

  // The opponent, once it has been fetched.
  const std::shared_ptr<ChallengeMapData>& Data() const { return mMapData; }
  void Data(const std::shared_ptr<ChallengeMapData>& data) { mMapData = data; }
  const std::vector<QELObjectID>& AvailableArmies() const;
  int AvailableHero() const;   // object id; -1 for none
  bool IsLimitedArmy() const;  // only those may fight

 private:
  std::shared_ptr<ChallengeMapData> mMapData;
  Parsed<std::vector<QELObjectID>> mAvailableArmies;
  DESCRIBED(ChallengeConf)
};

struct StageConf {
  std::string name;
  DungeonSK category = DungeonSK::None;
  QELObjectID unlock_hero = ID_None;
  std::string hero_icon;
  std::string pre_stage_id;  // must be complete before
  std::string stage_id;
  int stage_idx = 0;
  Rows<ChallengeConf> challenges;  // by level
  int ui_x = 0, ui_y = 0;          // of its button on the map

  std::shared_ptr<ChallengeConf> GetChallengeConf(const std::string& challenge_id) const;
  bool IsComplete() const;  // every challenge has a star
  void SortChallenges();
  DESCRIBED(StageConf)
};

}  // namespace Conf
