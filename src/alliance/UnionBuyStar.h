/*
 * Declares the star purchase and random player events with their two result types.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct BuyStarData {
  DESCRIBED(BuyStarData)
};

struct GetRandomPlayers : ZVSnsEvent {
  DESCRIBED(GetRandomPlayers)
};

struct StarPriceData {
  DESCRIBED(StarPriceData)
};

struct UnionBuyStar : ZVSnsEvent {
  DESCRIBED(UnionBuyStar)
};

struct UnionGetStarprice : ZVSnsEvent {
  DESCRIBED(UnionGetStarprice)
};
