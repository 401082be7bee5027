#pragma once

namespace Conf {

enum class ChallengeMode : int { None = 0, Normal = 1, Master = 2, Tutorial = 3 };

struct PetDungeonConf {
  virtual ~PetDungeonConf() = default;
  DESCRIBED(PetDungeonConf)
};

}  // namespace Conf
