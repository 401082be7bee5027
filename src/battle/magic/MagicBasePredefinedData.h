/*
 * Declares the types of the spell tables, each with just its type description. Spell records
 * derive from MagicBasePredefinedData and level records from MagicUpgradePredefinedData, and both
 * of these are DataAssets.
 */
#pragma once

#include "engine/store/DataAsset.h"

/* Not an asset of its own: it is a value inside the record of the lightning spell. */
struct LightingPos {
  DESCRIBED(LightingPos)
};

/* Has to stand before the spell records, since a base class must be complete where it is derived
   from. */
struct MagicBasePredefinedData : DataAsset {
  DESCRIBED(MagicBasePredefinedData)
};

struct MagFrozePredefinedData : MagicBasePredefinedData {
  DESCRIBED(MagFrozePredefinedData)
};

/* The same order holds here for the level records. */
struct MagicUpgradePredefinedData : DataAsset {
  DESCRIBED(MagicUpgradePredefinedData)
};

struct MagFrozeUpgradePredefinedData : MagicUpgradePredefinedData {
  DESCRIBED(MagFrozeUpgradePredefinedData)
};

struct MagHealBasePredefinedData : MagicBasePredefinedData {
  DESCRIBED(MagHealBasePredefinedData)
};

struct MagHealUpgradePredefinedData : MagicUpgradePredefinedData {
  DESCRIBED(MagHealUpgradePredefinedData)
};

struct MagJumpPredefinedData : MagicBasePredefinedData {
  DESCRIBED(MagJumpPredefinedData)
};

struct MagJumpUpgradePredefinedData : MagicUpgradePredefinedData {
  DESCRIBED(MagJumpUpgradePredefinedData)
};

struct MagLightingBasePredefinedData : MagicBasePredefinedData {
  DESCRIBED(MagLightingBasePredefinedData)
};

struct MagLightingUpgradePredefinedData : MagicUpgradePredefinedData {
  DESCRIBED(MagLightingUpgradePredefinedData)
};

struct MagRagePredefinedData : MagicBasePredefinedData {
  DESCRIBED(MagRagePredefinedData)
};

struct MagRageUpgradePredefinedData : MagicUpgradePredefinedData {
  DESCRIBED(MagRageUpgradePredefinedData)
};

/* An asset itself, but not a spell record: it holds the spells. */
struct MagicPredefinedData : DataAsset {
  DESCRIBED(MagicPredefinedData)
};

/* A plain pair of offsets without a base, like LightingPos. */
struct OffPosition {
  DESCRIBED(OffPosition)
};
