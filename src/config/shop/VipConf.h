#pragma once

namespace Conf {

enum class CategorySk : int {};

enum class PrivilegeType : int {
  None = 0,
  Dungeons = 1,
  EmpireOfRaids = 2,
  Alchemy = 3,
  ChallengeCount = 4,
  GetIron = 5,
  HeroAnthony = 603,
  ArenaCount = 604,
  PetRaid = 605
};

struct VipBaseConf {
  virtual ~VipBaseConf() = default;
  DESCRIBED(VipBaseConf)
};

struct PeriodConf : VipBaseConf {
  DESCRIBED(PeriodConf)
};

struct PrivilegeConf {
  DESCRIBED(PrivilegeConf)
};

struct VipConf : VipBaseConf {
  DESCRIBED(VipConf)
};

struct VipGetIronDescriptionConf : VipBaseConf {
  DESCRIBED(VipGetIronDescriptionConf)
};

struct VipHeroConf : VipBaseConf {
  DESCRIBED(VipHeroConf)
};

struct VipItemConf {
  DESCRIBED(VipItemConf)
};

}  // namespace Conf
