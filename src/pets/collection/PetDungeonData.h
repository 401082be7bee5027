// How far the player has come in the pet dungeon: energy, sweeps, the stars of each stage.
#pragma once

namespace QelPet {

struct SinglePetDungeonData {
  std::string id;  // of the stage
  int enter_times = 0;
  int star = 0;
  int time_stamp = 0;

  void CopyProperties(const SinglePetDungeonData& dt);  // stars never go down
  DESCRIBED(SinglePetDungeonData)
};

// Of the third map.
struct PetSingleMapOpenStatus {
  int isSwitchEnabled = 0;
  int isUnlockBefore = 0;
  int isLevelUnlocked = 0;
  int isDropItem = 0;
  int itemCount = 0;
  int canUnlock = 0;
  int code = 0;
  std::string msg;
  DESCRIBED(PetSingleMapOpenStatus)
};

// What a reply reports after one stage.
struct SetSingleDungeonData {
  int last_recover_time = 0;
  int energy_num = 0;
  int buy_energy_cost = 0, buy_energy_times = 0;
  int raid_num = 0;
  int buy_raid_cost = 0;
  std::shared_ptr<SinglePetDungeonData> level_data;
  DESCRIBED(SetSingleDungeonData)
};

struct PetDungeonData {
  int last_recover_time = 0;
  int energy_num = 0;
  int buy_energy_cost = 0, buy_energy_times = 0;
  int raid_num = 0;
  int buy_raid_cost = 0;
  std::shared_ptr<PetSingleMapOpenStatus> single_map_open_status;
  std::vector<std::shared_ptr<SinglePetDungeonData>> challenge_data;

  void CopyProperties(const SetSingleDungeonData& reply);
  void SetDungeonData(const std::shared_ptr<SinglePetDungeonData>& record);
  std::shared_ptr<SinglePetDungeonData> GetDungeonData(const std::string& id) const;
  DESCRIBED(PetDungeonData)
};

}  // namespace QelPet
