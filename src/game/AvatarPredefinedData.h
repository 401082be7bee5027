/*
 * Declares the avatar data asset, the plain structs for its base and upgrade values, and the
 * barrack type.
 */
#pragma once

#include "engine/store/DataAsset.h"

enum class QELBarrackType : int { Normal = 0, BlackIron = 1 };

struct AvatarBasePredefinedData {
  DESCRIBED(AvatarBasePredefinedData)
};

struct AvatarPredefinedData : DataAsset {
  DESCRIBED(AvatarPredefinedData)
};

struct AvatarUpgradePredefinedData {
  DESCRIBED(AvatarUpgradePredefinedData)
};
