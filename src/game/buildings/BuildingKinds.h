// What the kinds of buildings are made of: one row for each in BuildingKinds.cpp. A new kind needs
//   its number in game/objects/QELObjectID,
//   its row here,
//   its table of levels in config/buildings/BuildingConfManager,
//   when it shoots, its shot in battle/effects/EffectManager.cpp: ShotOf,
//   when plans of bases show it, its letter in game/layouts/BasePlan.cpp.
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
