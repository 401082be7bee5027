/*
 * Describes the effect row and its two enums by name, with the enumerators in the order of their
 * numeric values.
 */
#include "config/pets/PetEffectConf.h"

namespace Conf {

DESCRIBE_ENUM(HittedSk) {
  MEMBERS(None, Root, Head, Body, Foot, HeadAbove, BodyFront, FootFollow, NoBody);
}

DESCRIBE_ENUM(ShowSk) { MEMBERS(None, Ui, World); }

DESCRIBE(PetEffectConf) {
  FIELDS(atlasName, ename, hitType, showType, duration, autoDestruct, resetRotation, flySpeed);
}

}  // namespace Conf
