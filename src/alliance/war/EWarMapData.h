// A war member's base, for a visit or an attack.
#pragma once

#include "alliance/war/EWarMemberData.h"

struct HeroData;
struct ObjectData;
struct SendGetEquipsEvent_EquipsData;

namespace EWarData {

struct EWarMapData {
  int code = 0;
  std::string nickname;
  int exp = 0;
  int achieve_point = 0;
  std::vector<std::shared_ptr<ObjectData>> map;  // the buildings
  std::vector<std::shared_ptr<ReinforceArmy>> castle_soldiers;
  std::vector<std::shared_ptr<HeroData>> hero_list;
  std::shared_ptr<SendGetEquipsEvent_EquipsData> bless;

  virtual ~EWarMapData() = default;
  DESCRIBED(EWarMapData)
};

struct EWarBattleData : EWarMapData {
  std::string battle_id;
  std::shared_ptr<EWarReward> my_reward;  // all that the player has won in this war
  // The player's own castle, when it has changed.
  std::shared_ptr<std::vector<std::shared_ptr<ReinforceArmy>>> my_castle_soldiers;
  DESCRIBED(EWarBattleData)
};

struct EWarNewMapData {
  int code = 0;
  std::string nickname;
  int exp = 0;
  int achieve_point = 0;
  std::vector<std::shared_ptr<ObjectData>> map;
  std::vector<std::shared_ptr<ReinforceArmy>> castle_soldiers;
  std::vector<std::shared_ptr<HeroData>> hero_list;
  std::shared_ptr<SendGetEquipsEvent_EquipsData> bless;
  std::shared_ptr<EWarMemberData> member_data;
  int my_left_attacks = 0;
  DESCRIBED(EWarNewMapData)
};

}  // namespace EWarData
