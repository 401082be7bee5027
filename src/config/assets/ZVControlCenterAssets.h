// Switches for newer features, on above 0. They come with the program; after each login the
// gameplay constants of the same names take their place.
#pragma once

#include "engine/store/DataAsset.h"

namespace QuvData {

struct ZVControlCenterAssets : DataAsset {
  int fnHasPersuse = 0;
  int fnHasFollow = 0;     // heroes that follow another
  int fnHeroSoul = 0;      // the shop's entrance for souls
  int fnHeroStar = 0;      // stars on the heroes' screens
  int fnPetRaidUiNew = 0;  // the newer screens of the pets' raid
  int fnCheckTutName = 0;  // the server checks a new player's name
  int fnCosplayItem = 0;   // upgrade and cosplay of skins

  static Ref<ZVControlCenterAssets> Instance();
  void UpdateConf();
  DESCRIBED(ZVControlCenterAssets)
};

}  // namespace QuvData
