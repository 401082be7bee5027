// The levels against the computer that come with the game: maps, the stages that group them, and
// the challenges, each a map of a stage at some difficulty, with its rewards. What the player has
// won is kept here only while the game runs.
#pragma once

#include "engine/store/DataAsset.h"
#include "game/player/Resource.h"

struct LevelSaveData_Challenge;

enum class LevelSaveData_Difficulty : int {
  Normal = 0,
  Elite = 1,
  Boss = 2,
  EmpireChallenge = 3,
  Hero = 4
};

struct LevelSaveData_Map {
  std::string m_Id;
  std::string m_Data;  // layout of its base; without one it is drawn in data/maps/
  // Found by Init, like all that begins with a plain m.
  std::vector<std::shared_ptr<LevelSaveData_Challenge>> mChallenges;
  int mIndex = 0;
  DESCRIBED(LevelSaveData_Map)
};

struct LevelSaveData_Stage {
  std::string m_Id;
  Array<std::string> m_Condition;  // that open it
  bool m_IsClose = false;
  std::vector<std::shared_ptr<LevelSaveData_Challenge>> mChallenges;
  int mIndex = 0;
  bool mFinished = false;  // one of its challenges has a star
  DESCRIBED(LevelSaveData_Stage)
};

struct LevelSaveData_Reward {
  Resource m_Res = RESOURCE_Gold;
  int m_Value = 0;
  DESCRIBED(LevelSaveData_Reward)
};

struct LevelSaveData_Challenge {
  std::string m_StageId, m_MapId;
  LevelSaveData_Difficulty m_Difficulty = LevelSaveData_Difficulty::Normal;
  Array<LevelSaveData_Reward> m_Rewards;
  int m_Index = 0;      // its place among all
  Array<int> m_Limits;  // the second: level of the alliance
  std::weak_ptr<LevelSaveData_Stage> mStage;
  std::weak_ptr<LevelSaveData_Map> mMap;
  int mStar = 0;  // won, up to 3

  // Stage and map, which challenges of several difficulties share; and with the difficulty.
  std::string ChallengeId() const { return m_StageId + "_" + m_MapId; }
  std::string UniqueId() const {
    return ChallengeId() + "_" + std::to_string(static_cast<int>(m_Difficulty));
  }
  DESCRIBED(LevelSaveData_Challenge)
};

struct LevelSaveData : DataAsset {
  using Difficulty = LevelSaveData_Difficulty;
  using Map = LevelSaveData_Map;
  using Stage = LevelSaveData_Stage;
  using Challenge = LevelSaveData_Challenge;
  using Reward = LevelSaveData_Reward;
  struct JsonResource {  // the loot of a map
    std::string m_MapId, level_id;
    int gold = 0, oil = 0, gem = 0;
    DESCRIBED(JsonResource)
  };
  struct MapResources {
    std::vector<JsonResource> maps;
    DESCRIBED(MapResources)
  };

  static constexpr const char* kStageIdDefault = "Default";
  static constexpr const char* kStageIdTutorial = "Tutorial";
  static constexpr const char* kStageIdChallenge = "EmpireChallenge";
  static constexpr const char* kMapIdTutorial = "TutMap";
  static constexpr const char* NAME = "LevelSaveData";

  Array<std::shared_ptr<Map>> m_Maps;
  Array<std::shared_ptr<Stage>> m_Stages;
  Array<std::shared_ptr<Challenge>> m_Challenges;
  int m_PlayerChallengeMinCount = 0;  // alliance challenges that each member has for nothing
  Array<int> m_ChallengeDonateValue;  // by the donations so far
  int m_EnergyCost = 0;               // of a battle

  static Ref<LevelSaveData> Instance();
  void Init();
  void Save() {}       // it comes with the game
  void ForgetStars();  // for another player

  // None when there is no such one.
  std::shared_ptr<Map> FindMap(const std::string& id) const { return mDictMaps.get(id); }
  std::shared_ptr<Stage> FindStage(const std::string& id) const { return mDictStages.get(id); }
  std::shared_ptr<Challenge> FindChallenge(const std::string& mapId) const;
  std::shared_ptr<Challenge> GetLegacyData(const std::string& challengeId) const;
  std::shared_ptr<Challenge> FindByUniqueId(const std::string& uniqueId) const;
  static int ChallengeUniqueIdComparer(const Challenge& a, const Challenge& b);

  MapResources GetLocalMapResources() const;
  void FillMapResourcesFromJson(const std::string& json);
  void FillMapResources(const MapResources& data);

 private:
  Dictionary<std::string, std::shared_ptr<Map>> mDictMaps;
  Dictionary<std::string, std::shared_ptr<Stage>> mDictStages;
  Dictionary<std::string, std::vector<std::shared_ptr<Challenge>>> mDictChallenges;
  DESCRIBED(LevelSaveData)
};
