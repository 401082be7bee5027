// Rows of small helpers, all of one table: each category becomes an item class of its own.
#pragma once

#include "inventory/items/ItemConfig.h"

namespace Conf {

// ItemConfManager::ReadAccessories splits the table by these values and reads six of them into
// lists; rows of None end up in no list.
enum class AccessorySK : int {
  None = 0,
  Fast = 1,
  Recruit = 2,
  Empire = 3,
  Hero = 4,
  WallRune = 5,
  DefenseItem = 6
};

// Base of the six row classes below. It declares no ItemType of its own, so each derived class has
// to name one.
struct AccessoryConf : ItemConfig {
  AccessorySK category = AccessorySK::None;
  DESCRIBED(AccessoryConf)
};

// The only one of the six with columns of its own.
struct BuildAccTimeConf : AccessoryConf {
  int time = 0;
  std::string icontext;

  const Type* ItemType() const override;
  DESCRIBED(BuildAccTimeConf)
};

struct RecruitConf : AccessoryConf {
  const Type* ItemType() const override;
  DESCRIBED(RecruitConf)
};

struct EmpireConf : AccessoryConf {
  const Type* ItemType() const override;
  DESCRIBED(EmpireConf)
};

struct HeroMedicationConf : AccessoryConf {
  const Type* ItemType() const override;
  DESCRIBED(HeroMedicationConf)
};

struct WallRuneAcconf : AccessoryConf {
  const Type* ItemType() const override;
  DESCRIBED(WallRuneAcconf)
};

struct DefenseItemConf : AccessoryConf {
  const Type* ItemType() const override;
  DESCRIBED(DefenseItemConf)
};

}  // namespace Conf
