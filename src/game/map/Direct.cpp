/*
 * Lists the names of the directions for the enum's description.
 */
#include "game/map/Direct.h"

DESCRIBE_ENUM(Direct) { MEMBERS(None, Up, Down, Left, Right); }
