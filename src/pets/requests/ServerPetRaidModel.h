// The state of a pet raid: the season, how far the alliance is, and what the player did.
#pragma once

#include "game/player/ServerResData.h"
#include "net/requests/BaseServerData.h"

namespace Conf {
struct PetRaidConf;
}  // namespace Conf

namespace Inv {
struct Item;
}  // namespace Inv

namespace QelPet {

struct PetRaidPlayerModel {
  std::string union_id;
  int attack_level = 0;
  int attack_damage = 0;
  std::string attack_boss;
  int is_begin = 0, is_ended = 0;
  int is_kill = 0;
  int category = 0;
  int update_ts = 0;
  int is_disabled = 0;  // may not attack
  DESCRIBED(PetRaidPlayerModel)
};

struct PetRaidSeasonModel {
  std::string season_id;
  int season_begin_time = 0, season_end_time = 0;
  std::vector<std::shared_ptr<Conf::PetRaidConf>> season_battle_list;
  std::string category;
  int update_ts = 0;
  DESCRIBED(PetRaidSeasonModel)
};

struct PetRaidUnionModel {
  std::string union_id;
  int season_index = 0;
  int current_level = 0;
  int remain_hp = 0, total_hp = 0;  // of the boss
  std::string uid;
  std::string category;
  int update_ts = 0;
  DESCRIBED(PetRaidUnionModel)
};

struct ServerPetRaidModel : QuvData::BaseServerData {
  std::shared_ptr<PetRaidSeasonModel> season;
  std::shared_ptr<PetRaidUnionModel> union_;
  std::shared_ptr<PetRaidPlayerModel> player;
  int cmdTime = 10;  // seconds between two reports
  std::vector<std::shared_ptr<Inv::Item>> pet_soul;
  ServerResData res;
  std::vector<std::shared_ptr<Inv::Item>> ui_items;

  const std::vector<std::shared_ptr<Conf::PetRaidConf>>* AllRaidConfs() const;
  std::shared_ptr<Conf::PetRaidConf> CurRaidConf() const;
  void CopyNewProperties(const ServerPetRaidModel& newer);
  DESCRIBED(ServerPetRaidModel)
};

}  // namespace QelPet
