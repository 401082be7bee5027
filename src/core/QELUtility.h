/*
 * Declares QELUtility with two nested result types, and two enums that classify objects and
 * purchases.
 */
#pragma once

enum class ObjectType : int {};

enum class QELPurchaseType : int { Gem = 0, Gold = 1, Food = 2, Iron = 3, Cash = 4 };

struct QELUtility {
  struct AvatarStruct {
    DESCRIBED(AvatarStruct)
  };
  struct BoundsRect {
    DESCRIBED(BoundsRect)
  };
  DESCRIBED(QELUtility)
};
