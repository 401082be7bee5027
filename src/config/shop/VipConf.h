// What each VIP level brings. One table holds four kinds of rows.
#pragma once

#include "config/core/Rows.h"

namespace Conf {

enum class CategorySk : int { Vip = 0, Iron = 1, Period = 2, VipHero = 3 };

// The names end the text keys "VIP_...".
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

struct PrivilegeConf {
  PrivilegeType type = PrivilegeType::None;
  int number = 0;
  DESCRIBED(PrivilegeConf)
};

struct VipItemConf {
  std::string item_code;
  int item_level = 0;
  int stack = 0;
  DESCRIBED(VipItemConf)
};

struct VipBaseConf {
  CategorySk category = CategorySk::Vip;
  int level = 0;  // of the VIP
  DESCRIBED(VipBaseConf)
};

struct VipConf : VipBaseConf {
  int cost = 0;  // paid in all until this level
  Rows<PrivilegeConf> privileges;
  DESCRIBED(VipConf)
};

// The iron of each day.
struct VipGetIronDescriptionConf : VipBaseConf {
  Rows<PrivilegeConf> privileges;  // the first one's number counts
  DESCRIBED(VipGetIronDescriptionConf)
};

// Items that come again and again.
struct PeriodConf : VipBaseConf {
  Rows<VipItemConf> privileges;
  DESCRIBED(PeriodConf)
};

struct VipHeroConf : VipBaseConf {
  Rows<PrivilegeConf> privileges;  // the first one's type names the hero
  DESCRIBED(VipHeroConf)
};

}  // namespace Conf
