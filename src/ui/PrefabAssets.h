/*
 * Declares the PrefabAssets data asset with two plain structs nested in it.
 */
#pragma once

#include "engine/store/DataAsset.h"

struct PrefabAssets : DataAsset {
  struct AtlasFont {
    DESCRIBED(AtlasFont)
  };
  struct EWarPfbs {
    DESCRIBED(EWarPfbs)
  };
  DESCRIBED(PrefabAssets)
};
