/*
 * Lists the names of both army types for the enum's description.
 */
#include "game/objects/ArmyType.h"

DESCRIBE_ENUM(ArmyType) { MEMBERS(AT_Ground, AT_Air); }
