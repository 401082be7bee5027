/*
 * Declares the data types of championship battles, purchases and results. PetChampionResultData
 * and PetQualifierOppoData build on QuvData::BaseServerData; the other three have no base.
 */
#pragma once

#include "net/BaseServerData.h"

namespace Championship {

struct ChampionBattleData {
  DESCRIBED(ChampionBattleData)
};

struct ChampionBuyData {
  DESCRIBED(ChampionBuyData)
};

struct PetChampionResultData : QuvData::BaseServerData {
  DESCRIBED(PetChampionResultData)
};

struct PetQualifierBattleData {
  DESCRIBED(PetQualifierBattleData)
};

struct PetQualifierOppoData : QuvData::BaseServerData {
  DESCRIBED(PetQualifierOppoData)
};

}  // namespace Championship
