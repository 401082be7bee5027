// The saved record of a unit: a troop, a hero, a pet or a villager.
#pragma once

#include "game/objects/ObjectData.h"
#include "game/player/Resource.h"

struct MapPos;

struct AvatarData : ObjectData {
  bool friend_ = false;               // it fights on the side that the player commands
  bool isSuccor = false;              // a reinforcement
  Resource trainRes = RESOURCE_Food;  // what its training costs

  AvatarData() = default;
  AvatarData(int objectID, int level, int leftTopPos, bool friendly)
      : ObjectData(objectID, level, leftTopPos), friend_(friendly) {}
  AvatarData(int objectID, int level, const MapPos& cell, bool friendly);  // a cell for units
  AvatarData(const AvatarData& other) : ObjectData(other), friend_(other.friend_) {}
  AvatarData& operator=(const AvatarData&) = default;
  DESCRIBED(AvatarData)
};
