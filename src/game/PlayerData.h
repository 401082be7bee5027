/*
 * Joins the three lookup interfaces in PlayerData, so one object can be handed out as any of them.
 */
#pragma once

#include "game/IFindItemData.h"

struct PDNameData {
  DESCRIBED(PDNameData)
};

struct PlayerData : IFindItemData, IFindSmithData, IFindHeroData {
  DESCRIBED(PlayerData)
};

struct SingleRecord {
  DESCRIBED(SingleRecord)
};
