// What the kinds of buildings are made of: one row for each in BuildingKinds.cpp. A new kind needs
//   its number in game/objects/QELObjectID,
//   its row here,
//   its table of levels in config/buildings/BuildingConfManager: the member, its field and its mark,
//   its texts BN_..., as that table calls it, and INTRO_BID_... in each
//   assets/data/BuiltInStrings*.txt,
//   its picture, which follows the words of its name, in game/stand_ins/StandInBuildings.cpp,
//   its sounds, by its name, in assets/templates/_MusicManager.json,
//   when it shoots, its shot in battle/effects/EffectManager.cpp: ShotOf, whose template stands in
//   assets/scenes/2dtest.json; and tests/random_battles/RandomPlayers.h, to be in those battles,
//   when troops look for such buildings first, game/QELUtility.cpp: IsFavoriteType,
//   when plans of bases show it, its letter in game/layouts/BasePlan.cpp.
// Some tables list towers, too: cnf_client_armoytalents and ArmoyTalentAssets (the experience that
// they give), cnf_item_defense_bombs, and blessing_build_types in cnf_client_game_settings.
#pragma once

#include "game/scenes/SceneManager.h"

struct BuildingData;

struct BuildingKind {
  using Class = const Type& (*)();

  int first, last;                                // object ids
  Class building, look;                           // the component, and that of its animation
  Class record;                                   // what is saved of it
  SceneManager::ObjectDict SceneManager::*group;  // where a scene keeps it

  static const BuildingKind& of(int objectID);  // a plain building for what no row names
  std::shared_ptr<BuildingData> newRecord() const;
};
