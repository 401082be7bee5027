// The spells of the temple and what each level of them does.
#pragma once

#include "engine/store/DataAsset.h"
#include "game/player/Resource.h"

enum QELObjectID : int;

struct TempleLevelPre {
  int continueTime = 0;
  int effectValue = 0;
  Resource upgradeResourceType = RESOURCE_Food;
  int upgradeCost = 0;
  int cooldownTime = 0;
  DESCRIBED(TempleLevelPre)
};

struct TemplePre {
  QELObjectID magicID = QELObjectID(0);
  int level = 0;
  Array<TempleLevelPre> upgradeData;
  DESCRIBED(TemplePre)
};

struct TemplePreData : DataAsset {
  Array<TemplePre> templeMagic;
  DESCRIBED(TemplePreData)
};
