// The scenes of ordinary battles, where pets come along with heroes.
#pragma once

namespace QelPet {

struct PetData;

struct IFollowPetsManager {
  virtual ~IFollowPetsManager() = default;
  virtual void AddFollowPet(const std::shared_ptr<PetData>& data) = 0;
  virtual void AddBattlePetCount() = 0;
  DESCRIBED(IFollowPetsManager)
};

}  // namespace QelPet
