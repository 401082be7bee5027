/*
 * Gives the enumerations their members' names as text, so that a cell "purple" can be read as 4. A
 * member missing from its list here cannot be read by name.
 */
#include "config/core/EConfig.h"

DESCRIBE_ENUM(EConfig_Attrs) { MEMBERS(hp, hit, defense, speed, skill, exp, energy); }

DESCRIBE_ENUM(EConfig_CType) { MEMBERS(hero_exp, coin, food, lucky); }

DESCRIBE_ENUM(EConfig_HeroClass) { MEMBERS(warrior, warlock, rogue, mage, hunter, shaman, all); }

DESCRIBE_ENUM(EConfig_Parts) {
  MEMBERS(none, feet, chest, shield, weapon, neck, head, artifact01, artifact02, pet, wing, all);
}

DESCRIBE_ENUM(EConfig_QType) {
  MEMBERS(None, gray, white, green, blue, purple, orange, golden, red);
}

DESCRIBE(EConfig) {}
