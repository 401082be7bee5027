// What an attacker prefers, what it can reach, and how far one hit spreads.
#pragma once

enum DamageType : int { DAMAGE_Single = 0, DAMAGE_Area = 1 };

// QELUtility::IsFavoriteType tells which kinds of object belong to each.
enum FavoriteTarget : int {
  FTT_Any = 0,
  FTT_Resource = 1,
  FTT_Defense = 2,
  FTT_Wall = 3,
  FTT_Footman = 4,
  FTT_Archer = 5,
  FTT_Thief = 6,
  FTT_Cavalry = 7,
  FTT_BombTrojans = 8,
  FTT_Griffin = 9,
  FTT_Imperian = 10,
  FTT_Flamen = 11,
  FTT_Jakiro = 12,
  FTT_Titan = 13,
  FTT_Tauren = 14,
  FTT_Centaur = 15
};

enum Targets : int { TARGETS_Ground = 0, TARGETS_Air = 1, TARGETS_GroundAndAir = 2 };
