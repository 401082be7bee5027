// One side of a battle between pets: who, which pets, and where they stand.
#pragma once

namespace QelPet {
struct BattlePet;
struct PetData;
struct PetItem;
struct PlayerInfo;
}  // namespace QelPet

namespace QelPet {

struct PlayerPetPvpData {
  std::shared_ptr<PlayerInfo> info;
  std::shared_ptr<std::vector<std::shared_ptr<PetItem>>> pet_list;
  // Shared with the windows that change them.
  std::shared_ptr<std::vector<std::shared_ptr<BattlePet>>> pet_battle_list;
  std::shared_ptr<std::vector<std::shared_ptr<BattlePet>>> pet_defence_list;
  bool isSelected = false;  // in the list of opponents

  std::shared_ptr<PetItem> GetPetItem(const std::string& pet_id) const;
  std::vector<std::shared_ptr<PetData>> PvpBattlePets() const;
  DESCRIBED(PlayerPetPvpData)
};

}  // namespace QelPet
