/*
 * Declares the building data types: a base and an upgrade struct, the variants derived from them,
 * and the asset that holds the buildings. The variants differ in the fields they add, not in any
 * method declared here.
 */
#pragma once

#include "engine/store/DataAsset.h"

struct BuildingBasePredefinedData {
  /* Lets a variant be destroyed through a pointer to this base, and makes the type polymorphic, so
     dynamic casts down to a variant work. */
  virtual ~BuildingBasePredefinedData() = default;
  DESCRIBED(BuildingBasePredefinedData)
};

struct AlchemyPredefinedData : BuildingBasePredefinedData {
  DESCRIBED(AlchemyPredefinedData)
};

struct BuildingUpgradePredefinedData {
  /* Does the same for the upgrade family, whose variants are also passed around as base pointers. */
  virtual ~BuildingUpgradePredefinedData() = default;
  DESCRIBED(BuildingUpgradePredefinedData)
};

struct AlchemyUpgradePredefinedData : BuildingUpgradePredefinedData {
  DESCRIBED(AlchemyUpgradePredefinedData)
};

struct BarrackPredefinedData : BuildingBasePredefinedData {
  DESCRIBED(BarrackPredefinedData)
};

struct BarrackUpgradePredefinedData : BuildingUpgradePredefinedData {
  DESCRIBED(BarrackUpgradePredefinedData)
};

/* Derives from DataAsset and from neither family, since it is the container and not a building. */
struct BuildingPredefinedData : DataAsset {
  DESCRIBED(BuildingPredefinedData)
};

struct DarkOilPredefinedData : BuildingBasePredefinedData {
  DESCRIBED(DarkOilPredefinedData)
};

struct DarkOilUpgradePredefinedData : BuildingUpgradePredefinedData {
  DESCRIBED(DarkOilUpgradePredefinedData)
};

/* A building's base data and its upgrade data are unrelated types, so a pointer to one never
   converts to the other. */
struct HutPredefinedData : BuildingBasePredefinedData {
  DESCRIBED(HutPredefinedData)
};

struct HutUpgradePredefinedData : BuildingUpgradePredefinedData {
  DESCRIBED(HutUpgradePredefinedData)
};

struct ShrinePredefinedData : BuildingBasePredefinedData {
  DESCRIBED(ShrinePredefinedData)
};

struct ShrineUpgradePredefinedData : BuildingUpgradePredefinedData {
  DESCRIBED(ShrineUpgradePredefinedData)
};

struct SmithyPredefinedData : BuildingBasePredefinedData {
  DESCRIBED(SmithyPredefinedData)
};

struct SmithypgradePredefinedData : BuildingUpgradePredefinedData {
  DESCRIBED(SmithypgradePredefinedData)
};

struct StoragePredefinedData : BuildingBasePredefinedData {
  DESCRIBED(StoragePredefinedData)
};

struct StorageUpgradePredefinedData : BuildingUpgradePredefinedData {
  DESCRIBED(StorageUpgradePredefinedData)
};

struct TownCenterPredefinedData : BuildingBasePredefinedData {
  DESCRIBED(TownCenterPredefinedData)
};

struct TownCenterUpgradePredefinedData : BuildingUpgradePredefinedData {
  DESCRIBED(TownCenterUpgradePredefinedData)
};

struct VaultPredefinedData : BuildingBasePredefinedData {
  DESCRIBED(VaultPredefinedData)
};

/* The type is spelled without the U of Upgrade, as is SmithypgradePredefinedData, and has to be
   written that way wherever it is used. */
struct VaultpgradePredefinedData : BuildingUpgradePredefinedData {
  DESCRIBED(VaultpgradePredefinedData)
};

struct WallPredefinedData : BuildingBasePredefinedData {
  DESCRIBED(WallPredefinedData)
};
