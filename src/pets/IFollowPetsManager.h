// Who counts the pets that come along with heroes, or into a battle.
#pragma once

namespace QelPet {
struct PetData;
}  // namespace QelPet

namespace QelPet {

struct IFollowPetsManager {
  virtual ~IFollowPetsManager() = default;
  virtual void AddFollowPet(const std::shared_ptr<PetData>& data) = 0;
  virtual void AddBattlePetCount() = 0;
  DESCRIBED(IFollowPetsManager)
};

}  // namespace QelPet
