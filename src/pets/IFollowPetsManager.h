#pragma once

namespace QelPet {

struct IFollowPetsManager {
  virtual ~IFollowPetsManager() = default;
  DESCRIBED(IFollowPetsManager)
};

}  // namespace QelPet
