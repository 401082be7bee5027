// What item and hero rows say in one word: quality, slot, attribute, kind, hero class. Columns hold
// the members' names.
#pragma once

enum class EConfig_Attrs : int {
  hp = 0,
  hit = 1,
  defense = 2,
  speed = 3,
  skill = 4,
  exp = 5,
  energy = 6
};

// Of consumables.
enum class EConfig_CType : int { hero_exp = 0, coin = 1, food = 2, lucky = 3 };

enum class EConfig_HeroClass : int {
  warrior = 0,
  warlock = 1,
  rogue = 2,
  mage = 3,
  hunter = 4,
  shaman = 5,
  all = 6
};

// The slots of a hero.
enum class EConfig_Parts : int {
  none = -10,
  feet = 0,
  chest = 1,
  shield = 2,
  weapon = 3,
  neck = 4,
  head = 5,
  artifact01 = 6,
  artifact02 = 7,
  pet = 8,
  wing = 9,
  all = 100  // takes any part
};

enum class EConfig_QType : int {
  None = -100,
  gray = 0,
  white = 1,
  green = 2,
  blue = 3,
  purple = 4,
  orange = 5,
  golden = 6,
  red = 7
};

struct EConfig {
  using Attrs = EConfig_Attrs;
  using CType = EConfig_CType;
  using HeroClass = EConfig_HeroClass;
  using Parts = EConfig_Parts;
  using QType = EConfig_QType;

  static constexpr const char* E_Separator = ":";
  static constexpr const char* Hero_NoLimited = "all";
  DESCRIBED(EConfig)
};
