// Battles of a championship: the opponent's base or pets, bought attacks, the result.
#pragma once

#include "game/player/ServerResData.h"
#include "net/requests/BaseServerData.h"

struct HeroData;
struct ObjectData;
struct ReinforceArmy;
struct SendGetEquipsEvent_EquipsData;
namespace QelPet {
struct PlayerInfo;
struct PlayerPetPvpData;
}  // namespace QelPet

namespace Championship {

struct PlayerPosition;

// Record for both looking at a base and attacking it; battle_id is used for the attack.
struct ChampionBattleData {
  int code = 0;
  std::string nickname;
  std::string battle_id;
  int exp = 0;
  int achieve_point = 0;
  std::vector<std::shared_ptr<ObjectData>> map;  // the buildings
  std::vector<std::shared_ptr<ReinforceArmy>> castle_soldiers;
  std::vector<std::shared_ptr<HeroData>> hero_list;
  // May be null; the opponent's blessings are then not updated.
  std::shared_ptr<SendGetEquipsEvent_EquipsData> bless;
  int my_left_attacks = 0;
  DESCRIBED(ChampionBattleData)
};

struct ChampionBuyData {
  // 0 when the purchase went through; res is taken over in that case alone.
  int code = 0;
  std::string msg;
  std::shared_ptr<PlayerPosition> player_score;  // as it is now
  std::shared_ptr<ServerResData> res;
  DESCRIBED(ChampionBuyData)
};

// The pet managers keep the one from the latest prepare reply as their QBattleData.
struct PetQualifierBattleData {
  std::string battle_id;
  std::string attack_uid, defence_uid;
  int create_time = 0, start_time = 0, last_update = 0;
  int star = 0;
  int attack_pet_total = 0, attack_pet_dead = 0;
  int defence_pet_total = 0, defence_pet_dead = 0;
  int is_ended = 0, is_started = 0, is_entered = 0;
  DESCRIBED(PetQualifierBattleData)
};

// player and opponent go to the PetManager as the two sides, told apart by a flag: true for
// player, false for opponent.
struct PetQualifierOppoData : QuvData::BaseServerData {
  std::shared_ptr<QelPet::PlayerPetPvpData> player, opponent;
  std::shared_ptr<PetQualifierBattleData> battle_data;
  DESCRIBED(PetQualifierOppoData)
};

struct PetChampionResultData : QuvData::BaseServerData {
  std::shared_ptr<QelPet::PlayerInfo> winner, loser;
  int score = 0;
  int is_win = 0;  // above 0: the player has won
  // What the battle brought: it is added to the player's coins and is not a new total.
  int obtain_pet_coin = 0;
  DESCRIBED(PetChampionResultData)
};

}  // namespace Championship
