/*
 * Declares the utility and its nested record, both through DESCRIBED.
 */
#pragma once

struct QelArmyMaterialsUtil {
  struct AvatarMatRef {
    DESCRIBED(AvatarMatRef)
  };
  DESCRIBED(QelArmyMaterialsUtil)
};
