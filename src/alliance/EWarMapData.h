/*
 * Declares two related map data structs and a separate EWarNewMapData.
 */
#pragma once

namespace EWarData {

struct EWarMapData {
  // Virtual so that an EWarBattleData can be deleted through an EWarMapData pointer.
  virtual ~EWarMapData() = default;
  DESCRIBED(EWarMapData)
};

struct EWarBattleData : EWarMapData {
  DESCRIBED(EWarBattleData)
};

struct EWarNewMapData {
  DESCRIBED(EWarNewMapData)
};

}  // namespace EWarData
